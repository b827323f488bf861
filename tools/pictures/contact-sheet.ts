/**
 * Puts pictures side by side to judge them, on a light, a dark and a coloured ground:
 * `npm run pictures:sheet -- <part of a file name> <output.png> [height of a picture]`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { Resvg } from '@resvg/resvg-js';

import { pictures } from './pictures.ts';

/**
 * The two holes skip the runtime's path and the script's path. A default steps in only where an
 * argument is missing, and a fourth argument replaces the three grounds with its own
 * comma-separated colours.
 */
const [
  ,
  ,
  wanted = '',
  output = 'contact-sheet.png',
  heightText = '200',
  groundText = '#FFFFFF,#111318,#00AB9E',
] = process.argv;
const ASSETS = join(dirname(fileURLToPath(import.meta.url)), '../../src/common/assets');
const GAP = 12;
const SHEET = 1400;
const height = Number(heightText);

const pattern = new RegExp(wanted);
let [x, y] = [GAP, GAP];
let images = '';
for (const { file, width, height: ownHeight, density } of pictures.filter((picture) =>
  pattern.test(picture.file),
)) {
  // Brings each picture to the same height: one of 400 by 200 at height 100 gets scale 0.5 and
  // becomes 200 wide.
  const scale = height / ownHeight;
  if (x + width * scale > SHEET) [x, y] = [GAP, y + height + GAP];
  const sharpest = Array.isArray(density) ? file.replace('.png', `@${density.at(-1)}x.png`) : file;
  const data = readFileSync(join(ASSETS, sharpest)).toString('base64');
  images += `<image x="${x}" y="${y}" width="${width * scale}" height="${height}" xlink:href="data:image/png;base64,${data}"/>`;
  x += width * scale + GAP;
}
/**
 * `y` is the top of the last row. One row at height 200 gives 12 + 200 + 12 = 224, and three
 * grounds make 672.
 */
const band = y + height + GAP;
const grounds = groundText.split(',');
writeFileSync(
  output,
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${SHEET}" height="${band * grounds.length}">${grounds
      .map(
        (ground, index) =>
          `<g transform="translate(0 ${band * index})"><rect width="${SHEET}" height="${band}" fill="${ground}"/>${images}</g>`,
      )
      .join('')}</svg>`,
  )
    .render()
    .asPng(),
);
