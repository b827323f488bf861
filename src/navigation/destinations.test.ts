/** @jest-environment node */
import { existsSync, globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { findNestedStack, type StackName, STACKS } from './manifest';
import type { StackDefinition } from './manifest/definitions';
import type { Route } from './route';

/**
 * A press that leads to a screen which the stack around it doesn't have does nothing, or brings another tab to the front.
 * So this follows each screen through all that it imports, and looks for every name that it navigates to.
 */

/** Where these are opened. It is certainly there, around them or below. */
const BEGINS_IN: { readonly [Name in StackName]?: StackName } = {
  PektoCheckoutNavigator: 'PektoNavigator',
  IngredientsToBasketNavigator: 'ModalNavigator',
  IngredientsToShoppingListNavigator: 'ModalNavigator',
};

/** A condition keeps customers of these stacks from getting there. */
const NEVER_MET: Record<string, StackName[]> = {
  // Only over the profile, where it is open below.
  'MOBILITY_OVERVIEW_NAVIGATOR < features/mobility/activation/useMobilityOnboardingNavigation.ts': [
    'EnergyStationNavigator',
    'MobilityOnboardingNavigator',
    'ModalNavigator',
    'FuellingV1Navigator',
    'ChargingNavigator',
  ],
  // Who comes back from the bank has begun there, so it is open below.
  'MOBILITY_ONBOARDING_NAVIGATOR < features/mobility/activation/useMobilityOnboardingNavigation.ts':
    ['ModalNavigator'],
  // In the profile it goes back instead.
  'ENERGY_STATION_FINDER_SCREEN < features/mobility/activation/MobilityOnboardingScreen.tsx': [
    'MobilityOnboardingNavigator',
  ],
  // It looks first whether it stands among the payments.
  'SEAMLESS_PAY_VERIFICATION_SCREEN < features/payment/activation/useStartSeamlessPayRegistration.ts':
    [
      'ModalNavigator',
      'HomeNavigator',
      'DKMNavigator',
      'RiloNavigator',
      'ShoppingListNavigator',
      'GiftCardsNavigator',
    ],
};

const TABS: Route[] = [
  'HOME_NAVIGATOR',
  'SHOPS_NAVIGATOR',
  'SHOPPING_LIST_NAVIGATOR',
  'PROFILE_NAVIGATOR',
];
const ROOT: Route[] = ['LOGGED_IN_APP_NAVIGATOR', 'MODAL_NAVIGATOR', ...TABS];

const stacks = Object.entries<StackDefinition>(STACKS) as [StackName, StackDefinition][];
const routesOf = (name: StackName) => STACKS[name].screens.map(({ route }): Route => route);

/** What is found from anywhere in a stack: its own screens, and those that lie around it wherever it shows. */
function findReach(name: StackName, inside: readonly StackName[] = []): Set<Route> {
  const places = stacks.flatMap(([outer]) =>
    !inside.includes(outer) && outer !== name && routesOf(outer).some(holds(name)) ? [outer] : [],
  );
  const around = places.map((outer) => findReach(outer, [...inside, name]));
  const isTab = TABS.some(holds(name));
  const shared = isTab
    ? []
    : [...(around[0] ?? [])].filter((route) => around.every((all) => all.has(route)));
  const start = BEGINS_IN[name];
  return new Set([...ROOT, ...routesOf(name), ...shared, ...(start ? routesOf(start) : [])]);
}

const holds = (name: StackName) => (route: Route) => findNestedStack(route) === name;

type Source = { imports: string[]; destinations: string[] };
const sources = new Map<string, Source>();

function read(file: string): Source {
  const known = sources.get(file);
  if (known) return known;
  const text = readFileSync(file, 'utf8');
  const source = {
    imports: [
      ...Array.from(
        text.matchAll(/^import (?!type)([^']*?) ?from '([^']+)'/gm),
        ([, names, from]) => findFiles(file, from!, names),
      ),
      ...Array.from(text.matchAll(/\bimport\('([^']+)'\)/g), ([, from]) => findFiles(file, from!)),
    ].flat(),
    destinations: Array.from(
      text.matchAll(/\b(?:navigate|push|replace)\(([^,{)]*)/g),
      ([, first]) => Array.from(first!.matchAll(/'([ A-Z0-9_]+)'/g), ([, name]) => name!),
    ).flat(),
  };
  sources.set(file, source);
  return source;
}

/** Past a feature's `index.ts`, which would bring everything along. */
function findFiles(importer: string, from: string, names = ''): string[] {
  const path = from.startsWith('@/') ? from.replace('@', 'src') : join(dirname(importer), from);
  const file = ['.tsx', '.ts', '/index.ts']
    .map((end) => path + end)
    .find((each) => existsSync(each));
  if (!file || (!from.startsWith('@/') && !from.startsWith('.'))) return [];
  if (!file.endsWith('/index.ts')) return [file];
  return Array.from(readFileSync(file, 'utf8').matchAll(/^export \{([^}]+)\} from '([^']+)'/gm))
    .filter(([, exported]) =>
      exported!
        .split(',')
        .some((name) => names.split(/[{},\s]+/).includes(name.trim()) && name.trim()),
    )
    .flatMap(([, , target]) => findFiles(file, target!));
}

/** Each name with the file that leads there. Screens that are opened from here speak for themselves. */
function findDestinations(screen: string): [destination: Route, file: string][] {
  const files = new Set([screen]);
  for (const file of files)
    for (const next of read(file).imports)
      if (/^src\/(features|ui|identity)\//.test(next) && !next.endsWith('/screens.ts'))
        files.add(next);
  return [...files].flatMap((file) =>
    read(file).destinations.map((name): [Route, string] => [name as Route, file]),
  );
}

/** The file of each screen that is built. */
const screens = globSync('src/{features,identity,debug}/**/screens.ts').flatMap((list) => {
  const text = readFileSync(list, 'utf8');
  const loaders = new Map(
    Array.from(
      text.matchAll(/'?([ \w]+?)'?(?::| =) lazyScreen[^(]*\(\s*\(\) =>\s*import\(\s*'([^']+)'/g),
      ([, name, from]) => [name!.replace(/^ *(const )?(?=\w)/, ''), from!],
    ),
  );
  const shared = Array.from(text.matchAll(/^ +([A-Z0-9_]+): (\w+),$/gm), ([, route, name]) => [
    route!,
    loaders.get(name!),
  ]);
  return [...loaders, ...shared].flatMap(([route, from]) =>
    from ? findFiles(list, from).map((file) => ({ route: route as Route, file })) : [],
  );
});

test('wherever a screen shows, all that it leads to is there', () => {
  const all = new Set<Route>(stacks.flatMap(([name]) => routesOf(name)));
  const reach = new Map(stacks.map(([name]) => [name, findReach(name)]));
  const missing = screens.flatMap(({ route, file }) => {
    const destinations = findDestinations(file).filter(([name]) => all.has(name));
    return stacks.flatMap(([stack]) =>
      routesOf(stack).includes(route)
        ? destinations.flatMap(([destination, from]) => {
            const link = `${destination} < ${from.replace('src/', '')}`;
            const isThere = reach.get(stack)!.has(destination) || NEVER_MET[link]?.includes(stack);
            return isThere ? [] : [`${stack}, ${route}: ${link}`];
          })
        : [],
    );
  });
  expect(screens.length).toBeGreaterThan(100);
  expect([...new Set(missing)]).toEqual([]);
});
