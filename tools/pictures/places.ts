/** Larger scenes that several pictures share, each in a brand's colours. Sizes are in points. */
import { circle, ellipse, group, place, rect, shape, stroke } from './draw.ts';
import { aisle, interior, light, outdoors } from './backdrops.ts';
import { food } from './food.ts';
import { CORAL, CREAM, INK, LEAF_LIGHT, LINE, SUN, WHITE, WOOD, type Brand } from './palette.ts';
import { sign } from './signs.ts';
import { CAST, person, type Look } from './people.ts';
import {
  code,
  groceryBag,
  house,
  phone,
  phoneInHand,
  shelves,
  tree,
  trolley,
  van,
} from './props.ts';

/** A shopper pushes a trolley along the shelves. */
export const shopping = (
  width: number,
  height: number,
  floorY: number,
  brand: Brand,
  look: Look,
  scale = 1,
) =>
  aisle(width, height, floorY, brand) +
  ellipse(width * 0.5, floorY + 56 * scale, width * 0.44, 12 * scale, 'rgba(46,59,86,0.1)') +
  place(
    person(look, {
      left: [62, -172],
      right: [74, -178],
      gaze: 0.7,
      feet: [
        [-32, -8],
        [26, -8],
      ],
    }) + place(trolley(brand), 170, 4),
    width * 0.5 - 112 * scale,
    floorY + 56 * scale,
    scale,
  );

/** A till: the cashier stands behind the counter, the customer before it. */
export const till = (
  width: number,
  height: number,
  floorY: number,
  brand: Brand,
  customer: Look,
  scale = 1,
) => {
  // The line on which the counter and the customer are placed, in front of the cashier. The three
  // are drawn from back to front: the cashier at 22 scaled points below the floor's edge, then the
  // counter at `feet` + 6, which hides the cashier's legs, then the customer at `feet` + 26. With
  // `floorY` 300 and scale 1 that gives 322, 356 and 376. The 6 and 26 don't grow with `scale`, so
  // at a small scale the customer stands relatively further forward.
  const feet = floorY + 50 * scale;
  return (
    aisle(width, height, floorY, brand, 11) +
    place(
      person(
        { ...CAST.grace, hair: 'curly', top: brand.main, apron: brand.dark },
        { left: [-52, -172], right: [50, -172], gaze: -0.7 },
      ),
      width * 0.72,
      floorY + 22 * scale,
      scale,
    ) +
    place(
      rect(-60, -146, 250, 150, CREAM, 10) +
        rect(-60, -60, 250, 64, brand.main, 0) +
        rect(-70, -158, 270, 18, WOOD, 9) +
        food('bread', 62, -176, 42) +
        food('tomato', 100, -170, 28) +
        food('cheese-wedge', 134, -174, 36) +
        rect(-38, -206, 52, 40, INK, 6) +
        rect(-33, -201, 42, 30, '#BFE3F2', 4) +
        rect(-16, -168, 9, 12, INK) +
        place(sign(brand, 42), 64, -28),
      width * 0.56,
      feet + 6,
      scale,
    ) +
    place(
      person(customer, {
        left: [-44, -150],
        right: [66, -222],
        gaze: 0.8,
      }) +
        place(
          phone(place(code(70, INK), 19, 60) + rect(24, 146, 60, 12, brand.light, 6)),
          84,
          -248,
          0.42,
          { turn: 10 },
        ),
      width * 0.27,
      feet + 26,
      scale,
    )
  );
};

/** A hand holds up a phone: the screen tells the story. */
export const closeUp = (
  width: number,
  height: number,
  brand: Brand,
  screen: string,
  {
    skin,
    sleeve,
    behind = '',
    around = '',
    scale = 1.5,
    ground = WHITE as string,
  }: {
    /**
     * Colours the forearm behind the phone and the fingers in front of it, so both parts of the
     * hand match.
     */
    skin: string;
    /**
     * Colours the lower end of the arm, which runs down to the right from behind the phone.
     */
    sleeve: string;
    /**
     * Drawn over the coloured ground and before the phone, so the phone and the hand cover it. It
     * uses the scene's own points, not the phone's units.
     */
    behind?: string;
    /**
     * Drawn last, over the phone and the hand. Like `behind`, it lies outside the scaled group and
     * doesn't grow with `scale`.
     */
    around?: string;
    /**
     * Enlarges the phone and the hand together: at 1.5 the phone's 120 by 240 units become 180 by
     * 360 points. Its middle stays at 48 percent of the width and 42 percent of the height.
     */
    scale?: number;
    /**
     * The colour of the phone's display beneath `screen`, not of the scene. It shows wherever the
     * screen's drawing leaves a gap.
     */
    ground?: string;
  },
) =>
  rect(0, 0, width, height, brand.pale) +
  circle(width * 0.5, height * 0.42, width * 0.62, brand.mist) +
  circle(width * 0.5, height * 0.42, width * 0.44, WHITE, 0.55) +
  light(width * 0.62, height, width * 0.2, 0.22) +
  behind +
  place(phoneInHand(screen, skin, sleeve, ground), width * 0.48, height * 0.42, scale) +
  around;

/** A courier hands over the groceries at the door. */
export const delivery = (width: number, height: number, groundY: number, brand: Brand, scale = 1) =>
  outdoors(width, height, groundY, { trees: false }) +
  place(tree(200), width * 0.06, groundY + 4) +
  place(house(CREAM, CORAL), width * 0.82, groundY + 8, 1.65 * scale) +
  place(van(brand), width * 0.24, groundY + 30, 0.92 * scale) +
  rect(0, groundY + 28, width, height - groundY, '#E4E7F0') +
  place(
    person(
      { ...CAST.sam, hair: 'cap', hairColor: brand.dark, beard: false, top: brand.main },
      { left: [44, -196], right: [74, -190], gaze: 0.7 },
    ) + place(groceryBag(), 94, -160, 0.72),
    width * 0.38,
    groundY + 74 * scale,
    scale * 0.92,
  ) +
  place(
    person(CAST.lea, { left: [-70, -206], right: [44, -150], gaze: -0.7 }),
    width * 0.8,
    groundY + 74 * scale,
    scale * 0.92,
  );

/** A kitchen with a worktop. What stands on it is drawn around (0, 0) at the worktop's middle. */
export const kitchen = (
  width: number,
  height: number,
  topY: number,
  brand: Brand,
  cook: string,
  onTop: string,
) =>
  interior(width, height, height, brand, { lit: false }) +
  rect(width * 0.08, topY * 0.2, width * 0.36, topY * 0.4, '#D3EEF6', 8) +
  place(tree(topY * 0.26, LEAF_LIGHT), width * 0.16, topY * 0.6) +
  circle(width * 0.34, topY * 0.31, width * 0.045, SUN) +
  stroke(
    `M${width * 0.26} ${topY * 0.2}v${topY * 0.4}M${width * 0.08} ${topY * 0.4}h${width * 0.36}`,
    WHITE,
    6,
  ) +
  rect(width * 0.06, topY * 0.6, width * 0.4, 9, WHITE, 4) +
  group(place(shelves(width * 0.42, 2, topY * 0.2, WOOD, 21), width * 0.56, topY * 0.14)) +
  light(width * 0.5, topY, width * 0.18) +
  cook +
  rect(-10, topY, width + 20, 22, WOOD, 6) +
  // Light enough for the button that lies over it in the brand's colour.
  rect(0, topY + 22, width, height, brand.soft) +
  rect(0, topY + 22, width, 10, brand.dark, 0, 0.2) +
  [0.02, 0.35, 0.68]
    .map(
      (x) =>
        rect(width * x, topY + 48, width * 0.3, height, brand.pale, 10) +
        rect(width * x + width * 0.11, topY + 62, width * 0.08, 7, WHITE, 3.5),
    )
    .join('') +
  place(onTop, width / 2, topY + 4);

/**
 * A card of 42 by 54 with its top left corner at (x, y). The button's middle at (34, 46) with
 * radius 8 just touches the right and bottom edges. `addSign` must be drawn around its own origin,
 * because `place` moves it onto the button. In `productTiles` the sixth card starts at (56, 168)
 * and ends at (98, 222), inside the phone's 108 by 228 units; a fourth row would start at 227 and
 * run out of the screen.
 */
const productTile = (name: string, x: number, y: number, accent: string, addSign: string) =>
  rect(x, y, 42, 54, WHITE, 8) +
  food(name, x + 21, y + 20, 26) +
  rect(x + 6, y + 38, 18, 4, LINE, 2) +
  rect(x + 6, y + 45, 12, 4, LINE, 2) +
  circle(x + 34, y + 46, 8, accent) +
  place(addSign, x + 34, y + 46);

/**
 * Centred on the origin. The round ends add to the length: at size 8 the lines are 8 long and 2.4
 * thick, so the sign measures 10.4 across and still fits the tile's button of 16.
 */
export const plus = (size: number, color: string) =>
  stroke(`M${-size / 2} 0H${size / 2}M0 ${-size / 2}V${size / 2}`, color, size * 0.3);
/**
 * Starts at the lower tip, runs up the left side to the notch and comes back down the right side
 * with the same numbers mirrored, so a change to one half needs the same change in the other. At
 * size 100 the tip lies at y 42 and the notch at -20. The curve stays inside its control points,
 * so the heart is about as wide as `size`.
 */
export const heart = (size: number, color: string) =>
  shape(
    `M0 ${size * 0.42}C${-size * 0.9} ${-size * 0.1} ${-size * 0.42} ${-size * 0.62} 0 ${-size * 0.2}C${size * 0.42} ${-size * 0.62} ${size * 0.9} ${-size * 0.1} 0 ${size * 0.42}Z`,
    color,
  );

/** A phone's screen full of products that can be added, under a search field. */
export const productTiles = (accent: string) =>
  rect(10, 26, 88, 17, WHITE, 8.5) +
  circle(21, 34.5, 3.5, accent) +
  rect(29, 32, 44, 5, LINE, 2.5) +
  ['red-apple', 'bread', 'cheese-wedge', 'tomato', 'carrot', 'glass-of-milk']
    .map((name, index) =>
      productTile(
        name,
        9 + (index % 2) * 47,
        50 + Math.floor(index / 2) * 59,
        accent,
        plus(8, WHITE),
      ),
    )
    .join('');
