const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The barcode reader of the browser build ships its decoder with the app instead of fetching it.
config.resolver.assetExts.push('wasm');
// Only the app's own sources belong in the bundle: the back end and the build folders change while it is served.
config.resolver.blockList = [/\/(\.local|dist|backend|e2e|test-results)\/.*/];

module.exports = config;
