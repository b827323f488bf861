const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const singleExports = require('./tools/babel/singleExports');
const gatherShared = require('./tools/bundle/gatherShared');

const config = getDefaultConfig(__dirname);

// The barcode reader of the browser build ships its decoder with the app instead of fetching it.
config.resolver.assetExts.push('wasm');

/** Customers' builds take nothing from the developers' folder. `env.canDebug` says the same once the app runs. */
const { EXPO_PUBLIC_YELTO_API: api = 'Local', EXPO_PUBLIC_YELTO_BUILD_TYPE: type } = process.env;
const replaced =
  api === 'Local' || type === 'debug'
    ? {}
    : { '@/debug': require.resolve('./src/app/start/withoutDeveloperTools.ts') };

// What libraries do too slowly in a browser, the app does itself; each file says why.
const inBrowsers = {
  'react-native-screens': require.resolve('./src/navigation/browserScreens.tsx'),
  '../../modules/useElementLayout': require.resolve('./src/ui/browserLayout.ts'),
};
config.resolver.resolveRequest = (context, name, platform) => {
  const ours = platform === 'web' ? { ...replaced, ...inBrowsers } : replaced;
  return Object.hasOwn(ours, name)
    ? { type: 'sourceFile', filePath: ours[name] }
    : context.resolveRequest(context, name, platform);
};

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
