/*
 * Draws single pieces of food as fragments of SVG, without an svg element around them. Each shape
 * is a function from a colour to markup around the origin, so that whoever uses a piece can move,
 * turn and scale it with one transform. LOOKS ties an ingredient to a shape and a colour; drawBite
 * runs the shape, while colorOf hands out the colour alone, also for ingredients that have no
 * shape. Nothing is random or remembered here: the same ingredient gives the same string. Within a
 * shape, what comes later in the string is painted on top.
 */
import type { IngredientName } from '../world/ingredients.ts';
import { circle, ellipse, path, rect, shade } from './drawing.ts';

/** One piece of an ingredient as it lies on a plate, centred on 0 and about 60 wide. */
type Shape = (color: string) => string;

/**
 * One seed is drawn 13 above the middle and repeated at 0, 72, 144, 216 and 288 degrees; the
 * rotation is round the origin, which is why the slice has to be centred there.
 */
const slice: Shape = (color) =>
  circle(0, 0, 30, color) +
  circle(0, 0, 24, shade(color, 0.45)) +
  [0, 1, 2, 3, 4]
    .map(
      (turn) =>
        `<g transform="rotate(${turn * 72})">${ellipse(0, -13, 5, 8, shade(color, 0.1))}</g>`,
    )
    .join('');
/**
 * The lighter circle is shifted to the upper left but stays inside the first, so a rim remains
 * that is widest at the lower right.
 */
const disc: Shape = (color) => circle(0, 0, 28, color) + circle(-4, -4, 20, shade(color, 0.25));
/**
 * Strokes without a fill, so that the dish shows through the hole. The outer band covers radii 18
 * to 26, the inner one 12 to 16.
 */
const ring: Shape = (color) =>
  `<circle r="22" fill="none" stroke="${color}" stroke-width="8"/><circle r="14" fill="none" stroke="${shade(color, 0.4)}" stroke-width="4"/>`;
/**
 * The dark rectangle reaches down to 22 and the face only to 16; the 6 left over look like the
 * side of the cube.
 */
const cube: Shape = (color) =>
  rect(-22, -20, 44, 42, shade(color, -0.16), 9) + rect(-22, -22, 44, 38, color, 9);
/**
 * The second, much flatter path is the vein, so it has to come after the blade.
 */
const leaf: Shape = (color) =>
  path('M-34 0 Q0 -34 34 0 Q0 34 -34 0 Z', color) +
  path('M-32 0 Q0 -5 34 0 Q0 5 -32 0 Z', shade(color, 0.35));
/**
 * The stem comes first and the leaves cover parts of it.
 */
const sprig: Shape = (color) =>
  path('M-2 26 Q4 0 0 -24 L5 -24 Q9 0 3 26 Z', shade(color, -0.2)) +
  ellipse(-11, -8, 12, 7, color) +
  ellipse(14, -14, 12, 7, color) +
  ellipse(-9, 11, 11, 6, shade(color, 0.15)) +
  ellipse(3, -26, 8, 10, shade(color, 0.15));
/**
 * The third number is the turn, and its remainder by 3 also sets the tint: 20, 35 and 80 leave 2
 * and become 0.16 lighter, the others leave 0 and keep the colour. A negative turn such as -20
 * would leave -2 and darken the crumb.
 */
const crumbs: Shape = (color) =>
  [
    [-20, -8, 20],
    [0, -16, -30],
    [18, -4, 60],
    [-12, 12, -15],
    [10, 14, 35],
    [0, 0, 80],
  ]
    .map(
      ([x, y, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})">${ellipse(0, 0, 9, 6, shade(color, (turn! % 3) * 0.08))}</g>`,
    )
    .join('');
/**
 * Each pea gets its highlight before the next pea is drawn, 3 up and 3 to the left of its middle.
 */
const peas: Shape = (color) =>
  [
    [-18, -8],
    [6, -16],
    [20, 6],
    [-8, 12],
  ]
    .map(([x, y]) => circle(x!, y!, 11, color) + circle(x! - 3, y! - 3, 4, shade(color, 0.45)))
    .join('');
/**
 * Wider than most shapes, at 76. The dark layer sticks out 5 below the light one and gives the
 * stick its thickness.
 */
const stick: Shape = (color) =>
  rect(-38, -8, 76, 17, shade(color, -0.14), 7) + rect(-38, -9, 76, 13, color, 6);
/**
 * An open curve: without fill="none" SVG would fill the area between the curve and its ends with
 * black.
 */
const strip: Shape = (color) =>
  `<path d="M-32 10 Q0 -22 32 8" fill="none" stroke="${color}" stroke-width="12" stroke-linecap="round"/>`;
/**
 * About 104 wide, so a fillet covers more of a plate than other pieces at the same scale. The dark
 * outline lies 6 lower as the edge, and the three slanted bars are half transparent grill marks.
 */
const fillet: Shape = (color) =>
  path('M-52 6 Q-46 -36 4 -34 Q54 -30 52 4 Q46 36 -4 34 Q-52 34 -52 6 Z', shade(color, -0.18)) +
  path('M-52 0 Q-46 -40 4 -38 Q54 -34 52 -2 Q46 28 -4 26 Q-52 28 -52 0 Z', color) +
  [-24, 0, 24]
    .map((x) =>
      path(`M${x - 6} 20 L${x + 10} -30 L${x + 15} -30 L${x - 1} 20 Z`, shade(color, -0.24), 0.6),
    )
    .join('');
/**
 * Both circles have their top at -27, so the dark one shows only round the lower side, 4 deep at
 * the bottom.
 */
const ball: Shape = (color) =>
  circle(0, 2, 29, shade(color, -0.2)) +
  circle(0, 0, 27, color) +
  circle(-8, -9, 9, shade(color, 0.3), 0.7);
/**
 * The cap is painted over the top of the stem, which hides where they join.
 */
const cap: Shape = (color) =>
  path('M-8 0 H8 L11 24 Q0 30 -11 24 Z', shade(color, 0.4)) +
  path('M-30 4 Q-28 -28 0 -28 Q28 -28 30 4 Q0 12 -30 4 Z', color);
/**
 * The three circles come after the stalk and hide its upper end.
 */
const floret: Shape = (color) =>
  path('M-8 0 H8 L6 28 H-6 Z', shade(color, 0.5)) +
  circle(-16, -4, 16, color) +
  circle(16, -4, 16, color) +
  circle(0, -16, 18, shade(color, 0.14));
/**
 * The light marks need no fill="none": each is a single straight line and encloses nothing.
 */
const curl: Shape = (color) =>
  `<path d="M-18 16 Q-30 -20 4 -22 Q30 -20 20 10" fill="none" stroke="${color}" stroke-width="17" stroke-linecap="round"/><path d="M-16 6 L-8 2 M-8 -14 L-3 -7 M10 -18 L8 -9" stroke="${shade(color, 0.5)}" stroke-width="4" stroke-linecap="round"/>`;
/**
 * Only the outside takes the given colour; the inside and the flesh are fixed.
 */
const shell: Shape = (color) =>
  path('M0 -40 Q34 -12 22 24 Q0 44 -22 24 Q-34 -12 0 -40 Z', color) +
  path('M0 -24 Q20 -4 14 18 Q0 30 -14 18 Q-20 -4 0 -24 Z', '#C9D0DC') +
  ellipse(0, 8, 11, 15, '#F2994A');
/**
 * The given colour is that of the yolk, so colorOf gives the yolk's colour for an egg too.
 */
const egg: Shape = (color) =>
  path('M-38 4 Q-40 -30 -4 -32 Q36 -34 38 0 Q38 32 0 32 Q-34 34 -38 4 Z', '#FFFFFF') +
  circle(0, 0, 16, color) +
  circle(-5, -5, 5, shade(color, 0.5));
/**
 * The bar runs from -13 to 13 and from -3 to 3, so each shred turns round its own middle.
 */
const shreds: Shape = (color) =>
  [
    [-14, -10, 20],
    [10, -14, -40],
    [-4, 4, 70],
    [16, 8, 10],
    [-16, 14, -20],
  ]
    .map(
      ([x, y, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})">${rect(-13, -3, 26, 6, color, 3)}</g>`,
    )
    .join('');
/**
 * The outer curve reaches down to 12 and the inner one to 6, which leaves a rind 6 thick at the
 * deepest point.
 */
const wedge: Shape = (color) =>
  path('M-34 -10 Q0 34 34 -10 Z', color) + path('M-26 -10 Q0 22 26 -10 Z', shade(color, 0.4));

/** How each ingredient looks once it is cut or cooked. What dissolves in the dish only lends its colour. */
const LOOKS: Partial<Record<IngredientName, [Shape | null, color: string]>> = {
  apple: [wedge, '#E9C46A'],
  aubergine: [disc, '#7A4E8C'],
  avocado: [wedge, '#8DBB4E'],
  bacon: [cube, '#D9644F'],
  banana: [disc, '#F6D878'],
  basil: [leaf, '#3E8E41'],
  beef: [cube, '#7A4630'],
  beer: [null, '#A8622E'],
  blueberries: [peas, '#4A5FA5'],
  bread: [cube, '#D9A257'],
  broccoli: [floret, '#4B9A45'],
  brownShrimps: [curl, '#D98A6C'],
  butter: [null, '#F8D66D'],
  carrot: [disc, '#F28C38'],
  cauliflower: [floret, '#F2E8CF'],
  celery: [stick, '#B5D67A'],
  chicken: [fillet, '#E0A458'],
  chickenLegs: [fillet, '#C97B36'],
  chickpeas: [peas, '#E3BE78'],
  chicory: [leaf, '#E6E6A8'],
  chives: [sprig, '#5DA84F'],
  coconutMilk: [null, '#FBF3E2'],
  cod: [fillet, '#F4ECDD'],
  coffee: [null, '#6B4430'],
  coriander: [sprig, '#4DA04A'],
  corn: [peas, '#F8CB46'],
  courgette: [slice, '#6FA347'],
  couscous: [crumbs, '#EBCB85'],
  cream: [null, '#FFF8EA'],
  cucumber: [slice, '#69A84F'],
  curry: [null, '#E2A11F'],
  darkChocolate: [cube, '#5A3726'],
  egg: [egg, '#F9B233'],
  emmental: [shreds, '#F6CF65'],
  falafel: [ball, '#9A6A34'],
  feta: [cube, '#FFFDF6'],
  goatCheese: [disc, '#FBF6EA'],
  grapes: [peas, '#A9C95A'],
  greenBeans: [stick, '#5E9E48'],
  ham: [strip, '#F0A6A0'],
  honey: [null, '#E8A33A'],
  hummus: [null, '#E6CB98'],
  iceCream: [ball, '#FFF1D0'],
  kidneyBeans: [peas, '#9C3B34'],
  kiwi: [slice, '#7FB04A'],
  lambsLettuce: [leaf, '#5C9A47'],
  leek: [ring, '#9CC56B'],
  lemon: [slice, '#F4D03F'],
  lentils: [crumbs, '#E5893E'],
  lime: [slice, '#93C24E'],
  mango: [cube, '#F6A93B'],
  mascarpone: [ball, '#FFFBF0'],
  matureCheese: [cube, '#F0B93E'],
  mayonnaise: [null, '#FBEFC2'],
  milk: [null, '#FFF6E0'],
  mince: [ball, '#8A5234'],
  mint: [leaf, '#4FA96A'],
  mozzarella: [disc, '#FFFDF6'],
  mushrooms: [cap, '#B98A5E'],
  mussels: [shell, '#34405A'],
  noodles: [strip, '#F7E9C4'],
  nuts: [crumbs, '#B27A45'],
  oats: [crumbs, '#DDBE8A'],
  olives: [ring, '#55683A'],
  onion: [ring, '#D3A562'],
  orange: [slice, '#F59A3C'],
  parmesan: [shreds, '#F5DFA0'],
  parsley: [sprig, '#3F9447'],
  peach: [wedge, '#F59B62'],
  peanutButter: [null, '#C98A4B'],
  pear: [wedge, '#DCD27A'],
  peas: [peas, '#77B34C'],
  pepper: [strip, '#E24B3B'],
  pesto: [null, '#6E9A3C'],
  pineapple: [cube, '#F7D154'],
  pork: [fillet, '#D99A7B'],
  potato: [stick, '#F3CE6E'],
  pumpkinSoup: [null, '#EE8E35'],
  quinoa: [crumbs, '#E9D8AE'],
  redFruit: [peas, '#B8324F'],
  rice: [crumbs, '#FFFDF6'],
  ricotta: [disc, '#FFFDF6'],
  risotto: [crumbs, '#FBEFCF'],
  saffron: [null, '#F7CE5B'],
  salad: [leaf, '#86BC4F'],
  salmon: [fillet, '#F58F6C'],
  sausages: [stick, '#A65A35'],
  shrimps: [curl, '#F58A6E'],
  smokedSalmon: [strip, '#F47F5C'],
  speculoos: [cube, '#B87840'],
  spinach: [leaf, '#3F8A45'],
  sprouts: [ball, '#8DB94F'],
  squash: [cube, '#F0973A'],
  steak: [fillet, '#8C4A38'],
  strawberries: [wedge, '#E5383B'],
  sugarSnaps: [leaf, '#7FBF56'],
  sweetPotato: [cube, '#EE8240'],
  tinnedTomatoes: [null, '#DC4A32'],
  tofu: [cube, '#EBCF9A'],
  tomato: [slice, '#E5483B'],
  tomatoPuree: [null, '#CF3F2C'],
  tuna: [cube, '#D9A78C'],
  turkey: [fillet, '#E8B878'],
  whippingCream: [ball, '#FFFFFF'],
  whiteWine: [null, '#EBD9A4'],
  yoghurt: [null, '#FFFFFF'],
};

/**
 * Undefined for an ingredient without an entry, so callers need a colour to fall back on.
 */
export const colorOf = (ingredient: IngredientName) => LOOKS[ingredient]?.[1];

/** A piece of the ingredient, or null for what can't be seen in a dish. */
export function drawBite(ingredient: IngredientName): string | null {
  // An ingredient without an entry leaves both undefined, one that dissolves has null as its
  // shape; both end as null below.
  const [shape, color] = LOOKS[ingredient] ?? [];
  return shape && color ? shape(color) : null;
}
