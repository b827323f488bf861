/** Jest runs without a bundler, so `import()` has to become a plain `require` there. */
module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? ['dynamic-import-node'] : [],
});
