/** The marks of the group's shops: the same outlines and letters as the app's icons. */
import { shapes } from '../icons/shapes.ts';
import { lettering, place, shape } from './draw.ts';
import { DKM, PEKTO, PETRAVA, RILO, TERRAVI, WHITE, type Brand } from './palette.ts';
import { yeltoMark } from './props.ts';

type Sign = { outline: string; letters: string; size: number; y: number };

const SIGNS = new Map<Brand, Sign>([
  [DKM, { outline: shapes.house, letters: 'H', size: 12.5, y: 13.5 }],
  [PEKTO, { outline: shapes.bag, letters: 'P', size: 11, y: 15 }],
  [RILO, { outline: shapes.hexagon, letters: 'R', size: 12.5, y: 12 }],
  [TERRAVI, { outline: shapes.leaf, letters: 'T', size: 12.5, y: 12 }],
  [PETRAVA, { outline: shapes.drop, letters: '24', size: 10, y: 14 }],
]);

/** A shop's mark in one colour with its letters cut out in another, centred. */
export function sign(brand: Brand, size: number, ground: string = WHITE, letters = brand.main) {
  const mark = SIGNS.get(brand);
  if (!mark) return yeltoMark(size, ground, letters);
  return place(
    place(
      shape(mark.outline, ground).replace('<path', '<path fill-rule="evenodd"') +
        lettering(mark.letters, 12, mark.y + mark.size * 0.35, mark.size, letters),
      -12,
      -12,
    ),
    0,
    0,
    size / 21,
  );
}
