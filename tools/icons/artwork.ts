/** Finds the picture of an icon as SVG text: from a set, from the lettered marks or from a file. */
import { existsSync, readFileSync } from 'node:fs';

import type { IconSource } from '../../src/theme/icons/iconSource.ts';
import { marks } from './marks.ts';
import { sources } from './sources.ts';
import { STROKE_WIDTH } from './style.ts';

type IconSet = { icons: Record<string, { body: string } | undefined> };

const readSet = (name: string): IconSet =>
  JSON.parse(
    readFileSync(
      new URL(`../../node_modules/@iconify-json/${name}/icons.json`, import.meta.url),
      'utf8',
    ),
  );
const sets: Record<string, IconSet> = { tabler: readSet('tabler'), lucide: readSet('lucide') };

/** The sets draw dots as rings so small that a thick line closes them. Our thinner one needs a dot in the middle. */
const fillDots = (body: string) =>
  body.replace(/a1 1 0 1 0 2 0a1 1 0 [01] 0-2 0/g, '$&m1 0v.01m-1-.01');

const fromSet = (reference: string) => {
  const [set = '', name = ''] = reference.split(':');
  const icon = sets[set]?.icons[name];
  if (!icon) throw new Error(`There is no icon "${reference}"`);
  return `<svg viewBox="0 0 24 24">${fillDots(icon.body).replaceAll('stroke-width="2"', `stroke-width="${STROKE_WIDTH}"`)}</svg>`;
};

const fromFile = (name: string) => {
  const file = new URL(`drawings/${name}.svg`, import.meta.url);
  return existsSync(file) ? readFileSync(file, 'utf8') : undefined;
};

export function findArtwork(name: IconSource): string {
  const reference = sources[name];
  const found = [reference && fromSet(reference), marks[name], fromFile(name)].filter(Boolean);
  if (found.length !== 1) throw new Error(`${name} is drawn ${found.length} times`);
  return found[0] as string;
}
