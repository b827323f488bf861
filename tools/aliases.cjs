/** Tells the dependency check what `@/` stands for; the bundler reads it from tsconfig.json. */
const path = require('node:path');

module.exports = { resolve: { alias: { '@': path.resolve(__dirname, '../src') } } };
