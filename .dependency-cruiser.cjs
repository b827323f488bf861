/**
 * Makes dependency-cruiser report imports in `src` and `backend` that cross a boundary between
 * layers. A `forbidden` rule is broken by a dependency that matches both its `from` and its `to`;
 * `pathNot` takes exceptions out. Most rules are written by hand, and those on the order of
 * features are computed from `FEATURES` and spread in among them. `core` is the one pattern with a
 * name: its lookahead counts `src/app/hosts.ts` as core but leaves out whatever is under
 * `src/app/start/`, which is where core and features are put together.
 */
const core = '^src/(theme|identity|ui|navigation|app/(?!start/))';

/**
 * What a feature offers in its index.ts uses only features further left, or they could need each other in a circle.
 * Screens are opened by name, so they may use them all.
 */
const FEATURES = [
  'profile',
  'privacy',
  'stores',
  'payment',
  'mobility',
  'onboarding',
  'products',
  'favorites',
  'ecommerce/basket',
  'lists',
  'ecommerce/orders',
  'ecommerce/toBasket',
  'ecommerce/storefront',
  'search',
  'recipes',
  'support',
  'home',
  'shops',
  'documents',
];

/**
 * Gives each feature but the last a rule against the ones behind it in the list; the last has none
 * behind it, so `slice(0, -1)` leaves it out. `home` at place 16, for instance, may not reach
 * `shops` or `documents`. `reachable` follows the whole chain of imports, so a detour through an
 * inner file or through core counts as well. A feature missing from `FEATURES` gets no such rule
 * and is not forbidden to others, so a new one has to be entered at its place.
 */
const orderOfFeatures = FEATURES.slice(0, -1).map((feature, place) => ({
  name: `${feature}-offers-nothing-that-needs-later-features`,
  severity: 'error',
  from: { path: `^src/features/${feature}/index\\.ts$` },
  to: {
    path: `^src/features/(${FEATURES.slice(place + 1).join('|')})/index\\.ts$`,
    reachable: true,
  },
}));

/** Code imports from the left only: platform → api, i18n → core → features → debug → app/start. Types don't count. */
module.exports = {
  forbidden: [
    {
      name: 'no-circle',
      comment: 'Files that need each other can break at start, depending on which is loaded first.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'platform-stands-alone',
      severity: 'error',
      from: { path: '^src/platform' },
      to: { path: '^src/(?!platform)' },
    },
    {
      name: 'contract-and-texts-know-no-app',
      severity: 'error',
      from: { path: '^src/(api|i18n)/' },
      to: { path: '^src/(?!platform|api|i18n)' },
    },
    {
      name: 'core-knows-no-feature',
      comment: 'What core needs from a feature is handed in by app/start.',
      severity: 'error',
      from: { path: core, pathNot: '\\.test\\.tsx?$' },
      to: { path: '^src/(features|debug|app/start)/', pathNot: 'Slice\\.ts$' },
    },
    {
      name: 'features-meet-at-the-door',
      comment: "Another feature's insides stay its own; its index.ts names what others may use.",
      severity: 'error',
      from: { path: '^src/features/((?:ecommerce/)?[^/]+)/' },
      to: {
        path: '^src/features/',
        pathNot: ['^src/features/$1/', '^src/features/(ecommerce/)?[^/]+/index\\.ts$'],
      },
    },
    ...orderOfFeatures,
    {
      name: 'no-detour-through-core',
      comment:
        'These are for core, which may not know features. A feature asks the one that owns the answer.',
      severity: 'error',
      from: { path: '^src/features/' },
      to: { path: '^src/identity/session/customerHooks' },
    },
    {
      name: 'only-the-start-knows-the-developer-tools',
      severity: 'error',
      from: { path: '^src/features/' },
      to: { path: '^src/(debug|app/start)/' },
    },
    {
      name: 'developer-tools-have-one-door',
      comment:
        'Builds for customers have another file in its place. What came past it would reach them.',
      severity: 'error',
      from: { path: '^src/app/start/' },
      to: { path: '^src/debug/(?!index\\.ts$)' },
    },
    {
      name: 'app-and-back-end-share-only-the-contract',
      severity: 'error',
      from: { path: '^backend/' },
      to: { path: '^src/(?!api/schema)' },
    },
    {
      name: 'resolvable',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true, pathNot: '(\\.(png|ttf|wasm)|/metro-require)$' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^src/api/schema/generated' },
    tsPreCompilationDeps: false,
    webpackConfig: { fileName: 'tools/aliases.cjs' },
    enhancedResolveOptions: {
      extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'browser', 'import', 'require', 'default'],
    },
  },
};
