/**
 * Jest runs without a bundler, so `import()` has to become a plain `require` there. In browsers animations run
 * beside the rest of the code; without the copies that phones need of them, the start is a tenth lighter.
 */
module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', isBrowser ? { reanimated: false } : {}]],
    plugins: [
      './tools/babel/documentsInPlace',
      ...(api.env('production') ? ['./tools/babel/singleExports'] : []),
      ...(api.env('test') ? ['dynamic-import-node'] : []),
      ...(isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
