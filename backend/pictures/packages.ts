/*
 * Draws a product as an SVG of 400 by 400: a white ground, a soft shadow, and a package in one
 * colour with the product's drawing on it. The maker or else the department gives the colour, and
 * the kind of pack selects a function from PACKS that stacks its shapes from back to front. Those
 * functions use absolute coordinates within the 400 by 400, with the foot of the package near the
 * shadow at 366.
 */
import type { Pack } from '../world/assortment.ts';
import type { Product } from '../world/products.ts';
import { circle, ellipse, path, rect, shade, svg, thing } from './drawing.ts';

/** Colour of each maker's packages; the leading brands take the colour of their department. */
const HOUSE: Record<string, string> = { h: '#F5782D', s: '#4C8BD9', b: '#5E9B4B' };

/**
 * The keys have to match the department's type exactly; one that isn't listed falls through to
 * grey.
 */
const DEPARTMENT: Record<string, string> = {
  VegetablesAndFruit: '#7DB14B',
  BreadBreakfast: '#C98B4B',
  Dairy: '#5BA4D9',
  HarvelButchery: '#C7504A',
  PreparationsCharcuterieFishVeggie: '#2F8F95',
  Frozen: '#5A86D6',
  DryFood: '#D9A52E',
  Canned: '#C85A3C',
  ChipsSnacks: '#E0703A',
  CookiesChocolateCandy: '#8A5A44',
  Drinks: '#3E9FB5',
  Wine: '#7E3550',
  Baby: '#E59AB0',
  BodyCarePerfumery: '#9B7BC4',
  Housekeeping: '#3C9C86',
  Pets: '#B07D4F',
};

/** A package with its content as the motif, 400 by 400 on white, as web shops show products. */
export function drawProduct({ maker, department, shelf, drawing, pieceWeight }: Product): string {
  // The maker goes first: 'h' is orange in whatever department, while a maker that HOUSE doesn't
  // list takes the department's colour.
  const color = HOUSE[maker] ?? DEPARTMENT[department.type] ?? '#888888';
  // A product with a piece weight is shown loose, whatever its shelf says; a weight of 0 or none
  // leaves the choice to the shelf.
  const pack = pieceWeight || shelf.pack === 'loose' ? 'loose' : shelf.pack;
  return svg(
    400,
    400,
    rect(0, 0, 400, 400, '#FFFFFF'),
    ellipse(200, 366, 110, 9, '#2E3B56', 0.08),
    PACKS[pack](color, drawing),
  );
}

/**
 * The white disc keeps the drawing readable on any colour. Size 116 gives a radius of about 79,
 * against 58 for half the drawing.
 */
const label = (x: number, y: number, size: number, drawing: string) =>
  circle(x, y, size * 0.68, '#FFFFFF') + thing(drawing, x, y, size);

/** The strip that marks a maker. */
const stripe = (x: number, y: number, width: number, color: string) =>
  rect(x, y, width, 12, shade(color, -0.25), 6);

/**
 * The Record type makes the compiler ask for a function for each kind of pack.
 */
const PACKS: Record<Pack, (color: string, drawing: string) => string> = {
  // No package, so the colour goes unused. The third piece is painted last and lies in front of
  // the other two.
  loose: (_, drawing) =>
    thing(drawing, 142, 232, 190, -8) +
    thing(drawing, 262, 236, 190, 10) +
    thing(drawing, 200, 170, 200),
  bag: (color, drawing) =>
    path('M104 74 H296 L288 96 Q310 220 298 344 Q200 364 102 344 Q90 220 112 96 Z', color) +
    path('M104 74 H296 L288 96 H112 Z', shade(color, -0.18)) +
    path('M112 96 Q94 220 104 344 L128 349 Q112 220 132 96 Z', shade(color, 0.25)) +
    label(200, 216, 116, drawing) +
    stripe(150, 316, 100, color),
  // Side and top are drawn in a darker and a lighter shade for depth. The label sits at 190, the
  // middle of the front, not of the picture.
  box: (color, drawing) =>
    path('M288 96 L322 118 V342 L288 360 Z', shade(color, -0.28)) +
    path('M92 96 L126 72 H322 V118 L288 96 Z', shade(color, 0.3)) +
    rect(92, 96, 196, 264, color, 4) +
    label(190, 214, 116, drawing) +
    stripe(140, 320, 100, color),
  bottle: (color, drawing) =>
    rect(174, 40, 52, 34, shade(color, -0.35), 6) +
    path(
      'M180 74 H220 V112 Q262 130 262 176 V340 Q262 362 240 362 H160 Q138 362 138 340 V176 Q138 130 180 112 Z',
      shade(color, 0.25),
    ) +
    rect(138, 192, 124, 120, color) +
    label(200, 252, 72, drawing),
  carton: (color, drawing) =>
    path('M126 128 L160 62 H240 L274 128 Z', shade(color, 0.35)) +
    rect(156, 46, 88, 20, shade(color, -0.2), 4) +
    rect(126, 128, 148, 234, color, 4) +
    path(
      'M126 300 Q200 268 274 300 V358 Q274 362 270 362 H130 Q126 362 126 358 Z',
      shade(color, -0.2),
    ) +
    label(200, 218, 92, drawing),
  // Metal is a fixed grey; only the wrapper between 144 and 320 takes the colour.
  can: (color, drawing) =>
    rect(112, 104, 176, 250, '#C9D0DC', 20) +
    ellipse(200, 108, 88, 16, '#E4E8EF') +
    ellipse(200, 108, 72, 10, '#C9D0DC') +
    rect(112, 144, 176, 176, color) +
    label(200, 232, 108, drawing),
  jar: (color, drawing) =>
    rect(122, 78, 156, 44, shade(color, -0.25), 10) +
    path(
      'M130 122 H270 Q292 134 292 164 V328 Q292 360 260 360 H140 Q108 360 108 328 V164 Q108 134 130 122 Z',
      shade(color, 0.45),
    ) +
    rect(108, 176, 184, 128, color) +
    label(200, 240, 84, drawing),
  // The coloured band comes after the drawing and covers its top edge: the drawing starts at 163,
  // the band ends at 178.
  tray: (color, drawing) =>
    rect(62, 130, 276, 210, shade(color, 0.62), 26) +
    rect(80, 148, 240, 174, shade(color, 0.82), 18) +
    thing(drawing, 200, 236, 146) +
    path('M62 156 Q62 130 88 130 H312 Q338 130 338 156 V178 H62 Z', color),
  tub: (color, drawing) =>
    path('M104 152 H296 L276 344 Q274 360 258 360 H142 Q126 360 124 344 Z', color) +
    rect(92, 122, 216, 36, shade(color, 0.4), 12) +
    label(200, 248, 96, drawing),
  // The band's corners follow the taper of the tube, so changing one path means changing the
  // other.
  tube: (color, drawing) =>
    path('M132 62 H268 L256 316 H144 Z', shade(color, 0.35)) +
    rect(126, 50, 148, 20, shade(color, -0.15), 4) +
    rect(160, 316, 80, 46, shade(color, -0.25), 8) +
    path('M135 130 H265 L259 258 H141 Z', color) +
    label(200, 194, 78, drawing),
  // The glass is a fixed green. The colour only shows on the neck and in the thin line on the
  // label.
  wine: (color, drawing) =>
    rect(182, 30, 36, 58, shade(color, -0.1), 5) +
    path(
      'M184 88 H216 V140 Q252 162 252 202 V348 Q252 364 236 364 H164 Q148 364 148 348 V202 Q148 162 184 140 Z',
      '#33503F',
    ) +
    rect(148, 218, 104, 104, '#FBF6EA') +
    thing(drawing, 200, 262, 62) +
    rect(168, 302, 64, 8, color, 4),
};
