/** Answers a picture or font file the way the bundler does: as a record with its address and size. */
module.exports = {
  process: (_source, file) => ({
    code: `module.exports = ${JSON.stringify({ uri: require('node:path').basename(file), width: 1, height: 1 })};`,
  }),
};
