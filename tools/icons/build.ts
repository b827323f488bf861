/**
 * Writes the drawings that the app loads, in two files: those of the first screens, which are part
 * of the start, and all others. Run it after a change in this folder: `npm run icons`.
 */
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

import type { Drawings } from '../../src/theme/icons/drawing.ts';
import { IconSource } from '../../src/theme/icons/iconSource.ts';
import { compile } from './compile.ts';
import { findArtwork } from './artwork.ts';
import { startIcons } from './startIcons.ts';

const folder = fileURLToPath(new URL('../../src/theme/icons/drawings/', import.meta.url));

const write = (file: string, names: IconSource[]) => {
  const drawings: Drawings = {};
  for (const name of names) {
    try {
      drawings[name] = compile(findArtwork(name));
    } catch (error) {
      console.error(`${name}: ${(error as Error).message}`);
      process.exitCode = 1;
    }
  }
  writeFileSync(`${folder}${file}`, `${JSON.stringify(drawings, null, 2)}\n`);
};

const names = Object.values(IconSource);
write(
  'start.json',
  names.filter((name) => startIcons.has(name)),
);
write(
  'later.json',
  names.filter((name) => !startIcons.has(name)),
);
