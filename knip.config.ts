import type { KnipConfig } from 'knip';

/** The core is a library for the features: what it offers may wait for its first user. */
const library = 'src/{api,app,common,i18n,identity,navigation,platform,theme,ui}/**/*.{ts,tsx}';

const config: KnipConfig = {
  entry: [
    library,
    'src/debug/gallery/*.tsx',
    // What features offer each other may wait as well.
    'src/features/**/{index,operations}.ts',
    'backend/main.ts',
    'e2e/phone/{journey,visit}.ts',
    'tools/*.{mjs,cjs}',
    'tools/babel/*.js',
    'tools/{icons,pictures}/*.{mjs,ts}',
    'tools/jest/*.js',
    'tools/lint/*.mjs',
  ],
  project: ['src/**/*.{ts,tsx}', 'backend/**/*.ts', 'tools/**/*.{mjs,cjs,ts,js}', 'e2e/**/*.ts'],
  // What the test preset of Expo brings along, and commands that the tools start by name.
  ignoreDependencies: [
    '@expo/vector-icons',
    'babel-jest',
    'jest-environment-jsdom',
    'jest-watch-typeahead',
    '@iconify-json/.*',
    'dependency-cruiser',
    'oxlint',
    'oxlint-tsgolint',
  ],
  ignoreBinaries: ['apt-get'],
  ignoreExportsUsedInFile: true,
  rules: { enumMembers: 'off' },
};

export default config;
