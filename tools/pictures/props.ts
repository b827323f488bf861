/** The things that the people of the pictures use. Each is drawn around its own origin, as the comment says. */
import {
  circle,
  dice,
  ellipse,
  group,
  lettering,
  mix,
  place,
  rect,
  shape,
  stroke,
} from './draw.ts';
import { food } from './food.ts';
import {
  CORAL,
  CREAM,
  GREEN,
  INK,
  KRAFT,
  KRAFT_DARK,
  LEAF,
  LEAF_DARK,
  LEAF_LIGHT,
  LIME,
  LINE,
  PAPER,
  PLUM,
  SLATE,
  SUN,
  WHITE,
  WOOD_DARK,
  YELTO,
  type Brand,
} from './palette.ts';

/** The loyalty mark's outline: a disc that runs out into one soft corner, like a leaf or a word spoken. Centred. */
export const yeltoShape = (size: number, fill: string, opacity?: number) => {
  // The outline is built from the radius, so `size` is the full width and height.
  const r = size / 2;
  // The length of the curve handles that makes three of the corners look like quarter circles. At
  // size 100 it is about 27.6.
  const c = r * 0.5523;
  // How much the fourth corner, at the bottom left, is rounded. At size 100 it is 13, so the
  // corner bends from (-37, 50) to (-50, 37).
  const k = r * 0.26;
  return shape(
    `M0 ${-r}C${c} ${-r} ${r} ${-c} ${r} 0C${r} ${c} ${c} ${r} 0 ${r}H${-r + k}Q${-r} ${r} ${-r} ${r - k}V0C${-r} ${-c} ${-c} ${-r} 0 ${-r}Z`,
    fill,
    opacity,
  );
};

/** The "y" of the mark, centred, as high as `size`. */
export const yeltoLetter = (size: number, fill: string) =>
  stroke(
    `M${-0.24 * size} ${-0.3 * size}L${0.02 * size} ${0.1 * size}M${0.27 * size} ${-0.3 * size}L${-0.12 * size} ${0.36 * size}`,
    fill,
    size * 0.19,
  );

/**
 * The letter is drawn second and at 62 percent of the size, which keeps it inside the outline.
 */
export const yeltoMark = (size: number, fill = YELTO.main, letter = WHITE) =>
  yeltoShape(size, fill) + yeltoLetter(size * 0.62, letter);

/**
 * Centred on the origin. The line's thickness follows `size` unless it is given, so the tick keeps
 * its look at any size.
 */
export const check = (size: number, color: string, width = size * 0.16) =>
  stroke(
    `M${-size * 0.3} ${size * 0.02}L${-size * 0.08} ${size * 0.24}L${size * 0.32} ${-size * 0.22}`,
    color,
    width,
  );

/**
 * Two diagonals of equal length through the origin, with the same rule for the thickness as
 * `check`.
 */
export const cross = (size: number, color: string, width = size * 0.16) =>
  stroke(
    `M${-size * 0.22} ${-size * 0.22}L${size * 0.22} ${size * 0.22}M${size * 0.22} ${-size * 0.22}L${-size * 0.22} ${size * 0.22}`,
    color,
    width,
  );

/** A round sign with its own white rim, so that it stands on any ground. Centred. */
export const badge = (size: number, fill: string, sign: string) =>
  circle(0, 0, size / 2 + size * 0.07, WHITE) + circle(0, 0, size / 2, fill) + sign;

/**
 * The sign gets the badge's full size, because `check` itself leaves room around the tick.
 */
export const doneBadge = (size: number, fill = GREEN) => badge(size, fill, check(size, WHITE));
export const failedBadge = (size: number, fill = CORAL) => badge(size, fill, cross(size, WHITE));
/**
 * The exclamation mark is dark rather than white, as the default ground is a light yellow. Another
 * `fill` needs to be light as well.
 */
export const warningBadge = (size: number, fill = SUN) =>
  badge(
    size,
    fill,
    stroke(`M0 ${-size * 0.24}V${size * 0.04}`, INK, size * 0.13) +
      circle(0, size * 0.25, size * 0.075, INK),
  );

/** A phone, 120 by 240, centred. The screen's own drawing uses 108 by 228 units from its top left corner. */
export const phone = (screen: string, ground: string = WHITE) =>
  rect(-60, -120, 120, 240, INK, 20) +
  rect(-54, -114, 108, 228, ground, 15) +
  group(screen, 'translate(-54 -114)') +
  rect(-16, -108, 32, 7, INK, 3.5);

/** A hand that holds what lies between its two layers. The origin is the middle of the thing held, `width` its width. */
export const gripBehind = (skin: string, sleeve: string, width: number, height: number) =>
  stroke(
    `M${width * 0.32} ${height * 0.42}L${width * 0.9} ${height * 1.25}`,
    sleeve,
    width * 0.62,
  ) +
  stroke(`M${width * 0.26} ${height * 0.2}L${width * 0.58} ${height * 0.72}`, skin, width * 0.56);
/**
 * Four fingers reach round the left edge and get shorter downward; the last stroke is the thumb at
 * the right. For a phone of 120 by 240 the first finger runs from x -67.2 to -52.8 across the edge
 * at -60, and the fingers lie 22.8 apart while each is 19.7 thick, so narrow gaps stay between
 * them.
 */
export const gripFront = (skin: string, width: number, height: number) =>
  [0, 1, 2, 3]
    .map((finger) =>
      stroke(
        `M${-width * 0.56} ${height * (0.02 + finger * 0.095)}h${width * (0.12 - finger * 0.012)}`,
        skin,
        height * 0.082,
      ),
    )
    .join('') +
  stroke(
    `M${width * 0.62} ${height * 0.5}Q${width * 0.64} ${height * 0.1} ${width * 0.42} ${height * 0.02}`,
    skin,
    height * 0.1,
  );

/**
 * The phone lies between the two layers of the hand. The 120 and 240 repeat the size of `phone`
 * and must change with it, or the fingers miss its edge. Without `ground` the default of `phone`
 * applies.
 */
export const phoneInHand = (screen: string, skin: string, sleeve: string, ground?: string) =>
  gripBehind(skin, sleeve, 120, 240) + phone(screen, ground) + gripFront(skin, 120, 240);

/** A square code that nobody can scan. Its top left corner is the origin. */
export function code(size: number, color: string) {
  // A fixed seed and a new sequence per call, so each code shows the same pattern whatever its
  // size or colour.
  const random = dice(7);
  const cells = 11;
  const cell = size / cells;
  // Draws one of the three corner marks; x and y count cells, not units. The three squares of 3,
  // 1.6 and 0.8 cells share one middle, 1.5 cells from the mark's corner.
  const eye = (x: number, y: number) =>
    rect(x * cell, y * cell, cell * 3, cell * 3, color, cell * 0.7) +
    rect((x + 0.7) * cell, (y + 0.7) * cell, cell * 1.6, cell * 1.6, WHITE, cell * 0.4) +
    rect((x + 1.1) * cell, (y + 1.1) * cell, cell * 0.8, cell * 0.8, color, cell * 0.2);
  let dots = '';
  for (let y = 0; y < cells; y += 1)
    for (let x = 0; x < cells; x += 1) {
      // A mark takes three cells, but four are kept free in each direction, so one empty cell
      // separates it from the dots. On the right that means columns 7 to 10, with the mark in 8 to
      // 10.
      const isEye = (x < 4 && y < 4) || (x > 6 && y < 4) || (x < 4 && y > 6);
      // The sequence only advances for cells outside the marks, because the first condition is
      // checked first. Changing the kept area or the number of cells therefore changes the dots
      // after it. About half of the cells are filled.
      if (!isEye && random() > 0.48)
        dots += rect(x * cell, y * cell, cell * 0.92, cell * 0.92, color, cell * 0.25);
    }
  return eye(0, 0) + eye(8, 0) + eye(0, 8) + dots;
}

/** Lines that stand for text. */
export const textLines = (
  x: number,
  y: number,
  widths: number[],
  color: string,
  gap = 10,
  height = 5,
) =>
  widths.map((width, index) => rect(x, y + index * gap, width, height, color, height / 2)).join('');

/** A bank card, 120 by 76, centred. */
export const bankCard = (color: string, accent: string) =>
  rect(-60, -38, 120, 76, color, 9) +
  shape('M-60 16C-20 -6 20 36 60 2V29q0 9 -9 9h-102q-9 0 -9 -9Z', accent, 0.55) +
  rect(-48, -14, 22, 17, SUN, 4) +
  stroke('M-48 -5.500h22M-37 -14v17', '#D9A23A', 1.6) +
  [-46, -30, -14].map((x) => rect(x, 18, 12, 5, WHITE, 2.5, 0.85)).join('') +
  circle(40, -22, 7, WHITE, 0.85) +
  circle(32, -22, 7, WHITE, 0.45);

/** A till receipt, 84 wide, its top middle at the origin. */
export function receipt(height: number, accent: string) {
  // The torn lower edge. Each tooth moves 12 units to the left, so seven cover the paper's 84 and
  // end at x -42, where the outline closes upward. Another width needs another number of teeth.
  const teeth = 'l-6 -6l-6 6'.repeat(7);
  return (
    shape(`M-42 0H42V${height}${teeth}Z`, WHITE) +
    rect(-42, 0, 84, 5, 'rgba(46,59,86,0.1)') +
    place(yeltoShape(20, accent), 0, 22) +
    Array.from(
      { length: Math.max(0, Math.floor((height - 74) / 15)) },
      (_, index) =>
        rect(-31, 42 + index * 15, 26 + ((index * 7) % 14), 5, LINE, 2.5) +
        rect(17, 42 + index * 15, 14, 5, LINE, 2.5),
    ).join('') +
    rect(-31, height - 27, 22, 7, INK, 3.5) +
    rect(9, height - 27, 22, 7, accent, 3.5)
  );
}

/** A shopping bag, 120 wide and 130 high, standing on the origin, with groceries looking out. */
export const groceryBag = (
  filling = ['baguette-bread', 'leafy-green', 'carrot', 'tomato'],
  paper = KRAFT,
  mark = YELTO.main,
) =>
  [
    filling[0] ? food(filling[0], -26, -146, 84, -45) : '',
    filling[1] ? food(filling[1], 24, -142, 66, 10) : '',
    filling[2] ? food(filling[2], 0, -130, 52, -20) : '',
    filling[3] ? food(filling[3], 38, -122, 38) : '',
    filling[4] ? food(filling[4], -40, -122, 40) : '',
  ].join('') +
  shape('M-56 -120L-51 0H51L56 -120Z', paper) +
  shape('M56 -120L51 0H26L34 -120Z', KRAFT === paper ? KRAFT_DARK : mix(paper, INK, 0.12)) +
  place(yeltoMark(40, mark), -10, -56);

/** A shop basket, 180 wide and 92 high, standing on the origin. `filling` shows above the rim. */
export const basketBack = (brand: Brand) =>
  stroke('M-58 -84C-52 -190 52 -190 58 -84', brand.dark, 9) +
  shape('M-88 -92H88L82 -70H-82Z', brand.night);
/**
 * The front wall and the rim, kept apart from the back so that something can be drawn between
 * them. The bars start 1.14 times as far from the middle as they end, which follows the slanting
 * sides.
 */
export const basketFront = (brand: Brand) =>
  shape('M-84 -80L-68 -6Q-66 0 -60 0H60Q66 0 68 -6L84 -80Z', brand.main) +
  [-46, -23, 0, 23, 46].map((x) => stroke(`M${x * 1.14} -60L${x} -16`, brand.deep, 8)).join('') +
  rect(-95, -94, 190, 17, brand.light, 8.5);
/**
 * The order makes things look as if they lie inside: the filling covers the back wall and the
 * handle, and the front wall covers the filling's lower part.
 */
export const basket = (brand: Brand, filling: string) =>
  basketBack(brand) + filling + basketFront(brand);
/**
 * Spreads the things in a flat arch and turns them outward like a fan. Four names land at x -58,
 * -19, 19 and 58, turned by -18, -6, 6 and 18 degrees.
 */
export const produce = (names: string[]) =>
  names
    .map((name, index) => {
      // Runs from -0.5 to 0.5 across the list. One name needs its own case, since 0 / 0 would put
      // NaN into the drawing.
      const spread = names.length === 1 ? 0 : index / (names.length - 1) - 0.5;
      // The cosine lifts the middle by up to 16 units, and each second thing sits 8 higher, so
      // neighbours don't form a straight line. Of four, the first lies at y -97 and the second at
      // -118.
      return food(
        name,
        spread * 116,
        -96 - Math.cos(spread * 3) * 16 - (index % 2) * 8,
        58,
        spread * 36,
      );
    })
    .join('');

/** A shopping trolley, about 200 wide and 190 high, standing on the origin, pushed from the left. */
export const trolley = (brand: Brand, names = ['bread', 'leafy-green', 'tomato', 'carrot']) =>
  place(produce(names), 14, -32, 1.05) +
  shape('M-66 -134H96L78 -58H-50Z', WHITE, 0.5) +
  [-36, -8, 20, 48, 74].map((x) => stroke(`M${x} -132L${x * 0.86 + 1} -60`, WHITE, 4)).join('') +
  stroke('M-62 -108H90M-56 -83H84', WHITE, 4) +
  stroke('M-104 -154H-74L-46 -58H80L98 -134H-68', brand.main, 8) +
  stroke('M-46 -58L-54 -30H82', brand.dark, 7) +
  rect(-120, -162, 34, 14, brand.dark, 7) +
  [-42, 70].map((x) => circle(x, -12, 12, INK) + circle(x, -12, 5, WHITE)).join('');

/** A car seen from the side, 260 wide and 96 high, standing on the origin, driving right. */
export const car = (color: string, driver = '') =>
  ellipse(0, 0, 138, 7, 'rgba(46,59,86,0.14)') +
  shape('M-78 -62C-66 -102 -52 -106 -22 -106H22C50 -106 66 -84 82 -60Z', mix(color, INK, 0.12)) +
  shape('M-66 -62C-58 -92 -48 -96 -24 -96H-6V-62Z', '#D6EEF8') +
  shape('M4 -62V-96H20C42 -96 54 -80 66 -62Z', '#D6EEF8') +
  driver +
  shape(
    'M-122 -20V-44Q-122 -62 -100 -64H80C112 -62 126 -50 128 -30V-20Q128 -12 120 -12H-114Q-122 -12 -122 -20Z',
    color,
  ) +
  shape('M-122 -30H128V-20Q128 -12 120 -12H-114Q-122 -12 -122 -20Z', mix(color, INK, 0.14)) +
  rect(8, -52, 18, 5, WHITE, 2.5, 0.7) +
  shape('M112 -50Q126 -46 127 -36H116Q108 -40 112 -50Z', SUN) +
  rect(-122, -50, 9, 14, CORAL, 3) +
  [-72, 76]
    .map((x) => circle(x, -14, 21, INK) + circle(x, -14, 10, LINE) + circle(x, -14, 4, SLATE))
    .join('');

/** A delivery van, 270 wide and 140 high, standing on the origin, driving right. */
export const van = (brand: Brand) =>
  ellipse(0, 0, 142, 7, 'rgba(46,59,86,0.14)') +
  rect(-132, -138, 172, 122, brand.main, 10) +
  shape('M40 -108H84Q96 -108 102 -96L122 -62Q130 -58 130 -46V-16H40Z', brand.light) +
  shape('M54 -96H82Q90 -96 94 -88L108 -60H54Z', '#D6EEF8') +
  rect(-132, -34, 262, 18, brand.dark, 6) +
  place(food('leafy-green', 0, 0, 64), -70, -88) +
  place(food('tomato', 0, 0, 48), -28, -74) +
  rect(120, -44, 12, 12, SUN, 4) +
  [-80, 82].map((x) => circle(x, -14, 22, INK) + circle(x, -14, 10, LINE)).join('');

/** A fuel nozzle, 44 wide. The origin is the tip of its spout, which points left; the hose begins at (36, 31). */
export const nozzle =
  stroke('M2 1H18', SLATE, 8) +
  stroke('M19 8Q18 22 30 23', SLATE, 3.5) +
  shape(
    'M12 -10H33Q45 -10 45 2V25Q45 32 38 32H34Q27 32 27 25V10H12Q9 10 9 7V-7Q9 -10 12 -10Z',
    LIME,
  );

/** A fuel pump, 100 wide and 190 high, standing on the origin. Its nozzle hangs at the right unless `isOpen`. */
export const pump = (brand: Brand, label = '95', isOpen = false) =>
  rect(-58, -10, 116, 10, SLATE, 4) +
  rect(-48, -190, 96, 184, brand.main, 14) +
  rect(-48, -190, 96, 40, brand.dark, 14) +
  rect(-48, -168, 96, 18, brand.dark) +
  rect(-34, -138, 68, 46, WHITE, 7) +
  (label && lettering(label, 0, -106, 30, brand.main)) +
  rect(-34, -82, 68, 10, brand.light, 5) +
  place(yeltoShape(22, LIME), 0, -170) +
  (isOpen
    ? ''
    : stroke('M82 -96C86 -30 76 -22 64 -22C54 -22 52 -30 46 -38', INK, 6) +
      rect(42, -142, 12, 30, brand.night, 4) +
      place(nozzle, 46, -127));

/** A charging post, 70 wide and 180 high, standing on the origin. */
export const charger = (brand: Brand, light = LIME) =>
  rect(-44, -8, 88, 8, SLATE, 4) +
  rect(-34, -180, 68, 174, WHITE, 18) +
  shape('M10 -180h6q18 0 18 18v156h-24Z', PAPER) +
  rect(-22, -164, 44, 52, brand.main, 9) +
  place(bolt(30, light), 0, -138) +
  rect(-22, -100, 44, 7, light, 3.5) +
  circle(0, -72, 13, INK) +
  circle(-4, -74, 2.5, LINE) +
  circle(4, -74, 2.5, LINE) +
  circle(0, -67, 2.5, LINE);

/**
 * Centred, 1.2 times `size` high: at 30 it reaches from -18 to 18. `charger` stands above this
 * constant and may use it because it reads it only when called; calling `charger` before this line
 * has run would throw.
 */
export const bolt = (size: number, color: string) =>
  shape(
    `M${size * 0.12} ${-size * 0.6}L${-size * 0.36} ${size * 0.1}H${-size * 0.03}L${-size * 0.12} ${size * 0.6}L${size * 0.36} ${-size * 0.12}H${size * 0.03}Z`,
    color,
  );

/** A charging plug, pointing right, its tip at the origin. */
export const plug = (color = INK) =>
  rect(-12, -11, 12, 6, SLATE, 2) +
  rect(-12, 5, 12, 6, SLATE, 2) +
  shape('M-12 -20V20H-36Q-54 20 -54 0Q-54 -20 -36 -20Z', color) +
  rect(-24, -20, 6, 40, LIME);

/**
 * `letter` lies between the back and the front, so only what rises above the front's V-shaped edge
 * can be seen. That edge runs from y -16 at the sides down to about 38 in the middle.
 */
export const envelope = (letter: string, color: string = SUN) =>
  shape('M-80 -18L0 -76L80 -18V62H-80Z', mix(color, INK, 0.18)) +
  group(letter) +
  shape('M-80 -16L-6 34Q0 38 6 34L80 -16V56Q80 64 72 64H-72Q-80 64 -80 56Z', color) +
  stroke('M-74 60L-14 22M74 60L14 22', mix(color, INK, 0.12), 4);

/**
 * The clapper is drawn first and reaches from y 38 to 70, while the bell ends at 50, so just its
 * lower part shows. The shades are mixed from `color`, which must be written #RRGGBB.
 */
export const bell = (color = SUN) =>
  circle(0, 54, 16, mix(color, INK, 0.25)) +
  shape(
    'M0 -66C-36 -66 -48 -36 -48 -6C-48 22 -58 30 -64 42Q-66 50 -58 50H58Q66 50 64 42C58 30 48 22 48 -6C48 -36 36 -66 0 -66Z',
    color,
  ) +
  shape(
    'M0 -66C36 -66 48 -36 48 -6C48 22 58 30 64 42Q66 50 58 50H26C34 20 34 -50 0 -66Z',
    mix(color, '#F58A42', 0.35),
  ) +
  circle(0, -68, 9, mix(color, INK, 0.25));

/**
 * `body` is the width; the height is 82 percent of it, so 90 gives a body from y -10 to 63.8. The
 * shackle is drawn first and its ends vanish behind the body. Its thickness and the keyhole keep
 * their size, so a very small `body` looks crowded.
 */
export const padlock = (color = SUN, body = 90) =>
  stroke(
    `M${-body * 0.28} -6V-34C${-body * 0.28} -76 ${body * 0.28} -76 ${body * 0.28} -34V-6`,
    SLATE,
    13,
  ) +
  rect(-body / 2, -10, body, body * 0.82, color, 16) +
  circle(0, body * 0.24, 11, INK) +
  rect(-4.5, body * 0.24, 9, 24, INK, 4.5);

/**
 * `light` shows as a rim because the inner shape is smaller. The last shape repeats the right half
 * of the inner one in a darker tone, so a change to that outline must be made in both.
 */
export const shield = (color: string, light: string) =>
  shape(
    'M0 -90C22 -74 46 -68 72 -66V0C72 46 40 74 0 92C-40 74 -72 46 -72 0V-66C-46 -68 -22 -74 0 -90Z',
    light,
  ) +
  shape(
    'M0 -74C20 -60 38 -56 58 -54V0C58 36 34 60 0 76C-34 60 -58 36 -58 0V-54C-38 -56 -20 -60 0 -74Z',
    color,
  ) +
  shape('M0 -74C20 -60 38 -56 58 -54V0C58 36 34 60 0 76Z', mix(color, INK, 0.12));

/** A sheet with ticked lines, 130 by 170, centred. */
export const shoppingList = (
  accent: string,
  ticked = 4,
  rows = ['tomato', 'carrot', 'bread', 'cheese-wedge'],
) =>
  rect(-65, -85, 130, 170, WHITE, 14) +
  rect(-65, -85, 130, 34, accent, 14) +
  rect(-65, -66, 130, 15, accent) +
  rect(-48, -73, 52, 8, WHITE, 4, 0.9) +
  rows
    .map((name, index) => {
      // Rows lie 31 apart: -32, -1, 30 and 61. The sheet ends at 85, so a fifth row, at 92, would
      // fall below it.
      const y = -32 + index * 31;
      // Ticks are counted from the top: 2 ticks the first two rows, and 0 leaves each circle open.
      const isTicked = index < ticked;
      return (
        (isTicked
          ? circle(-44, y, 9.5, accent) + place(check(15, WHITE), -44, y)
          : `<circle cx="-44" cy="${y}" r="8.5" fill="none" stroke="${LINE}" stroke-width="3"/>`) +
        food(name, -17, y, 24) +
        rect(4, y - 3.5, [44, 34, 40, 30][index % 4]!, 7, LINE, 3.5)
      );
    })
    .join('');

/** A map pin, its tip at the origin. */
export const pin = (size: number, color: string, dot = WHITE) =>
  shape(
    `M0 0C${-size * 0.12} ${-size * 0.26} ${-size * 0.42} ${-size * 0.4} ${-size * 0.42} ${-size * 0.7}A${size * 0.42} ${size * 0.42} 0 0 1 ${size * 0.42} ${-size * 0.7}C${size * 0.42} ${-size * 0.4} ${size * 0.12} ${-size * 0.26} 0 0Z`,
    color,
  ) + circle(0, -size * 0.7, size * 0.17, dot);

/** A plant in a pot, about 100 high at scale 1, standing on the origin. */
export const plant = (pot = CORAL) =>
  stroke('M0 -40C-2 -70 -4 -90 -2 -112', LEAF_DARK, 5) +
  [
    [-2, -60, -1, LEAF],
    [0, -72, 1, LEAF_DARK],
    [-3, -92, -1, LEAF_LIGHT],
    [-2, -102, 1, LEAF],
  ]
    .map(([x, y, side, color]) =>
      place(
        shape('M0 0C8 -26 34 -34 50 -28C46 -8 22 6 0 0Z', color as string),
        x as number,
        y as number,
        1,
        { mirror: side === -1 },
      ),
    )
    .join('') +
  shape('M-26 -42H26L20 0H-20Z', pot) +
  rect(-30, -48, 60, 12, mix(pot, INK, 0.12), 4);

/**
 * Stands on the origin, with all parts as shares of `height`. At 200 the crown spans from y -200
 * to -64 and is 108 wide, and the trunk is 84 high. The darker right half uses the crown's own
 * radii, so both must change together.
 */
export const tree = (height: number, leaf = LEAF) =>
  ellipse(0, -height * 0.66, height * 0.27, height * 0.34, leaf) +
  shape(
    `M0 ${-height}A${height * 0.27} ${height * 0.34} 0 0 1 0 ${-height * 0.32}Z`,
    mix(leaf, INK, 0.12),
  ) +
  stroke(
    `M0 ${-height * 0.56}V${-height * 0.4}L${height * 0.1} ${-height * 0.54}M0 ${-height * 0.36}L${-height * 0.08} ${-height * 0.47}`,
    WOOD_DARK,
    height * 0.035,
  ) +
  rect(-height * 0.03, -height * 0.42, height * 0.06, height * 0.42, WOOD_DARK, height * 0.015);

/**
 * The flat base lies on y 0 and the bulges rise above it. At size 100 the base runs from x -50 to
 * 44, so the cloud isn't exactly centred.
 */
export const cloud = (size: number, color = WHITE, opacity = 0.9) =>
  shape(
    `M${-size * 0.5} 0A${size * 0.16} ${size * 0.16} 0 0 1 ${-size * 0.36} ${-size * 0.24}A${size * 0.25} ${size * 0.25} 0 0 1 ${size * 0.1} ${-size * 0.32}A${size * 0.2} ${size * 0.2} 0 0 1 ${size * 0.42} ${-size * 0.16}A${size * 0.09} ${size * 0.09} 0 0 1 ${size * 0.44} 0Z`,
    color,
    opacity,
  );

/**
 * Stands on the origin: the walls are 160 wide and the roof's top is 184 high, with 18 units of
 * overhang on each side. The chimney comes before the roof, which hides its foot.
 */
export const house = (wall = CREAM, roof = CORAL) =>
  rect(-80, -110, 160, 110, wall) +
  rect(34, -178, 22, 50, mix(roof, INK, 0.2)) +
  shape('M-98 -104L0 -184L98 -104Z', roof) +
  rect(-20, -66, 40, 66, mix(roof, INK, 0.25), 5) +
  circle(11, -32, 3.5, SUN) +
  [-56, 56]
    .map(
      (x) =>
        rect(x - 17, -86, 34, 34, '#CDEAF5', 4) + stroke(`M${x} -86v34M${x - 17} -69h34`, WHITE, 4),
    )
    .join('');

/** Shelves with packets, bottles and tins: the store's interior. Top left corner at the origin. */
export function shelves(
  width: number,
  rows: number,
  rowHeight: number,
  board: string,
  seed = 3,
  colors = [CORAL, SUN, LEAF, YELTO.light, PLUM, CREAM, '#F6A5A0', '#4C88BE'],
) {
  // The layout depends on the order in which numbers are drawn. One more or one fewer call to
  // `random` changes everything that follows it, in the later rows too.
  const random = dice(seed);
  let drawn = '';
  for (let row = 0; row < rows; row += 1) {
    // The top of this row's board, on which the things stand. With rows of 60 the first board
    // covers 52 to 60.
    const floor = (row + 1) * rowHeight - 8;
    let x = 8;
    // No new group starts within the last 30 units of a row.
    while (x < width - 30) {
      // `random` stays below 1, so the index fits the list; an empty `colors` would give no colour
      // at all.
      const color = colors[Math.floor(random() * colors.length)]!;
      // Below 0.4 the group is packets, below 0.72 bottles, otherwise tins. It is drawn once per
      // group, as are the colour and the size, so neighbours in a group look alike.
      const kind = random();
      const count = 2 + Math.floor(random() * 2);
      // Between 42 and 66 percent of the row. A bottle reaches 1.12 times that, at most about 74
      // percent, and so stays below the board above.
      const size = rowHeight * (0.42 + random() * 0.24);
      const itemWidth = kind < 0.4 ? size * 0.62 : size * 0.42;
      // Two or three things per group, but fewer when the next would come too close to the right
      // end. A group can even stay empty there.
      for (let index = 0; index < count && x + itemWidth < width - 6; index += 1) {
        if (kind < 0.4)
          drawn +=
            rect(x, floor - size, itemWidth, size, color, 3) +
            rect(
              x + itemWidth * 0.2,
              floor - size * 0.7,
              itemWidth * 0.6,
              size * 0.28,
              WHITE,
              3,
              0.75,
            );
        else if (kind < 0.72)
          drawn +=
            rect(
              x + itemWidth * 0.3,
              floor - size * 1.12,
              itemWidth * 0.4,
              size * 0.4,
              mix(color, INK, 0.25),
              2,
            ) +
            rect(x, floor - size * 0.84, itemWidth, size * 0.84, color, itemWidth * 0.28) +
            rect(x, floor - size * 0.55, itemWidth, size * 0.28, WHITE, 0, 0.75);
        else
          drawn +=
            rect(x, floor - size * 0.66, itemWidth * 1.1, size * 0.66, color, 4) +
            rect(x, floor - size * 0.46, itemWidth * 1.1, size * 0.2, WHITE, 0, 0.7);
        // Tins are drawn 1.1 times as wide as `itemWidth`, so the step uses that width and leaves
        // 4 units between them.
        x += itemWidth * 1.1 + 4;
      }
      // A gap of 10 to 22 units between groups. It also moves `x` on when a group drew nothing,
      // without which the loop would not end.
      x += 10 + random() * 12;
    }
    drawn += rect(0, floor, width, 8, board, 3);
  }
  return drawn;
}

/** A kitchen bowl, 150 wide, standing on the origin. */
export const bowl = (color: string, filling: string) =>
  filling +
  shape('M-78 -62H78C78 -20 46 0 22 0H-22C-46 0 -78 -20 -78 -62Z', color) +
  shape('M78 -62C78 -20 46 0 22 0H0C36 -10 48 -34 50 -62Z', mix(color, INK, 0.12)) +
  rect(-84, -68, 168, 12, mix(color, WHITE, 0.35), 6);

/** Small drops, discs and rings that celebrate. Centred, spread over `radius`. */
export function confetti(radius: number, colors: string[], seed = 5, count = 16) {
  // Another `seed` gives another scatter, while the same one repeats it exactly.
  const random = dice(seed);
  return Array.from({ length: count }, (_, index) => {
    // Even steps round the circle plus up to 0.3 radians of chance. With 16 pieces a step is about
    // 0.39, so no piece passes its neighbour; from 21 pieces on that could happen.
    const angle = (index / count) * Math.PI * 2 + random() * 0.3;
    // At radius 100 the pieces lie between 82 and 112, so they can reach a little beyond `radius`.
    // Leave room for that at a picture's edge.
    const distance = radius * (0.82 + random() * 0.3);
    // The colours are used in turn and start again after the last, so the list may be shorter than
    // `count` but not empty.
    const color = colors[index % colors.length]!;
    const [x, y] = [Math.cos(angle) * distance, Math.sin(angle) * distance];
    // Of three pieces in a row the first is a disc. The second is a bar that points away from the
    // middle, as the added 90 degrees lay its long side along the ray, and the third is a bar that
    // stands askew to it.
    return index % 3 === 0
      ? circle(x, y, 5, color)
      : place(rect(-3.5, -8, 7, 16, color, 3.5), x, y, 1, {
          turn: (angle * 180) / Math.PI + (index % 3 === 1 ? 90 : 20),
        });
  }).join('');
}
