/** The seven illustrations that the app draws as vectors. They share the stage of the free-standing pictures. */
import { circle, place, rect, shape, stroke } from '../draw.ts';
import {
  CORAL,
  CREAM,
  GREEN,
  INK,
  LIME,
  LINE,
  PAPER,
  PETRAVA,
  PLUM,
  SLATE,
  SUN,
  WHITE,
  YELTO,
} from '../palette.ts';
import { CAST, person } from '../people.ts';
import {
  badge,
  bolt,
  car,
  charger,
  check,
  confetti,
  doneBadge,
  envelope,
  failedBadge,
  nozzle,
  phone,
  pump,
  textLines,
  warningBadge,
  yeltoMark,
} from '../props.ts';
import { GROUND, HEIGHT, stage, WIDTH } from './illustrations.ts';

/**
 * One entry becomes one component file in tools/pictures/vectors.ts. There the name serves as both
 * the file's name and the function's name, so it must be a valid identifier and differ from the
 * others, or two drawings would land in the same file. Width and height fill the viewBox, and draw
 * answers the SVG text that goes inside it.
 */
export type Vector = { name: string; width: number; height: number; draw: () => string };

/**
 * Gives a scene the measures that belong to the shared stage and GROUND. The drawing is handed on
 * as a function, so loading this module draws nothing.
 */
const vector = (name: string, draw: () => string): Vector => ({
  name,
  width: WIDTH,
  height: HEIGHT,
  draw,
});

/** A charging plug, pointing left, its tip at the origin. */
const plugLeft = (color = INK) =>
  rect(0, -8, 11, 5, SLATE, 2) +
  rect(0, 4, 11, 5, SLATE, 2) +
  shape('M10 -15V15H28Q42 15 42 0Q42 -15 28 -15Z', color) +
  rect(18, -15, 5, 30, LIME);

/**
 * A dot at the origin with three arcs above it, so it is placed by its dot and not by its middle.
 * With size 46 the radii are 17.48, 32.2 and 46.92: the outermost reaches slightly beyond the
 * size.
 */
const wifi = (size: number, color: string) =>
  [0.38, 0.7, 1.02]
    .map((share) => {
      const r = size * share;
      // An arc ends at 45 degrees to either side of the vertical, where sine and cosine are equal,
      // so one number serves for x and y. A radius of 32.2 gives about 22.77.
      const side = r * Math.SQRT1_2;
      // The last flag, 1, leads the arc over the top, around the dot; with 0 it would sag towards
      // it.
      return stroke(`M${-side} ${-side}A${r} ${r} 0 0 1 ${side} ${-side}`, color, size * 0.15);
    })
    .join('') + circle(0, 0, size * 0.11, color);

/**
 * Within a scene, what comes later is painted over what came before. Cables are paths in the
 * stage's own coordinates and don't follow what they join. In ChargingReadyToStart the cable
 * starts at x 226, where the charger stands, and ends at 186 150, near the plug at 178 150:
 * whoever moves one of them must change the path too. What is nested in a phone, an envelope or a
 * badge counts from that prop's own origin instead, and moves, turns and shrinks with it.
 */
export const vectors: Vector[] = [
  vector('ChargingReadyToStart', () =>
    stage(
      place(charger(PETRAVA), 226, GROUND + 4, 0.86),
      stroke('M226 146C196 146 206 206 190 192C176 178 198 160 186 150', INK, 6),
      place(car(YELTO.main), 96, GROUND + 10, 0.62),
      place(plugLeft(), 178, 150, 0.66, { turn: -24 }),
      stroke('M152 126l-5 -12M166 122l2 -12M140 136l-11 -5', SUN, 5),
      place(badge(44, LIME, bolt(28, INK)), 120, 88),
    ),
  ),
  vector('ChargingSomethingWentWrong', () =>
    stage(
      place(charger(PETRAVA, CORAL), 186, GROUND + 4, 0.96),
      place(
        person(CAST.tom, {
          left: [-30, -316],
          right: [44, -150],
          gaze: 0.6,
          tilt: 4,
          happy: false,
        }),
        92,
        GROUND + 8,
        0.56,
      ),
      stroke('M186 140C230 140 214 206 246 196', INK, 6),
      place(plugLeft(), 246, 197, 0.7, { turn: 168 }),
      place(failedBadge(44), 226, 50),
    ),
  ),
  vector('ChargingStopFailed', () =>
    stage(
      place(charger(PETRAVA), 226, GROUND + 4, 0.86),
      stroke('M226 146C188 150 206 208 172 184', INK, 6),
      place(car(CORAL), 98, GROUND + 10, 0.62),
      place(plugLeft(), 160, 176, 0.6, { turn: 10 }),
      place(badge(58, CORAL, rect(-11, -11, 22, 22, WHITE, 4)), 122, 84),
      place(warningBadge(28), 148, 62),
    ),
  ),
  vector('FuellingReadyToStart', () =>
    stage(
      place(pump(PETRAVA, '', true) + place(check(48, GREEN), 0, -116), 62, GROUND + 4, 0.84),
      place(car(YELTO.main), 216, GROUND + 10, 0.62),
      stroke('M102 150C126 156 108 218 118 219C127 220 132 214 131 204', INK, 5),
      circle(158, 181, 6, INK),
      place(nozzle, 160, 181, 0.8, { mirror: true }),
      place(
        badge(
          44,
          LIME,
          shape('M0 -14C7 -5 10 0 10 4.500a10 10 0 0 1 -20 0C-10 0 -7 -5 0 -14Z', INK),
        ),
        190,
        88,
      ),
    ),
  ),
  vector('NoInternet', () =>
    stage(
      place(
        person(CAST.noor, { left: [-44, -150], right: [76, -222], gaze: 0.6, happy: false }),
        98,
        GROUND + 8,
        0.56,
      ),
      place(
        phone(
          rect(0, 0, 108, 228, PAPER, 15) +
            circle(54, 92, 42, WHITE) +
            place(wifi(46, YELTO.main), 54, 111) +
            place(failedBadge(34), 82, 122) +
            textLines(24, 154, [60], LINE, 14, 8) +
            textLines(34, 172, [40], LINE, 14, 8),
        ),
        198,
        126,
        0.78,
        { turn: 5 },
      ),
    ),
  ),
  vector('RestrictionNotVerified', () =>
    stage(
      place(
        envelope(
          rect(-58, -66, 116, 110, WHITE, 8) +
            place(yeltoMark(32), 0, -34) +
            textLines(-32, -8, [64, 44], LINE, 13, 6),
          SUN,
        ),
        146,
        142,
        1.02,
        { turn: -4 },
      ),
      circle(218, 186, 30, WHITE),
      circle(218, 186, 26, PLUM),
      stroke('M218 170V187L229 193', WHITE, 6),
      circle(72, 70, 6, CORAL),
      circle(236, 96, 5, YELTO.main),
    ),
  ),
  vector('SuccessLoggedIn', () =>
    stage(
      place(confetti(100, [SUN, CORAL, LIME, PLUM, YELTO.main], 9, 17), 152, 108),
      place(
        person(CAST.grace, { left: [-80, -318], right: [76, -236], gaze: 0.5 }),
        112,
        GROUND + 8,
        0.56,
      ),
      place(
        phone(
          rect(0, 0, 108, 228, CREAM, 15) +
            circle(54, 82, 34, YELTO.pale) +
            circle(54, 73, 13, YELTO.main) +
            shape('M30 101q24 -24 48 0q-24 20 -48 0Z', YELTO.main) +
            rect(14, 142, 80, 24, YELTO.main, 12) +
            place(check(18, WHITE), 54, 154),
        ),
        204,
        126,
        0.74,
        { turn: 6 },
      ),
      place(doneBadge(42), 240, 62),
    ),
  ),
];
