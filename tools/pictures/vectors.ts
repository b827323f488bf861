/** Writes the drawings that the app itself draws as vectors: `npm run pictures:vectors`. */
import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { basketThings, listThings, otherList, type Thing } from './scenes/animations.ts';
import { vectors } from './scenes/vectors.ts';

/**
 * Found from this module's own place, so the working directory doesn't matter.
 */
const FOLDER = join(dirname(fileURLToPath(import.meta.url)), '../../src/theme/illustrations');
const HEADING = '// Written by tools/pictures/vectors.ts.\n';

/** SVG text as the elements of react-native-svg, with the names of the elements used. */
function toElements(svg: string) {
  const used = new Set<string>();
  // Turns <path fill-rule= into <Path fillRule=. Only names with a single hyphen are converted.
  // Decimals are cut after the second, not rounded: 22.768 becomes 22.76.
  const elements = svg
    .replace(/<(\/?)([a-zA-Z]+)/g, (_, close: string, tag: string) => {
      const name = tag[0]!.toUpperCase() + tag.slice(1);
      used.add(name);
      return `<${close}${name}`;
    })
    .replace(
      / ([a-z]+)-([a-z]+)=/g,
      (_, first: string, second: string) =>
        ` ${first}${second[0]!.toUpperCase()}${second.slice(1)}=`,
    )
    .replace(/(\d\.\d{2})\d+/g, '$1');
  return { elements, used };
}

const write = (file: string, text: string) => {
  mkdirSync(dirname(join(FOLDER, file)), { recursive: true });
  writeFileSync(join(FOLDER, file), HEADING + text);
};
/**
 * Sorted, so that the same elements give the same line whatever order they were drawn in.
 */
const importLine = (used: Set<string>) =>
  `import Svg, { ${[...used].toSorted().join(', ')}, type SvgProps } from 'react-native-svg';\n`;

for (const { name, width, height, draw } of vectors) {
  const { elements, used } = toElements(draw());
  write(
    `drawings/${name}.tsx`,
    `${importLine(used)}
export default function ${name}(props: SvgProps) {
  return (
    <Svg width={${width}} height={${height}} viewBox="0 0 ${width} ${height}" {...props}>
      ${elements}
    </Svg>
  );
}
`,
  );
}

function writeThings(file: string, things: Thing[]) {
  const drawn = things.map((thing) => ({ ...thing, ...toElements(thing.draw()) }));
  // All things of a file share one import, so their elements are merged and named once.
  const used = new Set(drawn.flatMap((thing) => [...thing.used]));
  // Things are drawn around their origin, so the viewBox starts at minus half the size. A width of
  // 41.2 is rounded up to 42 and the box runs from -21 to 21; rounding down could clip an edge.
  write(
    `animations/things/${file}.tsx`,
    `import Svg, { ${[...used].toSorted().join(', ')} } from 'react-native-svg';

import type { Thing } from '../film';

${drawn
  .map(
    ({ name, width, height, x, y, elements }) => `export const ${name}: Thing = {
  x: ${x},
  y: ${y},
  width: ${Math.ceil(width)},
  height: ${Math.ceil(height)},
  drawing: (
    <Svg width="100%" height="100%" viewBox="${-Math.ceil(width) / 2} ${-Math.ceil(height) / 2} ${Math.ceil(width)} ${Math.ceil(height)}">
      ${elements}
    </Svg>
  ),
};`,
  )
  .join('\n\n')}
`,
  );
}

writeThings('basket', basketThings);
writeThings('list', listThings);
writeThings('otherList', [otherList]);

// Runs once, after all files are written. On Windows the commands that npm installs are scripts,
// which need a shell.
spawnSync('oxfmt', ['--write', FOLDER], { stdio: 'inherit', shell: process.platform === 'win32' });
