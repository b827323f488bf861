const { createHash } = require('node:crypto');
const { existsSync, globSync, readFileSync } = require('node:fs');

const EXPORT = /export \{([^}]+)\} from '([^']+)'/g;

/** From which file a feature's `index.ts` takes each name; nothing for what isn't such a file. */
function readIndex(folder) {
  const index = `src/${folder}/index.ts`;
  if (!existsSync(index)) return new Map();
  return new Map(
    [...readFileSync(index, 'utf8').matchAll(EXPORT)].flatMap(([, names, file]) =>
      names.split(',').map((name) => [name.trim(), file.replace(/^\./, `@/${folder}`)]),
    ),
  );
}

/**
 * Takes what a feature offers from its own file, past the `index.ts`: a bundler that goes through that one brings all
 * the feature's exports along, and what each of them needs.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      // A file that is imported for what it does has no names to look up, and must stay.
      if (!source.value.startsWith('@/features/') || specifiers.length === 0) return;
      const files = readIndex(source.value.slice('@/'.length));
      if (!specifiers.every(({ imported }) => files.has(imported?.name))) return;
      path.replaceWithMultiple(
        specifiers.map((specifier) =>
          types.importDeclaration(
            [specifier],
            types.stringLiteral(files.get(specifier.imported.name)),
          ),
        ),
      );
    },
  },
});

/** Changes whenever an `index.ts` or this file does: what was compiled with another one doesn't count any more. */
module.exports.version = () =>
  createHash('sha1')
    .update(
      [__filename, ...globSync('src/features/**/index.ts')]
        .map((file) => readFileSync(file))
        .join(),
    )
    .digest('hex');
