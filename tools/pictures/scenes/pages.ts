/** Full-screen pictures behind the cards of the welcome tours. The lower quarter lies under the card. */
import { circle, ellipse, lettering, place, rect, shape, stroke } from '../draw.ts';
import { food } from '../food.ts';
import {
  CORAL,
  CREAM,
  DKM,
  GREEN,
  INK,
  KRAFT,
  LIME,
  LINE,
  PEKTO,
  PLUM,
  RILO,
  SKIN,
  SUN,
  TERRAVI,
  WHITE,
  WOOD,
  YELTO,
  type Brand,
} from '../palette.ts';
import { CAST, person } from '../people.ts';
import type { Picture } from '../picture.ts';
import {
  closeUp,
  delivery,
  heart,
  kitchen,
  plus,
  productTiles,
  shopping,
  till,
} from '../places.ts';
import { aisle, interior, outdoors } from '../backdrops.ts';
import {
  badge,
  basket,
  bowl,
  check,
  confetti,
  doneBadge,
  envelope,
  groceryBag,
  phone,
  plant,
  produce,
  receipt,
  shelves,
  shoppingList,
  textLines,
  yeltoMark,
} from '../props.ts';
import { store } from '../store.ts';
import { magnifier } from './illustrations.ts';

/**
 * Draws pictures of 390 by 780 as SVG strings, one draw function to a file. The helpers build
 * phone screens, goods and whole scenes from a brand, a word or a position, and the list at the
 * end combines them with backdrops, people and props. Pieces are joined with +, and what comes
 * later covers what came before, so backdrops lead and hands, badges and labels follow. Where a
 * picture exists in French and Dutch, both files run the same scene and only the words differ. The
 * canvas size is separate from the one that illustrations.ts exports; only the magnifying glass
 * comes from there.
 */
const WIDTH = 390;
const HEIGHT = 780;
/**
 * Where the floor begins in most scenes. The card starts at about 585, three quarters of 780, and
 * people stand at FLOOR + 56 = 556, so their feet stay in view. Lowering the floor by more than
 * about 29 would push them under the card.
 */
const FLOOR = 500;
/**
 * Gives each page the same size and density and adds the image/ folder and the extension. Scenes
 * also pass WIDTH and HEIGHT to their backdrops, so the size has to change through the constants
 * and not here alone.
 */
const page = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: WIDTH,
  height: HEIGHT,
  density: 2.4,
  draw,
});

/**
 * Contents of a phone screen in its own 108 by 228 units. The second rectangle squares off the
 * lower corners of the header, so only the top ones are rounded. The first `ticked` rows get a
 * check: 2 marks the tomato and the carrot, 0 marks none, and 5 or more marks the whole list.
 * There is no background here, so the caller has to lay one underneath first.
 */
const listScreen = (brand: Brand, ticked: number) =>
  rect(0, 0, 108, 58, brand.main, 15) +
  rect(0, 30, 108, 28, brand.main) +
  rect(12, 32, 54, 8, WHITE, 4) +
  ['tomato', 'carrot', 'bread', 'cheese-wedge', 'green-apple']
    .map((name, index) => {
      // Rows sit at 78, 107, 136, 165 and 194, which keeps the last one inside the 228 high
      // screen. The bar widths are matched to the names by position. A sixth name would also need
      // a sixth width, because the ! hides the missing value from the compiler and undefined would
      // reach rect().
      const y = 78 + index * 29;
      return (
        (index < ticked
          ? circle(18, y, 8, brand.main) + place(check(13, WHITE), 18, y)
          : circle(18, y, 8, LINE) + circle(18, y, 5.5, WHITE)) +
        food(name, 41, y, 22) +
        rect(58, y - 3, [38, 28, 34, 26, 36][index]!, 6, LINE, 3)
      );
    })
    .join('');

const fingerprint = (size: number, color: string) =>
  [0.14, 0.3, 0.46]
    .map((r) =>
      stroke(
        `M${-size * r} ${size * (r * 0.7 + 0.06)}V0A${size * r} ${size * r} 0 0 1 ${size * r} 0V${size * (0.42 - r * 0.3)}`,
        color,
        size * 0.075,
      ),
    )
    .join('') + stroke(`M0 0V${size * 0.34}`, color, size * 0.075);

/**
 * A ticket 208 wide and 88 high around the origin. The side arcs have sweep flag 0, which makes
 * them bite into the ticket instead of bulging out. The tear line gets its dashes by rewriting the
 * end of the element, so it depends on stroke() returning a single tag that closes with '/>'. The
 * word is centred on x 29, the middle of the white field from -32 to 90, and its size is fixed, so
 * a long word would run out of the field.
 */
const coupon = (word: string) =>
  shape(
    'M-96 -44H96Q104 -44 104 -36V-14A14 14 0 0 0 104 14V36Q104 44 96 44H-96Q-104 44 -104 36V14A14 14 0 0 0 -104 -14V-36Q-104 -44 -96 -44Z',
    CORAL,
  ) +
  stroke('M-44 -34V34', WHITE, 3, 0.7).replace('/>', ' stroke-dasharray="1 9"/>') +
  lettering('%', -74, 15, 42, WHITE) +
  rect(-32, -24, 122, 48, WHITE, 10) +
  lettering(word, 29, 9, 25, INK, 1);

/** What stands on the upper shelf is labelled in the customer's language. */
const UPPER_SHELF = 296;
/**
 * Drawn upwards from a base at y 0, so placing it at UPPER_SHELF makes it stand on the board. At
 * scale 1.1 the cap reaches 136 * 1.1 = 150 above the shelf, to about y 146. The cow's face is
 * centred at -76, halfway up the white field between -96 and -56. The word has to fit the 68 wide
 * band, since the lettering does not shrink.
 */
const carton = (x: number, word: string, color: string) =>
  place(
    shape('M-34 -96L-20 -122H20L34 -96Z', color) +
      rect(-20, -136, 40, 16, color, 3) +
      rect(-34, -96, 68, 96, WHITE) +
      rect(-34, -56, 68, 32, color) +
      lettering(word, 0, -32, 23, WHITE, 0.5) +
      place(food('cow-face', 0, 0, 30), 0, -76),
    x,
    UPPER_SHELF,
    1.1,
  );
/**
 * Uses the same base line as the carton but no scale, so its top is at 296 - 84 = 212. The label
 * is 84 wide, which gives room for the longer of the two bread words, BROOD.
 */
const loaf = (x: number, word: string) =>
  place(
    shape('M-56 0V-50Q-56 -84 0 -84Q56 -84 56 -50V0Z', KRAFT) +
      rect(-42, -52, 84, 34, WHITE, 8) +
      lettering(word, 0, -27, 23, INK, 0.5) +
      stroke('M-30 -66l10 -8M0 -70v-8M30 -66l-10 -8', WOOD, 5),
    x,
    UPPER_SHELF,
  );

/**
 * The floor is lowered to 540 so that the lower board, from 494 to 510, hangs clear above it. Food
 * is placed by its centre: the hot drink, 88 high at y 450, comes down to 494, right on the board.
 * The hearts have positions of their own, so moving a product means moving its heart too. Their
 * white discs, of radius 39 for a heart of 50, are painted first to set the hearts off from the
 * goods.
 */
const favourites = (milk: string, bread: string) =>
  interior(WIDTH, HEIGHT, FLOOR + 40, PEKTO) +
  rect(20, UPPER_SHELF, 350, 16, WOOD, 8) +
  rect(20, 494, 350, 16, WOOD, 8) +
  carton(94, milk, PEKTO.light) +
  loaf(220, bread) +
  food('red-apple', 318, 264, 72) +
  food('cheese-wedge', 88, 446, 104) +
  food('hot-beverage', 198, 450, 88) +
  food('banana', 308, 444, 104) +
  [
    [136, 150, 50],
    [264, 190, 42],
    [350, 214, 32],
    [134, 386, 36],
    [346, 384, 46],
  ]
    .map(([x, y, size]) => circle(x!, y!, size! * 0.78, WHITE) + place(heart(size!, CORAL), x!, y!))
    .join('');

/**
 * The screen is drawn in the phone's units, while `behind` and `around` use page coordinates. The
 * coupon is 208 * 1.15 = 239 wide around x 196, so before its slight turn it spans about 76 to 316
 * and keeps clear of both page edges.
 */
const discount = (word: string) =>
  closeUp(
    WIDTH,
    HEIGHT,
    PEKTO,
    rect(0, 0, 108, 228, PEKTO.mist, 15) +
      place(basket(PEKTO, produce(['tomato', 'bread', 'leafy-green'])), 54, 96, 0.36) +
      rect(14, 176, 80, 26, PEKTO.main, 13) +
      place(check(18, WHITE), 54, 189),
    {
      skin: SKIN.brown,
      sleeve: SUN,
      behind: place(confetti(172, [SUN, CORAL, LIME, PLUM, PEKTO.light], 12, 26), 190, 320),
      around: place(coupon(word), 196, 350, 1.15, { turn: -6 }),
    },
  );

/**
 * The spread copies the cast member and then replaces the hair colour, so CAST.amina stays as it
 * is for other scenes. Her left point [-60, -216] at scale 1.08 lands near (217, 323), to the
 * right of the list's centre at (134, 350). The list is painted after her and covers whatever lies
 * beneath it, so the two should be moved together.
 */
const conveyor = (brand: Brand) =>
  aisle(WIDTH, HEIGHT, FLOOR, brand, 17) +
  place(
    person(
      { ...CAST.amina, hairColor: brand.main },
      { left: [-60, -216], right: [44, -150], gaze: -0.6 },
    ),
    282,
    FLOOR + 56,
    1.08,
  ) +
  place(shoppingList(brand.main, 3), 134, 350, 1.5, { turn: -5 });

/** The same product and what a shop asks for it. */
const offer = (name: string, price: string, color: string, x: number) =>
  place(
    rect(-50, -48, 100, 94, WHITE, 16) +
      shape('M-11 45h22l-11 14Z', WHITE) +
      food(name, 0, -16, 50) +
      lettering(price, 0, 35, 21, color),
    x,
    192,
  );

/**
 * Several scenes are held together by repeated numbers. The awning in pekto carousel-image-1 has
 * seven stripes of 30, so it runs from 111 to 321 and is centred on 216, the phone's x; an odd
 * number of stripes gives both ends the brand colour. In transversal carousel-image-2 stores and
 * offers share 70, 196 and 322, and the pavement is painted over the stores' lowest 2 units. The
 * recipe tables mix names and numbers, and the casts stop the compiler from noticing values in the
 * wrong order.
 */
export const pages: Picture[] = [
  page('dkm/carousel/carousel-image-1', () =>
    shopping(WIDTH, HEIGHT, FLOOR, DKM, { ...CAST.emma, top: '#4C88BE', trousers: INK }, 1.04),
  ),
  page('dkm/carousel/carousel-image-2', () => conveyor(DKM)),
  page('dkm/carousel/carousel-image-3', () => till(WIDTH, HEIGHT, FLOOR, DKM, CAST.louis, 1.04)),

  page(
    'pekto/carousel/carousel-image-1',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, PEKTO) +
      place(phone(place(shelves(108, 4, 42, WOOD, 9), 0, 48), CREAM), 216, 318, 1.62) +
      place(
        Array.from({ length: 7 }, (_, index) =>
          shape(`M${index * 30} 0h30v34a15 15 0 0 1 -30 0Z`, index % 2 ? WHITE : PEKTO.main),
        ).join('') + rect(-4, -14, 218, 20, PEKTO.dark, 8),
        111,
        142,
      ) +
      place(
        basket(PEKTO, produce(['bread', 'leafy-green', 'tomato', 'carrot'])),
        298,
        FLOOR + 52,
        0.86,
      ) +
      place(
        person(CAST.noor, { left: [-44, -150], right: [72, -262], gaze: 0.8 }),
        92,
        FLOOR + 56,
        1.06,
      ),
  ),
  page('pekto/carousel/carousel-image-2', () =>
    closeUp(WIDTH, HEIGHT, PEKTO, rect(0, 0, 108, 228, PEKTO.mist, 15) + productTiles(PEKTO.main), {
      skin: SKIN.warm,
      sleeve: CORAL,
      around:
        place(badge(66, PEKTO.main, plus(34, WHITE)), 318, 236) +
        food('red-apple', 336, 160, 60, 12) +
        food('bread', 52, 210, 66, -12) +
        food('carrot', 50, 420, 62) +
        food('cheese-wedge', 340, 420, 56, 10),
    }),
  ),
  page(
    'pekto/carousel/carousel-image-3',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, PEKTO) +
      circle(292, 132, 62, WHITE) +
      circle(292, 132, 52, PEKTO.mist) +
      stroke('M292 132V98M292 132H262', INK, 8) +
      circle(292, 132, 7, CORAL) +
      circle(150, 122, 50, WHITE) +
      circle(130, 180, 11, WHITE) +
      circle(122, 202, 6, WHITE) +
      food('glass-of-milk', 150, 122, 60) +
      place(plant(), 346, FLOOR + 26, 1.2) +
      place(
        person(CAST.tom, { left: [-32, -318], right: [72, -214], gaze: 0.5 }),
        120,
        FLOOR + 56,
        1.04,
      ) +
      place(phone(rect(0, 0, 108, 228, PEKTO.mist, 15) + listScreen(PEKTO, 2)), 264, 366, 1.18, {
        turn: 5,
      }) +
      place(
        badge(
          58,
          SUN,
          place(shape('M-5 -22H5V12L0 22L-5 12Z', INK) + rect(-5, -25, 10, 6, CORAL), 0, 0, 0.8, {
            turn: 40,
          }),
        ),
        334,
        266,
      ),
  ),
  page('pekto/carousel/carousel-image-4', () => delivery(WIDTH, HEIGHT, FLOOR - 40, PEKTO, 1.04)),
  page('pekto/carousel/carousel-image-5-fr', () => favourites('LAIT', 'PAIN')),
  page('pekto/carousel/carousel-image-5-nl', () => favourites('MELK', 'BROOD')),
  page('pekto/carousel/carousel-image-6-fr', () => discount('MERCI')),
  page('pekto/carousel/carousel-image-6-nl', () => discount('DANK')),

  page('payment/seamlessPayOnboardingCarousel/carousel1', () =>
    till(WIDTH, HEIGHT, FLOOR, YELTO, CAST.sam, 1.04),
  ),
  page('payment/seamlessPayOnboardingCarousel/carousel2', () =>
    closeUp(
      WIDTH,
      HEIGHT,
      YELTO,
      rect(0, 0, 108, 228, CREAM, 15) +
        place(yeltoMark(30), 54, 48) +
        textLines(30, 74, [48], LINE, 10, 7) +
        circle(54, 134, 34, YELTO.pale) +
        place(fingerprint(48, YELTO.main), 54, 126) +
        rect(14, 186, 80, 24, YELTO.main, 12),
      {
        skin: SKIN.deep,
        sleeve: SUN,
        around:
          place(doneBadge(76), 308, 210) +
          place(confetti(66, [SUN, CORAL, YELTO.light], 3, 12), 308, 210),
      },
    ),
  ),
  page('payment/seamlessPayOnboardingCarousel/carousel3', () =>
    closeUp(
      WIDTH,
      HEIGHT,
      YELTO,
      rect(0, 0, 108, 228, YELTO.mist, 15) + place(receipt(150, YELTO.main), 54, 38),
      {
        skin: SKIN.fair,
        sleeve: PLUM,
        around:
          place(
            envelope(rect(-58, -66, 116, 110, WHITE, 8) + place(receipt(104, CORAL), 0, -74), SUN),
            300,
            226,
            0.74,
            { turn: 8 },
          ) + stroke('M82 186q-14 8 -16 26M66 236q-4 10 0 22', YELTO.main, 6),
      },
    ),
  ),

  page(
    'recipes/onboarding/carousel-image-1',
    () =>
      rect(0, 0, WIDTH, HEIGHT, YELTO.pale) +
      rect(24, -20, 342, 640, WOOD, 34) +
      rect(36, -20, 318, 628, '#E3B27C', 26) +
      [
        ['green-salad', 118, 130, 78],
        ['spaghetti', 274, 178, 84],
        ['shallow-pan-of-food', 122, 302, 92],
        ['pot-of-food', 278, 356, 82],
        ['steaming-bowl', 118, 470, 76],
        ['pizza', 270, 510, 66],
      ]
        .map(
          ([name, x, y, size]) =>
            ellipse(x as number, (y as number) + 6, 68, 68, 'rgba(80,40,10,0.14)') +
            circle(x as number, y as number, 66, WHITE) +
            circle(x as number, y as number, 54, '#F1F3F9') +
            food(name as string, x as number, y as number, size as number),
        )
        .join('') +
      food('tomato', 198, 66, 34) +
      food('herb', 196, 238, 44, 20) +
      food('lemon', 196, 410, 34) +
      food('garlic', 44, 214, 34) +
      food('mushroom', 346, 268, 34) +
      food('olive', 196, 560, 28),
  ),
  page(
    'recipes/onboarding/carousel-image-2',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, YELTO) +
      rect(86, 92, 218, 150, WHITE, 20) +
      circle(150, 150, 42, YELTO.mist) +
      food('spaghetti', 150, 148, 62) +
      textLines(208, 126, [74, 56, 66], LINE, 16, 8) +
      rect(106, 204, 178, 24, YELTO.main, 12) +
      place(plus(12, WHITE), 195, 216) +
      [
        ['tomato', 118, 290, 44, -10],
        ['garlic', 186, 274, 42, 8],
        ['herb', 250, 288, 48, 16],
        ['cheese-wedge', 146, 348, 46, 10],
        ['mushroom', 222, 344, 42, -8],
        ['onion', 288, 340, 44, 12],
      ]
        .map(([name, x, y, size, turn]) =>
          food(name as string, x as number, y as number, size as number, turn as number),
        )
        .join('') +
      place(
        basket(YELTO, produce(['bread', 'leafy-green', 'carrot', 'tomato'])),
        198,
        FLOOR + 46,
        1.32,
      ),
  ),
  page('recipes/onboarding/carousel-image-3', () =>
    kitchen(
      WIDTH,
      HEIGHT,
      440,
      YELTO,
      place(
        person(
          { ...CAST.sam, apron: YELTO.dark, top: WHITE, sleeves: 'short' },
          { left: [-80, -206], right: [70, -204], gaze: -0.4 },
        ),
        214,
        668,
        1.46,
      ),
      place(bowl(CORAL, food('green-salad', 0, -70, 92)), -94, 2, 0.94) +
        food('tomato', 6, -20, 40) +
        place(
          phone(
            rect(0, 0, 108, 228, YELTO.mist, 15) +
              circle(54, 66, 30, WHITE) +
              food('green-salad', 54, 64, 42) +
              [0, 1, 2]
                .map(
                  (step) =>
                    circle(20, 124 + step * 30, 9, step < 2 ? YELTO.main : LINE) +
                    rect(36, 120 + step * 30, 56, 8, WHITE, 4),
                )
                .join(''),
            WHITE,
          ),
          122,
          -92,
          0.76,
          { turn: 6 },
        ) +
        food('carrot', 50, -18, 46, 40),
    ),
  ),

  page(
    'transversal/onboarding/carousel-image-1',
    () =>
      aisle(WIDTH, HEIGHT, FLOOR, YELTO, 23) +
      rect(40, 96, 310, 58, WHITE, 29) +
      stroke('M82 133l7 7M83 123a11 11 0 1 1 -22 0a11 11 0 0 1 22 0Z', YELTO.main, 5) +
      rect(108, 119, 132, 11, LINE, 5.5) +
      stroke('M252 112v26', YELTO.main, 4) +
      place(magnifier(food('red-apple', 0, 0, 60, 0, true)), 270, 260, 1.4, { mirror: true }) +
      place(
        person(CAST.grace, { left: [-44, -150], right: [60, -190], gaze: 0.7 }),
        110,
        FLOOR + 56,
        1.04,
      ),
  ),
  page(
    'transversal/onboarding/carousel-image-2',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR - 20, { trees: false, clouds: false, sun: [0.5, 0.12] }) +
      place(store(DKM, 170), 70, FLOOR - 14, 0.74) +
      place(store(RILO, 170), 322, FLOOR - 14, 0.74) +
      place(store(TERRAVI, 170), 196, FLOOR - 14, 0.74) +
      rect(0, FLOOR - 16, WIDTH, 400, '#E4E7F0') +
      rect(0, FLOOR - 16, WIDTH, 6, '#D2D6E4') +
      offer('red-apple', '1.20', INK, 70) +
      offer('green-apple', '1.50', INK, 196) +
      offer('red-apple', '0.99', GREEN, 322) +
      place(person(CAST.lea, { gaze: 0.8, tilt: 5 }), 133, FLOOR + 62, 0.82) +
      place(groceryBag(), 192, FLOOR + 62, 0.56),
  ),
];
