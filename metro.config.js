const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const singleExports = require('./tools/babel/singleExports');
const gatherShared = require('./tools/bundle/gatherShared');

const config = getDefaultConfig(__dirname);

// The barcode reader of the browser build ships its decoder with the app instead of fetching it.
config.resolver.assetExts.push('wasm');

// What libraries do too slowly in a browser, the app does itself; each file says why.
const inBrowsers = {
  'react-native-screens': require.resolve('./src/navigation/browserScreens.tsx'),
  '../../modules/useElementLayout': require.resolve('./src/ui/browserLayout.ts'),
};
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && Object.hasOwn(inBrowsers, name)
    ? { type: 'sourceFile', filePath: inBrowsers[name] }
    : context.resolveRequest(context, name, platform);

// Only the app's own sources belong in the bundle: the others change while it is served.
const outside = ['.local', 'dist', 'backend', 'e2e', 'test-results'].map(
  (folder) => `${path.join(__dirname, folder).replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')}[\\\\/].*`,
);
config.resolver.blockList = new RegExp(`^(${outside.join('|')})$`);

// A module runs when it is first used, not when the app starts. That halves the longest pause of the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

if (process.env.NODE_ENV === 'production') {
  config.cacheVersion = singleExports.version();
  const { customSerializer } = config.serializer;
  config.serializer.customSerializer = (entryFile, preModules, graph, options) => {
    if (graph.transformOptions.platform === 'web') gatherShared(entryFile, graph);
    return customSerializer(entryFile, preModules, graph, options);
  };
}

module.exports = config;
