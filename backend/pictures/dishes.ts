/*
 * Draws a recipe as an SVG of 800 by 600: first the table with napkin and cutlery, then the dish
 * on top. drawDish reduces the ingredients to visible pieces and one sauce colour, and the entry
 * of DISHES for the kind of dish arranges these with its crockery. One random generator, seeded
 * from the recipe's id, runs through the table, the crockery and scatter. Each call moves it on,
 * so adding, removing or reordering a call changes what is drawn after it for existing recipes.
 */
import type { IngredientName } from '../world/ingredients.ts';
import type { Dish, Recipe } from '../world/recipes/recipe.ts';
import { colorOf, drawBite } from './bites.ts';
import { circle, ellipse, path, rect, shade, svg, thing } from './drawing.ts';

/** What the picture is made of: the pieces that can be seen, and the colour of whatever they lie in. */
type Content = { bites: string[]; color: string; random: () => number };

/** A recipe as it is served, seen from above. Its ingredients make the picture, so no two are alike. */
export function drawDish({ id, dish, ingredients }: Recipe): string | null {
  // A recipe that doesn't say how it is served gets no picture.
  if (!dish) return null;
  const names = ingredients.map(([name]) => name);
  // The id without its first character is the seed and has to read as a number: from NaN the
  // generator would give nothing but 0.
  const random = randomFrom(Number(id.slice(1)));
  // The generator stays below 1, so the index stays below the length.
  const table = TABLES[Math.floor(random() * TABLES.length)]!;
  // The order of the ingredients is kept, since scatter hands out the pieces in turns. Only the
  // pieces are filtered; sauceOf still gets the full list.
  const bites = names
    .filter((name) => !UNSEEN[dish]?.includes(name))
    .map(drawBite)
    .filter((bite) => bite !== null);
  // Arguments are evaluated from left to right, so the table takes its three random numbers before
  // the dish takes any.
  return svg(
    800,
    600,
    drawTable(table, random),
    DISHES[dish]({ bites, color: sauceOf(names), random }),
  );
}

/** What has gone into the dough or the cream, or is served beside the dish. */
const UNSEEN: Partial<Record<Dish, readonly IngredientName[]>> = {
  board: ['egg'],
  cake: ['egg'],
  glass: ['egg'],
  stack: ['egg'],
  stew: ['egg'],
  tart: ['egg', 'iceCream'],
};

/**
 * Used for the table and again, lightened, for the napkin.
 */
const TABLES = ['#E9C9A1', '#BFD8CF', '#C3CBE0', '#EBC4B8', '#E8DDB2', '#8C9AA6', '#B98B63'];

/** Planks or cloth, a napkin and something to eat with. */
function drawTable(color: string, random: () => number): string {
  // Half of the tables get thin dark lines across, 100 apart, as planks; the others get light
  // vertical bands of 46, one every 130, as cloth.
  const isWood = random() < 0.5;
  const lines = Array.from({ length: 7 }, (_, index) =>
    isWood
      ? rect(0, index * 100, 800, 4, shade(color, -0.12))
      : rect(index * 130, 0, 46, 600, shade(color, 0.12)),
  );
  // Drawn separately from the table, so it can land on the same colour; the lightening by 0.35
  // still sets the napkin apart.
  const napkin = shade(TABLES[Math.floor(random() * TABLES.length)]!, 0.35);
  return (
    rect(0, 0, 800, 600, color) +
    lines.join('') +
    `<g transform="rotate(${Math.round(random() * 16 - 8)} 90 330)">${rect(16, 130, 150, 400, napkin, 8)}${rect(34, 130, 10, 400, shade(napkin, -0.1))}${rect(138, 130, 10, 400, shade(napkin, -0.1))}</g>` +
    thing('fork-and-knife', 92, 330, 190)
  );
}

/** The same numbers for the same recipe, whenever it is drawn. */
function randomFrom(seed: number) {
  // Held by the returned function, so each picture has a sequence of its own and drawing one
  // doesn't disturb another.
  let state = seed;
  return () => {
    // The remainder by 2 to the power 32 keeps the state within 32 bits, where the addition stays
    // exact.
    state = (state + 0x6d2b79f5) % 4_294_967_296;
    // Math.imul keeps the low 32 bits of the product; an ordinary multiplication would round large
    // products and lose them.
    const mixed = Math.imul(state ^ (state >>> 15), state | 1);
    const turned = mixed ^ (mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61));
    // The bit operations give signed numbers. The shift by 0 makes the result unsigned, so the
    // division yields 0 up to, but not including, 1.
    return ((turned ^ (turned >>> 14)) >>> 0) / 4_294_967_296;
  };
}

/** The first of these that a dish holds gives its sauce the colour. */
const SAUCES: readonly IngredientName[] = [
  'mango',
  'speculoos',
  'saffron',
  'whiteWine',
  'tinnedTomatoes',
  'pumpkinSoup',
  'curry',
  'beer',
  'pesto',
  'peanutButter',
  'darkChocolate',
  'coconutMilk',
  'cream',
  'tomatoPuree',
  'yoghurt',
  'milk',
];

/**
 * The order of SAUCES decides, not that of the recipe: with both cream and whiteWine the wine
 * wins. Without any sauce the first ingredient lends its colour, and the fixed yellow serves when
 * that has none or the list is empty.
 */
const sauceOf = (names: readonly IngredientName[]) =>
  colorOf(SAUCES.find((sauce) => names.includes(sauce)) ?? names[0]!) ?? '#E9C46A';

/**
 * Right of the middle of the picture, which leaves the left side to the napkin. Several paths
 * below repeat these numbers, so moving the centre means changing those too.
 */
const CENTRE = [430, 300] as const;

/** Pieces spread evenly over a round place, like the seeds of a sunflower, in turns of each kind. */
function scatter(
  { bites, random }: Content,
  count: number,
  radius: number,
  size = 1,
  [x, y]: readonly [number, number] = CENTRE,
): string {
  // Without pieces the remainder below would be NaN and print 'undefined' in the picture.
  if (bites.length === 0) return '';
  // The pieces are made from the middle outwards and then reversed, so that those in the middle
  // are painted last and lie on top.
  return Array.from({ length: count }, (_, index) => {
    // The root gives each piece an equal share of the area; without it they would crowd in the
    // middle. With 7 pieces and radius 54 the first lies about 13 from the middle and the last
    // about 52.
    const far = radius * Math.sqrt((index + 0.4) / count);
    // In radians: 2.4 is close to the golden angle, which keeps pieces from lining up in spokes.
    // The random part breaks the regularity.
    const angle = index * 2.4 + random() * 0.5;
    const place = `${Math.round(x + far * Math.cos(angle))} ${Math.round(y + far * Math.sin(angle))}`;
    const bite = bites[index % bites.length]!;
    // SVG applies these from right to left: scale and turn round the piece's own middle, then move
    // it into place.
    return `<g transform="translate(${place}) rotate(${Math.round(random() * 360)}) scale(${size})">${ellipse(3, 8, 32, 28, '#2E2118', 0.1)}${bite}</g>`;
  })
    .toReversed()
    .join('');
}

const shadow = (radius: number) =>
  ellipse(CENTRE[0] + 8, CENTRE[1] + 16, radius + 4, radius, '#2E2118', 0.18);

const round = (radius: number, fill: string) => circle(...CENTRE, radius, fill);

/**
 * Holds nothing random, so it is built once when the module loads, as is board.
 */
const plate = shadow(262) + round(262, '#FFFFFF') + round(206, '#F1F2F7') + round(200, '#FBFBFD');

const deepBowl = (color: string) =>
  shadow(250) + round(250, color) + round(228, shade(color, -0.14)) + round(222, shade(color, 0.3));

/**
 * The coordinates are absolute and only fit a dish round CENTRE.
 */
const swirl = (color: string) =>
  `<path d="M330 300 Q340 200 440 210 Q540 224 520 310 Q500 380 420 366 Q366 350 384 300 Q404 262 446 280" fill="none" stroke="${color}" stroke-width="15" stroke-linecap="round" opacity="0.85"/>`;

const CROCKERY = ['#4F7CAC', '#C8553D', '#588157', '#E9B44C', '#5E548E', '#F4F1EA'];
/**
 * Takes a random number with each call, so a dish calls it once; a second call could give another
 * colour.
 */
const crockery = ({ random }: Content) => CROCKERY[Math.floor(random() * CROCKERY.length)]!;

/** A slice of something baked, with what lies on it. */
const toast = (content: Content, x: number, y: number, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${rect(x - 84, y - 62, 168, 136, '#A86B34', 36)}${rect(x - 84, y - 68, 168, 134, '#D9A257', 36)}${rect(x - 70, y - 55, 140, 108, '#F3DDB0', 28)}</g>` +
  scatter(content, 7, 54, 0.72, [x, y]);

const board =
  rect(136, 90, 600, 440, shade('#CF9860', -0.45), 46) +
  rect(130, 76, 600, 440, '#B47B47', 46) +
  rect(130, 76, 600, 428, '#CF9860', 46) +
  circle(694, 290, 16, '#B47B47');

/** Folded over what it holds. */
const flatbread = (content: Content, x: number, y: number, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${path(`M${x - 118} ${y} A118 104 0 0 1 ${x + 118} ${y} Z`, '#E7C88F')}${scatter(content, 9, 46, 0.72, [x - 44, y - 2])}${scatter(content, 9, 46, 0.72, [x + 44, y - 2])}${path(`M${x - 118} ${y + 8} Q${x} ${y + 30} ${x + 118} ${y + 8} A118 100 0 0 1 ${x - 118} ${y + 8} Z`, '#F3DDB0')}${ellipse(x - 40, y + 52, 20, 9, '#D9A257', 0.7)}${ellipse(x + 36, y + 62, 16, 8, '#D9A257', 0.7)}${ellipse(x + 10, y + 40, 12, 6, '#D9A257', 0.7)}</g>`;

/**
 * Ids have to differ within a picture, and two glasses stand side by side: x in the id of the clip
 * path keeps them apart.
 */
const tumbler = (content: Content, x: number) => {
  // Each layer is 68 high but starts 66 below the last, so they overlap by 2 and no seam shows.
  // They are straight; the clip path gives them the tapering sides of the glass.
  const layers = [0, 1, 2, 3].map((index) =>
    rect(
      x - 84,
      232 + index * 66,
      168,
      68,
      index % 2 === 0 ? shade(content.color, 0.12) : '#FFF8EA',
    ),
  );
  return (
    ellipse(x + 6, 508, 92, 16, '#2E2118', 0.18) +
    `<clipPath id="glass-${x}"><path d="M${x - 84} 150 H${x + 84} L${x + 66} 500 H${x - 66} Z"/></clipPath><g clip-path="url(#glass-${x})">${layers.join('')}${rect(x - 84, 150, 168, 84, '#FFFFFF', 0)}${rect(x - 78, 150, 22, 350, '#FFFFFF', 8)}</g>` +
    scatter(content, 5, 52, 0.8, [x, 214])
  );
};

/**
 * The order in each string is the order of painting, from the bottom up. The Record type makes the
 * compiler ask for an entry when a kind of dish is added.
 */
const DISHES: Record<Dish, (content: Content) => string> = {
  bowl: (content) =>
    deepBowl(crockery(content)) +
    round(212, content.color) +
    ellipse(390, 240, 120, 90, shade(content.color, 0.2), 0.5) +
    swirl(shade(content.color, 0.55)) +
    scatter(content, 11, 120, 0.9),
  plate: (content) =>
    plate +
    ellipse(410, 320, 150, 120, shade(content.color, 0.25), 0.8) +
    scatter(content, 16, 150, 1.25),
  // No sauce: the 44 pieces themselves fill the bowl.
  salad: (content) => deepBowl(crockery(content)) + scatter(content, 44, 190, 1.2),
  pasta: (content) => {
    const strands = Array.from({ length: 34 }, (_, index) => {
      // Steps of 37 within 130 give 44, 81, 118, 155, 62 and so on: 34 different radii without a
      // random number. The largest possible, 173, still keeps a strand inside the plate's inner
      // circle of 200.
      const radius = 44 + ((index * 37) % 130);
      const turn = Math.round(content.random() * 360);
      return `<ellipse cx="430" cy="300" rx="${radius + 14}" ry="${radius}" fill="none" stroke="${index % 3 ? '#F6D37A' : '#E9B94F'}" stroke-width="13" transform="rotate(${turn} 430 300)"/>`;
    });
    return (
      plate +
      strands.join('') +
      path(
        'M330 300 Q330 210 430 214 Q540 214 536 304 Q530 392 426 388 Q334 386 330 300 Z',
        content.color,
        0.92,
      ) +
      scatter(content, 13, 120, 0.95)
    );
  },
  // The handle comes first, so the pan covers its near end.
  pan: (content) =>
    rect(640, 268, 190, 62, '#2F3440', 28) +
    shadow(236) +
    round(236, '#2F3440') +
    round(216, '#454C5C') +
    round(204, shade(content.color, 0.15)) +
    scatter(content, 36, 178, 0.95),
  // One bar of 568 behind a pot 472 wide: the 48 that stick out on either side are the handles.
  stew: (content) =>
    rect(146, 262, 568, 76, shade(crockery(content), -0.25), 36) +
    shadow(236) +
    round(236, '#9E3D2E') +
    round(214, '#F4E9DA') +
    round(204, shade(content.color, -0.08)) +
    scatter(content, 24, 165, 1.1),
  // The rice fills the left side, its outer edge an arc with the sauce's radius of 212. The pieces
  // are therefore scattered round 498 instead of the centre.
  curry: (content) =>
    deepBowl(crockery(content)) +
    round(212, shade(content.color, 0.1)) +
    path('M300 134 Q410 190 330 300 Q280 400 330 486 A212 212 0 0 1 300 134 Z', '#FFFDF6') +
    scatter(content, 17, 118, 0.95, [498, 300]),
  // rect has no opacity, so the closing of its single tag is replaced to add one. The crust uses
  // fixed steps instead of random numbers, and two round scatters side by side fill the oblong
  // dish.
  oven: (content) =>
    rect(158, 110, 560, 400, '#2E2118', 44).replace('/>', ' opacity="0.18"/>') +
    rect(120, 250, 620, 90, shade(crockery(content), -0.1), 40) +
    rect(150, 92, 560, 400, '#F4F1EA', 44) +
    rect(176, 118, 508, 348, '#E8B04A', 30) +
    Array.from({ length: 26 }, (_, index) =>
      ellipse(
        206 + ((index * 97) % 450),
        146 + ((index * 61) % 292),
        26,
        16,
        index % 2 ? '#F8D67E' : '#C98432',
        0.8,
      ),
    ).join('') +
    scatter(content, 9, 130, 1, [340, 292]) +
    scatter(content, 9, 130, 1, [530, 292]),
  pizza: (content) =>
    rect(140, 96, 580, 410, '#5A6373', 20) +
    rect(162, 116, 536, 370, '#D9A257', 40) +
    rect(190, 144, 480, 314, shade(content.color, 0.08), 26) +
    scatter(content, 16, 140, 1.1, [310, 300]) +
    scatter(content, 16, 140, 1.1, [550, 300]),
  // The 30 circles stand 12 degrees apart, about 48 from middle to middle. At 56 wide they overlap
  // into a scalloped crust, and the round base then covers their inner halves.
  tart: (content) =>
    shadow(250) +
    Array.from({ length: 30 }, (_, index) =>
      circle(
        430 + 232 * Math.cos((index * Math.PI) / 15),
        300 + 232 * Math.sin((index * Math.PI) / 15),
        28,
        '#C98B45',
      ),
    ).join('') +
    round(226, '#E2AE62') +
    round(208, shade(content.color, 0.2)) +
    scatter(content, 40, 186, 1) +
    path('M430 300 L720 210 L720 390 Z', '#FFFFFF', 0) +
    `<path d="M430 300 L655 232 M430 300 L655 368" stroke="#8A5A2B" stroke-width="5" opacity="0.55"/>`,
  folded: (content) =>
    board +
    [
      [280, 200, -14],
      [512, 236, 10],
      [330, 392, 8],
      [560, 420, -10],
    ]
      .map(([x, y, turn]) => flatbread(content, x!, y!, turn!))
      .join(''),
  // The two burgers stand at different points, which also keeps the ids inside the drawings apart.
  burger: (content) =>
    board +
    thing('hamburger', 310, 262, 290, -4) +
    thing('hamburger', 548, 348, 290, 5) +
    scatter(content, 3, 40, 1, [560, 160]),
  board: (content) =>
    board +
    [
      [256, 196, -8],
      [448, 190, 6],
      [276, 382, 5],
      [468, 386, -7],
    ]
      .map(([x, y, turn]) => toast(content, x!, y!, turn!))
      .join(''),
  // The pieces are scattered over the whole board first; the bowl then covers those in the middle,
  // so the rest lie round it.
  dip: (content) =>
    board +
    scatter(content, 46, 268, 1) +
    circle(438, 312, 150, '#2E2118', 0.18) +
    round(150, '#F4F1EA') +
    round(128, shade(content.color, 0.1)) +
    `<path d="M370 300 Q380 236 440 244 Q500 256 484 312 Q466 352 424 340" fill="none" stroke="${shade(content.color, 0.45)}" stroke-width="13" stroke-linecap="round"/>`,
  glass: (content) => tumbler(content, 330) + tumbler(content, 556),
  cake: (content) =>
    plate +
    [
      [340, 232],
      [500, 226],
      [350, 380],
      [512, 374],
    ]
      .map(
        ([x, y]) =>
          rect(x! - 66, y! - 50, 132, 118, shade(content.color, -0.3), 12) +
          rect(x! - 66, y! - 60, 132, 108, shade(content.color, -0.04), 12) +
          scatter(content, 4, 40, 0.6, [x!, y! - 6]),
      )
      .join(''),
  // The third number is the radius. The pancakes are painted in this order, so the last lies on
  // top, and the pieces are centred near it.
  stack: (content) =>
    plate +
    [
      [392, 330, 150],
      [470, 318, 148],
      [430, 276, 152],
    ]
      .map(
        ([x, y, radius]) =>
          circle(x!, y! + 10, radius!, '#B0702F') +
          circle(x!, y!, radius!, '#D9963F') +
          circle(x!, y!, radius! - 14, '#EDB862'),
      )
      .join('') +
    scatter(content, 10, 92, 0.95, [430, 272]),
};
