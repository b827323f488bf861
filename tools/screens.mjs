/** Lists the screens that are still to come, by the feature that they belong to. */
import { globSync, readFileSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { dirname, join } from 'node:path';

/** Whose a screen is, told by its name: the first line that fits counts. */
const OWNERS = [
  ['debug', /^DEBUG|^STORYBOOK|^ENVIRONMENT|^MOBILITY_SHOW_DEVICE/],
  ['recipes', /^RECIPE|^MEALPLANNER|^INGREDIENTS|_RECIPES_/],
  ['favorites', /^FAVORITES/],
  ['ecommerce/toBasket', /^SHOPPING_LIST_TO_BASKET|_REORDER_/],
  [
    'ecommerce/orders',
    /_ORDER_|_CHECKOUT_|_HANDOVER_|PEKTO_ONBOARDING|_UNAVAILABLE_|_ALTERNATIVE_/,
  ],
  ['ecommerce/basket', /^PEKTO_BASKET|_PROMOTION_CODE|_COMMENT_/],
  [
    'lists',
    /SHOPPING_LIST(?!_PRODUCTS)|_LIST_TO_|_LIST_ONBOARDING|DKM_PRODUCT_SWAP|_TO_PEKTO_BASKET/,
  ],
  ['stores', /_STATION_FINDER(?!_SCREEN)/],
  ['documents', /RECEIPT(?!_PRODUCTS)|WARRANT|^DIGITAL_FILTER|GIFT_CARD|^PURCHASE|_DIGITAL_PREF/],
  ['search', /_SEARCH_|_BARCODE_|^SEARCH|_FILTER_/],
  ['products', /_PRODUCT_(DETAIL|IMAGE)|^ECO_SCORE|_AGGREGATED_PROMOTION/],
  ['ecommerce/storefront', /^PEKTO|^MODAL_PEKTO/],
  ['home', /^HOME|^MODAL_PARTNER/],
  ['shops', /^SHOPS|^(MODAL_)?(DKM|RILO)_/],
  ['mobility', /^MOBILITY|^FUELLING|^CHARGING|^ENERGY/],
  ['payment', /PAYMENT|^PIN_CODE|SEAMLESS_PAY/],
  ['privacy', /PRIVACY|FOODPREF|NOTIFICATION|^NEWSLETTER|^RIGHT_OF_ACCESS|_SPLASH_/],
  ['profile', /./],
];

// The app's sources leave out the ending of a file's name, which Node wants to have.
registerHooks({
  resolve: (name, context, next) =>
    next(name.startsWith('.') && !/\.\w+$/.test(name) ? `${name}.ts` : name, context),
});
const { NESTED_STACKS, STACKS } = await import('../src/navigation/manifest.ts');

/** A route in a `screens.ts`, and the file of its screen where that is named beside it. */
const ENTRY =
  /[{,\s]\[?'?( ?[A-Z][A-Z\d_]{2,})'?\]?:(?:\s*lazyScreen\(\(\) =>\s*import\('(.+?)'\))?/g;
const isPlaceholder = (folder, file) =>
  file?.startsWith('.') &&
  readFileSync(join(folder, `${file}.tsx`), 'utf8').includes('<NotBuiltScreen');

const built = new Set();
for (const file of globSync('src/**/screens.ts')) {
  for (const [, route, screen] of readFileSync(file, 'utf8').matchAll(ENTRY)) {
    if (!isPlaceholder(dirname(file), screen)) built.add(route.trim());
  }
}

const all = new Set(
  Object.values(STACKS)
    .flatMap(({ screens }) => screens.map(({ route }) => route))
    .filter((route) => !(route in NESTED_STACKS) && route !== 'LOGGED_IN_APP_NAVIGATOR')
    .map((route) => route.trim()),
);
const missing = [...all].filter((route) => !built.has(route));
const byOwner = Map.groupBy(missing, (route) => OWNERS.find(([, names]) => names.test(route))[0]);
for (const [owner] of OWNERS) {
  const routes = byOwner.get(owner) ?? [];
  if (routes.length > 0) console.log(`${owner}\n  ${routes.toSorted().join('\n  ')}`);
}
console.log(`\n${missing.length} of ${all.size} screens are still to come.`);
