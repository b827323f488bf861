/**
 * Shows the drawings by name, each large and at 24 points, on pages of PNG files:
 * `npm run icons:sheet -- <folder> [part of the names]`.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { Resvg } from '@resvg/resvg-js';

import type { Drawing, Layer } from '../../src/theme/icons/drawing.ts';

const [, , folder = '', wanted = ''] = process.argv;
if (!folder) throw new Error('Name the folder for the pages');

const COLOR = '#2E3B56';
const CELL = { width: 170, height: 92 };
const COLUMNS = 8;
const ROWS = 11;
const LARGE = 56;

const asset = (path: string) => fileURLToPath(new URL(`../../${path}`, import.meta.url));
const read = (file: string) =>
  JSON.parse(readFileSync(asset(`src/theme/icons/drawings/${file}.json`), 'utf8'));
const drawings: [string, Drawing][] = Object.entries({ ...read('start'), ...read('later') });

const paint = (value = 'none') => (value === 'currentColor' ? COLOR : value);
const drawLayer = (layer: Layer) =>
  typeof layer === 'string'
    ? `<path d="${layer}"/>`
    : `<path d="${layer.d}" fill="${paint(layer.fill)}" stroke="${paint(layer.stroke)}" fill-rule="${layer.fillRule ?? 'nonzero'}" opacity="${layer.opacity ?? 1}" stroke-width="${layer.strokeWidth ?? 1.5}"/>`;

function drawIcon(drawing: Drawing, x: number, y: number, side: number) {
  const {
    width = 24,
    height = 24,
    layers,
  } = typeof drawing === 'string' ? { layers: [drawing] } : drawing;
  return `<svg x="${x}" y="${y}" width="${side}" height="${side}" viewBox="0 0 ${width} ${height}" fill="none" stroke="${COLOR}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${layers.map(drawLayer).join('')}</svg>`;
}

mkdirSync(folder, { recursive: true });
const pattern = new RegExp(wanted);
const shown = drawings
  .filter(([name]) => pattern.test(name))
  .toSorted(([a], [b]) => a.localeCompare(b));
for (let page = 0; page * COLUMNS * ROWS < shown.length; page++) {
  const cells = shown
    .slice(page * COLUMNS * ROWS, (page + 1) * COLUMNS * ROWS)
    .map(([name, drawing], index) => {
      const x = (index % COLUMNS) * CELL.width;
      const y = Math.floor(index / COLUMNS) * CELL.height;
      return `${drawIcon(drawing, x + 24, y + 8, LARGE)}${drawIcon(drawing, x + 104, y + 24, 24)}<text x="${x + 8}" y="${y + 80}" font-size="10.5" fill="#63708A">${name}</text>`;
    });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${COLUMNS * CELL.width}" height="${Math.ceil(cells.length / COLUMNS) * CELL.height}" font-family="Hanken Grotesk">${cells.join('')}</svg>`;
  const font = asset(
    'node_modules/@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf',
  );
  writeFileSync(
    join(folder, `icons-${page + 1}.png`),
    new Resvg(svg, { background: 'white', font: { loadSystemFonts: false, fontFiles: [font] } })
      .render()
      .asPng(),
  );
}
