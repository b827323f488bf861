/** The loyalty programme's marks, frames and other small signs. */
import { circle, lettering, mix, place, rect, shape, stroke } from '../draw.ts';
import { INK, LEAF, NEUTRAL, SUN, WHITE, YELTO } from '../palette.ts';
import { OWN_SIZE, type Picture } from '../picture.ts';
import { bolt, yeltoLetter, yeltoMark, yeltoShape } from '../props.ts';

/** One colour that stands out on the light and on the dark ground of the switch. */
const SWITCH_COLOR = '#1A86A0';

/**
 * The mark's shape around a loyalty code. The code's white box covers the middle 182 points, so the shape is fuller
 * than elsewhere: no corner of the box may stick out.
 */
const codeFrame = (main: string, soft: string, accent: string) =>
  shape(
    'M125 0H162A88 88 0 0 1 250 88V162A88 88 0 0 1 162 250H26Q0 250 0 224V88A88 88 0 0 1 88 0Z',
    main,
  ) +
  stroke('M17 100V90A73 73 0 0 1 74 19', soft, 7) +
  stroke('M233 150V160A73 73 0 0 1 176 231', soft, 7) +
  circle(186, 17, 9, accent) +
  circle(207, 27, 5, soft) +
  circle(20, 212, 5, soft) +
  circle(38, 231, 9, accent);

/**
 * One corner, drawn for the top left around the origin, serves all four files through turn, in
 * degrees. Its arms reach 21 from the centre and half the line width adds 3, which makes 24,
 * exactly half the 48 wide canvas. A longer arm or a thicker line would be cut off.
 */
const frame = (turn: number) =>
  place(stroke('M-20 21V-6Q-20 -20 -6 -20H21', WHITE, 6), 24, 24, 1, { turn });

/**
 * Coordinates are written out for the width and height beside them, so a new size needs new
 * numbers in draw as well.
 */
export const marks: Picture[] = [
  {
    file: 'image/logo/brandmark.png',
    width: 250,
    height: 250,
    density: OWN_SIZE,
    // The box leaves a band of (250 - 182) / 2 = 34 on each side. Its corner at (34, 34) lies 76.4
    // from the centre (88, 88) of the rounded corner, less than the radius of 88, so it stays
    // covered.
    draw: () => codeFrame(YELTO.main, YELTO.soft, SUN),
  },
  {
    file: 'image/logo/brandmarkGrey.png',
    width: 250,
    height: 250,
    density: OWN_SIZE,
    // Shares the outline with the coloured version, so a change to codeFrame reaches both files.
    draw: () => codeFrame(NEUTRAL.light, NEUTRAL.soft, NEUTRAL.pale),
  },
  {
    file: 'image/logo/yeltoDiscount.png',
    width: 79,
    height: 77,
    density: OWN_SIZE,
    draw: () =>
      place(yeltoShape(70, YELTO.main), 41, 36) +
      circle(62, 16, 12, SUN) +
      place(stroke('M-4 0H4M0 -4V4', INK, 3), 62, 16) +
      lettering('%', 40, 50, 40, WHITE),
  },
  {
    file: 'image/logo/yeltoText.png',
    width: 100,
    height: 35,
    density: OWN_SIZE,
    draw: () => place(yeltoMark(29), 15.5, 17.5) + lettering('yelto', 67, 26, 28, YELTO.main, -0.6),
  },
  {
    file: 'image/logo/48/yelto-simple.png',
    width: 48,
    height: 48,
    density: OWN_SIZE,
    draw: () => place(yeltoMark(46), 24, 24),
  },
  {
    file: 'image/misc/frame-top-left.png',
    width: 48,
    height: 48,
    density: OWN_SIZE,
    draw: () => frame(0),
  },
  {
    file: 'image/misc/frame-top-right.png',
    width: 48,
    height: 48,
    density: OWN_SIZE,
    // A quarter turn takes the arm's end (21, -20) to (20, 21): the arm along the top becomes the
    // one down the right side.
    draw: () => frame(90),
  },
  {
    file: 'image/misc/frame-bottom-right.png',
    width: 48,
    height: 48,
    density: OWN_SIZE,
    draw: () => frame(180),
  },
  {
    file: 'image/misc/frame-bottom-left.png',
    width: 48,
    height: 48,
    density: OWN_SIZE,
    draw: () => frame(270),
  },
  {
    file: 'image/energyStations/fuel.png',
    width: 24,
    height: 24,
    density: [1, 2, 3],
    // The window is a second outline inside the first, and the even-odd rule leaves it open, so
    // the ground shows through. The replace touches only the first '<path' and changes nothing,
    // without an error, if shape() stops returning one.
    draw: () =>
      shape(
        'M4 3.500Q4 2 5.500 2H12.500Q14 2 14 3.500V20H15V22H3V20H4ZM6.500 4.500V9.500H11.500V4.500Z',
        SWITCH_COLOR,
      ).replace('<path', '<path fill-rule="evenodd"') +
      stroke(
        'M14 13h1.500q1.500 0 1.500 1.500v2.500a1.700 1.700 0 0 0 3.400 0V9L17 5.500',
        SWITCH_COLOR,
        1.8,
      ),
  },
  {
    file: 'image/energyStations/Chargingspeed.png',
    width: 24,
    height: 24,
    density: [1, 2, 3],
    // The large-arc flag sends the line the long way over the top, leaving the dial open below.
    // The centre works out at y 11.6, so the line's outer edge peaks near 1.5, still inside the
    // canvas.
    draw: () =>
      stroke('M6.200 18.500A9 9 0 1 1 17.800 18.500', SWITCH_COLOR, 2.2) +
      place(bolt(13, SWITCH_COLOR), 12, 12.5),
  },
  {
    file: 'image/functional/deposit.png',
    width: 72,
    height: 72,
    density: OWN_SIZE,
    // The darker strip comes after the white label and covers its right part, from 29.5 to 36.5,
    // so the shade runs over bottle and label alike. The coin is two equal discs 2 apart, and the
    // lower one shows as a rim.
    draw: () =>
      place(yeltoShape(70, YELTO.pale), 36, 36) +
      rect(22, 11, 9, 7, INK, 2) +
      shape('M22.500 17h8v8c0 5 6 7 6 15v17q0 4 -4 4h-12q-4 0 -4 -4V40c0 -8 6 -10 6 -15Z', LEAF) +
      rect(16.5, 41, 20, 11, WHITE) +
      shape('M31 25c2 5 5.500 7 5.500 15v17q0 4 -4 4h-3V25Z', mix(LEAF, INK, 0.15)) +
      circle(49, 45, 12, '#E9AE3C') +
      circle(49, 43, 12, SUN) +
      stroke('M45 43l3 3l5 -6', INK, 2.8) +
      stroke('M42 22q8 -2 10 6M52 28l4 -4M52 28l-5 -2', YELTO.dark, 3),
  },
  {
    file: 'image/icons/product-placeholder.png',
    width: 160,
    height: 160,
    density: OWN_SIZE,
    // The parts are partly see-through. Where the front lies over the body, 0.75 and 0.55 add up
    // to about 0.89, so the front looks denser than the lid.
    draw: () =>
      shape('M44 60L54 42H106L116 60V116Q116 122 110 122H50Q44 122 44 116Z', NEUTRAL.soft, 0.75) +
      shape('M44 60H116V116Q116 122 110 122H50Q44 122 44 116Z', NEUTRAL.light, 0.55) +
      rect(72, 42, 16, 30, WHITE, 0, 0.7) +
      place(yeltoShape(22, WHITE, 0.85), 80, 97),
  },
  {
    // The total stands on it in the programme's colour, in light and dark alike.
    file: 'image/pieChart/center.png',
    width: 150,
    height: 150,
    density: OWN_SIZE,
    // The white disc touches all four edges, and the tinted one, 7 smaller in radius, leaves it
    // visible as a ring.
    draw: () =>
      circle(75, 75, 75, WHITE) +
      circle(75, 75, 68, YELTO.mist) +
      place(yeltoShape(30, YELTO.soft), 75, 34) +
      place(yeltoLetter(18, WHITE), 75, 34) +
      stroke('M50 112Q75 124 100 112', YELTO.soft, 5),
  },
];
