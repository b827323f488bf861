/** The free-standing illustrations of full-screen messages. They stand on white, on dark and on the brand's colour. */
import { circle, ellipse, group, place, rect, shape, stroke } from '../draw.ts';
import { food } from '../food.ts';
import {
  CORAL,
  CREAM,
  DKM,
  INK,
  LEAF_LIGHT,
  LIME,
  LINE,
  PAPER,
  PETRAVA,
  PLUM,
  SUN,
  WHITE,
  YELTO,
} from '../palette.ts';
import { CAST, person } from '../people.ts';
import { OWN_SIZE, type Picture } from '../picture.ts';
import {
  bankCard,
  bell,
  car,
  check,
  confetti,
  doneBadge,
  envelope,
  failedBadge,
  groceryBag,
  padlock,
  phone,
  pin,
  pump,
  shield,
  textLines,
  warningBadge,
  yeltoMark,
} from '../props.ts';
import { spot } from '../backdrops.ts';

/**
 * Draws 300 by 250 pictures as SVG markup put together by plain string joining: a backdrop goes
 * down first and the layers follow, later ones painted over earlier ones. An entry carries its
 * output path, its size and a draw function, so building the list draws nothing until a caller
 * runs draw. Props and people are drawn around an origin of their own, then moved, scaled and
 * turned into the canvas, whose y grows downwards. The magnifying glass is exported too, and
 * pages.ts puts it on a larger canvas.
 */
export const WIDTH = 300;
export const HEIGHT = 250;
/**
 * The line that figures and pumps are placed by. A larger y is lower, so GROUND + 8 puts a
 * person's feet at 214, a little nearer the viewer. Food on the ground has its y written out, so
 * it does not follow when this number changes.
 */
export const GROUND = 206;

/**
 * Argument order is paint order: the spot comes first so that it stays behind everything. Layers
 * must already be finished strings, which is why rows made with map are joined before they are
 * passed in.
 */
export const stage = (...layers: string[]) => place(spot(236), WIDTH / 2, 126) + layers.join('');
/**
 * Takes a path without its extension, so 'error/not-found' becomes
 * illustrations/error/not-found.png. The drawing is handed on as a function and is not run here.
 */
const illustration = (file: string, draw: () => string): Picture => ({
  file: `illustrations/${file}.png`,
  width: WIDTH,
  height: HEIGHT,
  density: OWN_SIZE,
  draw,
});
/**
 * All measures are fractions of size around the origin, so the mark scales as a whole. At size 58
 * the hook starts its top curve at -24.4, the stem ends at 9.3, and the dot, centred at 22 with
 * radius 4.6, ends at 26.7, well inside the magnifier's inner radius of 43.
 */
const question = (size: number, color: string) =>
  stroke(
    `M${-size * 0.22} ${-size * 0.2}Q${-size * 0.2} ${-size * 0.42} ${size * 0.02} ${-size * 0.42}Q${size * 0.26} ${-size * 0.4} ${size * 0.22} ${-size * 0.16}Q${size * 0.18} 0 0 ${size * 0.04}V${size * 0.16}`,
    color,
    size * 0.13,
  ) + circle(0, size * 0.38, size * 0.08, color);

/** A magnifying glass around what it shows. Centred on the lens, 100 wide. */
export const magnifier = (inside: string) =>
  stroke('M36 36L74 74', INK, 17) +
  circle(0, 0, 52, INK) +
  circle(0, 0, 43, '#E9F7FC') +
  inside +
  shape('M-34 -6A34 34 0 0 1 -8 -33', 'none') +
  stroke('M-31 -8A32 32 0 0 1 -12 -30', WHITE, 6);

/**
 * Many layers rely on matching numbers. In not-found the lens is mirrored to bring its handle to
 * the lower left, and the question mark is mirrored once more so that it still reads the right way
 * round. The person's right point [75, -143] at scale 0.58 lands near (129.5, 131), which is on
 * that handle. The bars in permission/stats share the base 168 (146 + 22, 126 + 42), so a new
 * height needs a new y. The code boxes in enable-mfa step by 22 and end at 96, leaving 12 free on
 * both sides of the 108 wide screen.
 */
export const illustrations: Picture[] = [
  illustration('error/not-found', () =>
    stage(
      place(magnifier(place(question(58, CORAL), 0, 0, 1, { mirror: true })), 186, 74, 0.96, {
        mirror: true,
      }),
      place(
        person(CAST.emma, { left: [-44, -150], right: [75, -143], gaze: 0.8 }),
        86,
        GROUND + 8,
        0.58,
      ),
      food('carrot', 226, 194, 34, 20),
      food('tomato', 190, 206, 26),
    ),
  ),
  illustration('error/something-went-wrong', () =>
    stage(
      place(groceryBag(['', '', '', '']), 256, GROUND - 22, 0.66, { turn: -90 }),
      food('baguette-bread', 178, 196, 56, 40),
      food('tomato', 152, 214, 28),
      food('green-apple', 190, 222, 26),
      place(
        person(CAST.tom, {
          left: [-30, -316],
          right: [44, -150],
          gaze: 0.6,
          tilt: 5,
          happy: false,
        }),
        98,
        GROUND + 8,
        0.58,
      ),
      place(warningBadge(48), 196, 84),
    ),
  ),
  illustration('mobility/onboarding/activation-failed', () =>
    stage(
      place(pump(PETRAVA, '95'), 86, GROUND + 4, 0.8),
      place(
        phone(
          place(failedBadge(58), 54, 82) +
            textLines(24, 132, [60], LINE, 14, 8) +
            textLines(34, 150, [40], LINE, 14, 8) +
            rect(14, 184, 80, 24, CORAL, 12),
          WHITE,
        ),
        212,
        126,
        0.76,
        { turn: 6 },
      ),
    ),
  ),
  illustration('mobility/onboarding/activation-success', () =>
    stage(
      place(pump(PETRAVA, '95'), 78, GROUND, 0.8),
      place(confetti(56, [SUN, CORAL, LIME, YELTO.main], 4, 14), 204, 80),
      place(car(CORAL), 196, GROUND + 14, 0.62),
      place(doneBadge(58), 204, 80),
    ),
  ),
  illustration('permission/location', () =>
    stage(
      shape('M62 116L122 96L178 116L238 96V190L178 210L122 190L62 210Z', WHITE),
      shape('M122 96L178 116V210L122 190Z', PAPER),
      shape(
        'M62 160Q96 138 122 150T178 168T238 140V158Q206 176 178 184T122 168T62 180Z',
        '#BFE3F2',
      ),
      shape(
        'M74 130l30 -10v16l-30 10ZM190 130l34 -11v18l-34 11ZM136 112l28 10v16l-28 -10Z',
        LEAF_LIGHT,
      ),
      stroke('M90 196Q112 176 142 182T200 150', SUN, 5),
      ellipse(152, 152, 17, 6, 'rgba(46,59,86,0.2)'),
      place(pin(108, CORAL), 152, 152),
      place(pin(34, YELTO.main), 208, 146),
      circle(90, 196, 6, INK),
    ),
  ),
  illustration('permission/notifications', () =>
    stage(
      place(
        phone(
          rect(0, 0, 108, 228, YELTO.light, 15) +
            circle(60, 150, 70, WHITE, 0.16) +
            textLines(34, 52, [40], WHITE, 10, 10),
        ),
        150,
        134,
        0.86,
      ),
      rect(88, 106, 138, 38, WHITE, 12),
      place(yeltoMark(24), 108, 125),
      textLines(128, 115, [74, 52], LINE, 13, 6),
      rect(78, 152, 138, 38, WHITE, 12),
      place(food('shopping-bags', 0, 0, 26), 98, 171),
      textLines(118, 161, [60, 80], LINE, 13, 6),
      place(bell(), 222, 78, 0.56, { turn: 14 }),
      circle(244, 50, 12, CORAL),
      stroke('M262 62q11 13 7 28', YELTO.main, 5),
    ),
  ),
  illustration('permission/stats', () =>
    stage(
      place(person(CAST.louis, { right: [62, -236], gaze: 0.8 }), 90, GROUND + 8, 0.56),
      rect(134, 54, 116, 126, WHITE, 14),
      circle(168, 92, 24, YELTO.main),
      shape('M168 92V68A24 24 0 0 1 191 99Z', SUN),
      shape('M168 92L191 99A24 24 0 0 1 176 115Z', CORAL),
      circle(168, 92, 10, WHITE),
      textLines(202, 80, [34, 26, 30], LINE, 12, 6),
      rect(150, 146, 14, 22, YELTO.soft, 3),
      rect(170, 134, 14, 34, YELTO.light, 3),
      rect(190, 140, 14, 28, SUN, 3),
      rect(210, 126, 14, 42, YELTO.main, 3),
    ),
  ),
  illustration('restriction/not-logged-in', () =>
    stage(
      place(
        person(CAST.noor, { right: [78, -222], left: [-76, -300], gaze: 0.5 }),
        98,
        GROUND + 8,
        0.56,
      ),
      place(
        phone(
          rect(0, 0, 108, 228, CREAM, 15) +
            circle(54, 68, 25, YELTO.pale) +
            circle(54, 62, 10, YELTO.main) +
            shape('M35 84q19 -20 38 0q-19 16 -38 0Z', YELTO.main) +
            rect(14, 112, 80, 18, WHITE, 6) +
            rect(14, 138, 80, 18, WHITE, 6) +
            rect(14, 172, 80, 24, YELTO.main, 12),
        ),
        194,
        120,
        0.78,
        { turn: 4 },
      ),
      place(padlock(SUN, 74), 230, 168, 0.74),
    ),
  ),
  illustration('setup/enable-mfa', () =>
    stage(
      place(
        phone(
          rect(0, 0, 108, 228, CREAM, 15) +
            [0, 1, 2, 3]
              .map(
                (index) =>
                  rect(12 + index * 22, 148, 18, 26, WHITE, 5) +
                  circle(21 + index * 22, 161, 4, INK),
              )
              .join('') +
            rect(14, 188, 80, 22, YELTO.main, 11),
        ),
        134,
        124,
        0.86,
        { turn: -5 },
      ),
      place(shield(YELTO.main, WHITE), 184, 92, 0.72),
      place(check(58, WHITE), 184, 92),
      rect(186, 164, 74, 38, YELTO.dark, 13),
      shape('M200 198l-5 15l20 -12Z', YELTO.dark),
      [206, 223, 240].map((x) => circle(x, 183, 6, WHITE)).join(''),
    ),
  ),
  illustration('success/card-linked', () =>
    stage(
      place(confetti(104, [SUN, CORAL, LIME, PLUM], 8, 18), 150, 112),
      place(bankCard(DKM.main, DKM.light), 108, 100, 0.9, { turn: -14 }),
      place(bankCard(YELTO.main, YELTO.soft), 190, 134, 0.9, { turn: -14 }),
      group(
        stroke('M-10 -9h-9a10 10 0 0 0 0 20h9M10 -9h9a10 10 0 0 1 0 20h-9M-11 1h22', INK, 7),
        'translate(149 117) rotate(24)',
      ),
      place(doneBadge(46), 206, 186),
    ),
  ),
  illustration('success/mail-sent', () =>
    stage(
      place(
        envelope(
          rect(-58, -66, 116, 110, WHITE, 8) + textLines(-42, -48, [50, 84, 70, 80], LINE, 14, 6),
          SUN,
        ),
        146,
        140,
        1.04,
        { turn: -4 },
      ),
      place(doneBadge(50), 214, 190),
      stroke('M50 96q-16 -4 -24 6M46 122q-18 -2 -28 10', YELTO.main, 6),
    ),
  ),
];

/**
 * Stands outside the list above, so a caller has to pick it up separately. It is spelled out in
 * full because illustration() would put its path under illustrations/, while this one belongs
 * under image/.
 */
export const unlinked: Picture = {
  file: 'image/permissions/pay-unlink.png',
  width: WIDTH,
  height: HEIGHT,
  density: OWN_SIZE,
  // The link halves are mirror images: the signs of x are swapped, and so is the arc's sweep flag,
  // or the second curve would bend inwards. Before turning, the left half ends at 144 + 2 = 146
  // and the right one begins at 172 - 2 = 170, which leaves the gap of 24 under the three coral
  // strokes. Moving one half means moving those strokes too.
  draw: () =>
    stage(
      place(
        phone(
          rect(0, 0, 108, 228, CREAM, 15) +
            place(yeltoMark(44), 54, 78) +
            textLines(24, 122, [60, 42], LINE, 14, 7),
        ),
        92,
        126,
        0.8,
        { turn: -6 },
      ),
      place(bankCard(PETRAVA.light, YELTO.soft), 222, 146, 0.78, { turn: 8 }),
      // The two halves of a link that has sprung open.
      place(stroke('M2 -10h-13a10 10 0 0 0 0 20h13', INK, 7), 144, 134, 1, { turn: -10 }),
      place(stroke('M-2 -10h13a10 10 0 0 1 0 20h-13', INK, 7), 172, 141, 1, { turn: 14 }),
      stroke('M152 108l-4 -13M164 106l3 -14M176 113l9 -10', CORAL, 6),
    ),
};
