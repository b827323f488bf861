/**
 * Draws the icon of the apps for phones, and the mark that covers their start: `npm run pictures:appIcon`.
 * Android cuts its own shape out of the icon.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { place, rect } from './draw.ts';
import { WHITE, YELTO } from './palette.ts';
import { yeltoLetter, yeltoMark } from './props.ts';

const SIZE = 1024;
const FOLDER = 'src/common/assets/appIcon';

const ICONS = {
  icon: rect(0, 0, SIZE, SIZE, YELTO.main) + place(yeltoLetter(700, WHITE), SIZE / 2, SIZE / 2),
  // The system may show no more than the middle two thirds.
  foreground: place(yeltoLetter(430, WHITE), SIZE / 2, SIZE / 2),
  splash: place(yeltoMark(SIZE), SIZE / 2, SIZE / 2),
};

mkdirSync(FOLDER, { recursive: true });
for (const [name, drawing] of Object.entries(ICONS)) {
  const frame = `xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}"`;
  writeFileSync(
    `${FOLDER}/${name}.png`,
    new Resvg(`<svg ${frame}>${drawing}</svg>`).render().asPng(),
  );
}
