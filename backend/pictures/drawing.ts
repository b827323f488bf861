import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** Flat drawings of food and things from an open collection; it is large, so it is read with the first picture. */
type Collection = { icons: Record<string, { body: string } | undefined> };
let collection: Collection | undefined;

function loadCollection(): Collection {
  const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json');
  return JSON.parse(readFileSync(file, 'utf8')) as Collection;
}

/** Draws a thing centred on a point, `size` wide and high. */
export function thing(name: string, x: number, y: number, size: number, turn = 0): string {
  collection ??= loadCollection();
  const body = collection.icons[name]?.body;
  if (!body) throw new Error(`There is no drawing "${name}".`);
  const scale = size / 32;
  // Ids have to differ within a picture.
  const mark = `${name}-${Math.round(x)}-${Math.round(y)}-`;
  const own = body.replace(/\bid="/g, `id="${mark}`).replace(/url\(#/g, `url(#${mark}`);
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(-16 -16)">${own}</g>`;
}

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;

export const ellipse = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  opacity = 1,
) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}" opacity="${opacity}"/>`;

export const path = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}" opacity="${opacity}"/>`;

export const svg = (width: number, height: number, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content.join('')}</svg>`;

/** Mixes a colour with white (above 0) or black (below 0). */
export function shade(color: string, amount: number): string {
  const target = amount > 0 ? 255 : 0;
  const mixed = [1, 3, 5].map((start) => {
    const value = Number.parseInt(color.slice(start, start + 2), 16);
    return Math.round(value + (target - value) * Math.abs(amount))
      .toString(16)
      .padStart(2, '0');
  });
  return `#${mixed.join('')}`;
}
