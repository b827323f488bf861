/**
 * The three animations, as the things that move in them. Each thing is drawn around its own centre and carries the
 * place where it comes to rest, so that the still picture and the last frame are the same.
 */
import { circle, group, mix, place, rect, stroke } from '../draw.ts';
import { food } from '../food.ts';
import { CORAL, DKM, LIME, LINE, PEKTO, PLUM, SUN, WHITE, YELTO, type Brand } from '../palette.ts';
import { OWN_SIZE, type Picture } from '../picture.ts';
import { basketBack, basketFront, check, confetti, doneBadge, yeltoMark } from '../props.ts';
import { spot } from '../backdrops.ts';

/**
 * A drawing with its resting place. draw works around 0,0, while x and y give the centre's place
 * on the 350 by 350 picture, so a thing can be moved without being drawn anew.
 */
export type Thing = {
  name: string;
  width: number;
  height: number;
  x: number;
  y: number;
  draw: () => string;
};

const SIDE = 350;
const thing = (
  name: string,
  width: number,
  height: number,
  x: number,
  y: number,
  draw: () => string,
): Thing => ({ name, width, height, x, y, draw });
const ground = (brand: Brand) =>
  thing('ground', 310, 310, 175, 178, () =>
    spot(300, { ground: brand.pale, floor: mix(brand.pale, brand.soft, 0.55) }),
  );
const paper = (brand: Brand) =>
  thing('paper', 340, 340, 175, 160, () =>
    confetti(140, [SUN, CORAL, LIME, PLUM, brand.main], 9, 24),
  );
const done = (x: number, y: number) => thing('done', 84, 84, x, y, () => doneBadge(70));

/**
 * x, y and size are in units of the finished picture. The order matters twice: later goods are
 * painted over earlier ones, and the index gives the name, so the tomato becomes grocery5 and lies
 * in front.
 */
const groceries = [
  { name: 'baguette-bread', x: 104, y: 158, size: 104, turn: -28 },
  { name: 'leafy-green', x: 148, y: 142, size: 92, turn: -8 },
  { name: 'cheese-wedge', x: 204, y: 146, size: 80, turn: 8 },
  { name: 'carrot', x: 244, y: 158, size: 84, turn: 24 },
  { name: 'tomato', x: 176, y: 168, size: 66, turn: 0 },
];

/**
 * Listed from back to front. The goods stand between the two halves of the basket, so its front
 * hides their lower parts. Both halves need the same centre, offset and scale to stay in line.
 */
export const basketThings: Thing[] = [
  ground(PEKTO),
  paper(PEKTO),
  thing('basketBack', 260, 240, 175, 182, () => place(basketBack(PEKTO), 0, 114, 1.25)),
  ...groceries.map(({ name, x, y, size, turn }, index) =>
    thing(`grocery${index + 1}`, size * 1.3, size * 1.3, x, y, () => food(name, 0, 0, size, turn)),
  ),
  thing('basketFront', 260, 240, 175, 182, () => place(basketFront(PEKTO), 0, 114, 1.25)),
  done(252, 282),
];

const ROWS = ['tomato', 'carrot', 'bread', 'cheese-wedge'];
/**
 * Centres of the rows on the whole picture: 132, 174, 216 and 258. Items and ticks use them
 * directly; the sheet subtracts its own centre, 178, so its first row lies at -46.
 */
const ROW_Y = (index: number) => 132 + index * 42;

/**
 * The second coloured bar squares off the lower corners of the rounded one; both end at -72. The
 * bar widths are matched to ROWS by index, so a new row needs a width too.
 */
const sheet = (name: string, brand: Brand, x: number, mark: string) =>
  thing(
    name,
    190,
    250,
    x,
    178,
    () =>
      rect(-88, -118, 176, 236, WHITE, 18) +
      rect(-88, -118, 176, 46, brand.main, 18) +
      rect(-88, -94, 176, 22, brand.main) +
      rect(-40, -101, 84, 11, WHITE, 5.5) +
      group(mark, 'translate(-62 -95)') +
      ROWS.map(
        (_, index) =>
          circle(-62, ROW_Y(index) - 178, 12, LINE) +
          circle(-62, ROW_Y(index) - 178, 8.5, WHITE) +
          rect(2, ROW_Y(index) - 183, [66, 50, 60, 44][index]!, 10, LINE, 5),
      ).join(''),
  );
const items = ROWS.map((name, index) =>
  thing(`item${index + 1}`, 44, 44, 151, ROW_Y(index), () => food(name, 0, 0, 34)),
);
/**
 * 113 is the sheet's centre plus the circle's offset, 175 - 62. The radius of 13 covers the empty
 * circle of 12 completely.
 */
const ticks = ROWS.map((_, index) =>
  thing(
    `tick${index + 1}`,
    30,
    30,
    113,
    ROW_Y(index),
    () => circle(0, 0, 13, DKM.main) + place(check(19, WHITE), 0, 0),
  ),
);
const listMark = circle(0, 0, 11, WHITE) + stroke('M-4 0l3 3.5l6 -7', DKM.main, 3);

export const listThings: Thing[] = [
  ground(DKM),
  paper(DKM),
  sheet('list', DKM, 175, listMark),
  ...items,
  ...ticks,
  done(258, 288),
];
export const otherList: Thing = sheet(
  'otherList',
  YELTO,
  175,
  place(yeltoMark(26, WHITE, YELTO.main), 0, 0),
);

const still = (file: string, things: Thing[]): Picture => ({
  file: `illustrations/success/${file}.png`,
  width: SIDE,
  height: SIDE,
  density: OWN_SIZE,
  // Moves each drawing from its own centre to its resting place. Later strings are painted on top,
  // so the list's order is the depth.
  draw: () => things.map(({ x, y, draw }) => place(draw(), x, y)).join(''),
});

export const stills: Picture[] = [
  still('ingredients-to-basket', basketThings),
  still('ingredients-to-dkm-list', listThings),
];
