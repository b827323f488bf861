/**
 * Draws the pictures: `npm run pictures [-- part of a file name]`.
 * Without a name it draws all of them and writes the registry anew.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { Resvg } from '@resvg/resvg-js';

import { pictures } from './pictures.ts';
import { encodePng } from './png.ts';
import type { Picture } from './picture.ts';

/**
 * Taken from the place of this module, so the command writes to the same folders whatever
 * directory it starts in.
 */
const ROOT = join(dirname(fileURLToPath(import.meta.url)), '../..');
const ASSETS = join(ROOT, 'src/common/assets');
const FONT = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/hanken-grotesk/800ExtraBold/HankenGrotesk_800ExtraBold.ttf',
);

/**
 * `draw` works in the picture's own units and the `viewBox` keeps them, while `fitTo` sets the
 * pixels: a width of 100 at density 2 becomes 200. Without system fonts, text comes out the same
 * on each machine.
 */
function render({ width, height, draw }: Picture, density: number) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${draw()}</svg>`;
  const image = new Resvg(svg, {
    fitTo: { mode: 'width', value: Math.round(width * density) },
    font: { loadSystemFonts: false, fontFiles: [FONT] },
  }).render();
  // The renderer multiplies colours by their opacity; PNG files keep them apart.
  const pixels = Uint8Array.from(image.pixels);
  for (let offset = 0; offset < pixels.length; offset += 4) {
    const alpha = pixels[offset + 3]!;
    // Zero would divide by zero, and full opacity changes nothing.
    if (alpha === 0 || alpha === 255) continue;
    // A channel of 64 under an alpha of 128 becomes 128. The cap matters because a byte array
    // would wrap 256 round to 0.
    for (let channel = 0; channel < 3; channel += 1)
      pixels[offset + channel] = Math.min(
        255,
        Math.round((pixels[offset + channel]! * 255) / alpha),
      );
  }
  return encodePng(pixels, image.width, image.height);
}

/** `image/logo/48/yelto-simple.png` is called `imageLogo_48YeltoSimple`. */
const entryName = (file: string) => {
  // Slashes and hyphens split alike, so `a/b-c.png` and `a/b/c.png` would export the same name
  // twice. The first folder is taken as it stands and must be a valid start of an identifier.
  const [first, ...rest] = file.replace(/\.png$/, '').split('/');
  const pieces = rest.flatMap((part) => part.split('-'));
  return (
    first +
    pieces
      .map((piece) => (/^\d/.test(piece) ? `_${piece}` : piece[0]!.toUpperCase() + piece.slice(1)))
      .join('')
  );
};

const wanted = process.argv[2] ?? '';
let bytes = 0;
for (const picture of pictures.filter(({ file }) => file.includes(wanted))) {
  const densities = Array.isArray(picture.density) ? picture.density : [picture.density];
  for (const density of densities) {
    const suffix = Array.isArray(picture.density) && density > 1 ? `@${density}x` : '';
    const path = join(ASSETS, picture.file.replace(/\.png$/, `${suffix}.png`));
    mkdirSync(dirname(path), { recursive: true });
    const data = render(picture, density);
    bytes += data.length;
    writeFileSync(path, data);
  }
}

// A picture added to the list has no entry until a run without a name. Sorting keeps the registry
// independent of the order in `pictures`.
if (wanted === '') {
  const entries = pictures
    .map(({ file }) => file)
    .toSorted()
    .map(
      (file) =>
        `export const ${entryName(file)}: ImageAsset = require('../../common/assets/${file}');`,
    );
  writeFileSync(
    join(ROOT, 'src/theme/illustrations/pictures.ts'),
    `// Written by tools/pictures/build.ts: one entry per PNG file, named after its path.
import type { ImageRequireSource } from 'react-native';

/** The platform's handle of a packaged picture: an image view reads the picture's own size from it. */
export type ImageAsset = ImageRequireSource;

${entries.join('\n')}
`,
  );
}
console.log(`${pictures.length} pictures, ${Math.round(bytes / 1024)} KB written.`);
