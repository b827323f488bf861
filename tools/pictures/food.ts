/** Food and small household things, taken from an open set of flat drawings and toned to our colours. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { place } from './draw.ts';

const collection = JSON.parse(
  readFileSync(
    createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json'),
    'utf8',
  ),
) as { icons: Record<string, { body: string } | undefined> };

/** The set is brighter than our pictures: these are its colours and what stands in for them. */
const TONES: Record<string, string> = {
  '#F8312F': '#EB5247',
  '#00F397': '#63C98B',
  '#00D26A': '#4DBB7B',
  '#008463': '#25825A',
  '#86D72F': '#93CB5A',
  '#44911B': '#4B9A45',
  '#FF822D': '#F58A42',
  '#FFB02E': '#FFBE4A',
  '#FCD53F': '#FFD45C',
  '#00A6ED': '#3FA3D8',
  '#F70A8D': '#E5568F',
  '#FF6DC6': '#F08DBB',
  '#C3EF3C': '#C9E265',
  '#321B41': '#2E3B56',
  '#533566': '#4A4668',
};

export const usedFood = new Set<string>();
let copies = 0;

/** Draws a thing centred on a point, `size` units wide and high. */
export function food(name: string, x: number, y: number, size: number, turn = 0, mirror = false) {
  const icon = collection.icons[name];
  if (!icon) throw new Error(`No drawing is called "${name}".`);
  usedFood.add(name);
  copies += 1;
  const body = icon.body
    .replace(/#[0-9A-Fa-f]{6}\b/g, (color) => TONES[color.toUpperCase()] ?? color)
    .replace(/\bid="/g, `id="f${copies}`)
    .replace(/url\(#/g, `url(#f${copies}`);
  const scale = size / 32;
  return place(`<g transform="translate(-16 -16)">${body}</g>`, x, y, scale, { turn, mirror });
}
