/** `npm run licenses`: lists the packages that the app holds, for the screen that names them. */
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { FOR_CUSTOMERS } from './build/settings.ts';
import { buildApp } from './run/buildApp.mjs';
import { ownFolder } from './run/ownFolder.mjs';
import { run } from './run/processes.mjs';

const RESULT = 'src/features/profile/licenses/packages.json';
const PLATFORMS = ['web', 'android', 'ios'];
/** The innermost package that a file belongs to. */
const PACKAGE_FOLDER = /^\/?(.*node_modules\/(?:@[^/]+\/)?[^/]+)\//;

const read = (file) => JSON.parse(readFileSync(file, 'utf8'));
const own = ownFolder('licenses');

/** The packages that a build has taken something from, as its source maps tell. */
async function findBundled(platform) {
  const folder = join(own, platform);
  const options = ['--source-maps', '--no-bytecode'];
  const { code, output } = await buildApp(folder, { platform, settings: FOR_CUSTOMERS, options });
  if (code !== 0) throw new Error(output);
  const maps = globSync(join(folder, '**/*.map'));
  if (maps.length === 0) throw new Error(`The build for ${platform} has no source maps.`);
  return maps
    .flatMap((file) => read(file).sections ?? { map: read(file) })
    .flatMap(({ map }) => map.sources)
    .flatMap((source) => PACKAGE_FOLDER.exec(source)?.[1] ?? []);
}

const folders = new Set([
  // Some are native code alone, of which no bundle tells.
  ...Object.keys(read('package.json').dependencies).map((name) => `node_modules/${name}`),
  // Most icons are drawn after theirs.
  'node_modules/@iconify-json/lucide',
  'node_modules/@iconify-json/tabler',
]);
for (const platform of PLATFORMS) {
  for (const folder of await findBundled(platform)) folders.add(folder);
}

function describe(folder) {
  const { name, version, license, homepage, repository } = read(join(folder, 'package.json'));
  const address = repository?.url ?? repository ?? homepage;
  return {
    package: name,
    version,
    license: license?.type ?? license ?? 'UNKNOWN',
    url: address
      .replace(/^(?:github:)?(?=[\w.-]+\/[\w.-]+$)/, 'https://github.com/')
      .replace(/^git@([^:]+):/, 'https://$1/')
      .replace(/^[\w+]+:\/\/(?:git@)?/, 'https://')
      .replace(/(?:\.git)?\/?$/, ''),
    isValid: license !== undefined,
  };
}

/** By name: a package may be there in several versions. */
const packages = new Map([...folders].map(describe).map((entry) => [entry.package, entry]));
const sorted = [...packages.keys()].toSorted().map((name) => packages.get(name));
writeFileSync(RESULT, JSON.stringify(sorted));
await run('oxfmt', ['--write', RESULT]);
console.log(`${sorted.length} packages stand in ${RESULT}.`);
