/** Lists the screens that no feature has brought yet, by the stack in which they stand. */
import { globSync, readFileSync } from 'node:fs';
import { registerHooks } from 'node:module';

// The app's sources leave out the ending of a file's name, which Node wants to have.
registerHooks({
  resolve: (name, context, next) =>
    next(name.startsWith('.') && !/\.\w+$/.test(name) ? `${name}.ts` : name, context),
});
const { NESTED_STACKS, STACKS } = await import('../src/navigation/manifest.ts');

const ENTRY = /[{,\s]\[?'?( ?[A-Z][A-Z\d_]{2,})'?\]?:/g;
const built = new Set(
  globSync('src/**/screens.ts')
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(ENTRY)])
    .map(([, route]) => route.trim()),
);
const isScreen = (route) => !(route in NESTED_STACKS) && route !== 'LOGGED_IN_APP_NAVIGATOR';

const all = new Set();
const missing = new Set();
for (const [stack, { screens }] of Object.entries(STACKS)) {
  const routes = screens.map(({ route }) => route).filter(isScreen);
  const news = routes.filter((route) => !built.has(route.trim()) && !missing.has(route));
  for (const route of routes) all.add(route);
  for (const route of news) missing.add(route);
  if (news.length > 0) console.log(`${stack}\n  ${news.map((name) => name.trim()).join('\n  ')}`);
}
console.log(`\n${missing.size} of ${all.size} screens are still to come.`);
