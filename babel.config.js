/** Puts the operation's document in the place of `graphql(…)`, which stands for it in the code. */
const putDocumentsInPlace = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isIdentifier({ name: 'graphql' })) return;
      const [text] = path.node.arguments[0].quasis;
      const [, name] = text.value.raw.match(/\w+\s+(\w+)/);
      const file = `@/api/schema/generated/documents/${name}.json`;
      path.replaceWith(template.expression.ast(`require('${file}')`));
    },
  },
});

/**
 * Jest runs without a bundler, so `import()` has to become a plain `require` there. In browsers animations run
 * beside the rest of the code; without the copies that phones need of them, the start is a tenth lighter.
 */
module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', isBrowser ? { reanimated: false } : {}]],
    plugins: [
      putDocumentsInPlace,
      ...(api.env('test') ? ['dynamic-import-node'] : []),
      ...(isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
