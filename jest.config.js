const web = require('jest-expo/web/jest-preset');

const compiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  '@shopify/.*',
  '@sentry/react-native',
  '@tanstack/.*',
  '@noble/.*',
  'standard-navigation',
  'use-latest-callback',
  'supercluster',
  'kdbush',
  'zxing-wasm',
  'jose',
];

module.exports = {
  ...web,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/.local/'],
  modulePathIgnorePatterns: ['/dist/', '/.local/'],
  // Only for a test that hangs: on a busy machine the first one of a new checkout compiles half the app for minutes.
  testTimeout: 900_000,
  setupFiles: [...(web.setupFiles ?? []), './tools/jest/setup.js'],
  transform: {
    '\\.(png|jpe?g|gif|webp|svg|ttf|otf|wasm|mp4)$': require.resolve('./tools/jest/asset.js'),
    ...web.transform,
  },
  transformIgnorePatterns: [`node_modules/(?!(${compiled.join('|')}))`],
  moduleNameMapper: {
    ...web.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
};
