/** The first pictures a customer sees: before and while signing in. */
import { ellipse, mix, place, rect, shape } from '../draw.ts';
import { food } from '../food.ts';
import {
  CORAL,
  CREAM,
  LEAF_LIGHT,
  PEKTO,
  PETRAVA,
  SUN,
  TERRAVI,
  WHITE,
  YELTO,
} from '../palette.ts';
import { CAST, person } from '../people.ts';
import type { Picture } from '../picture.ts';
import { delivery, kitchen, shopping, till } from '../places.ts';
import { outdoors, road } from '../backdrops.ts';
import { bowl, car, groceryBag, house, pump, tree } from '../props.ts';
import { store } from '../store.ts';

/**
 * Shared by the login pictures, though the figures in them stand at fixed places: another width
 * would stretch the backdrops but leave the people where they are.
 */
const WIDTH = 390;
/**
 * The two cooks in image2 stand at y 560, this same lower edge written as a number, so both have
 * to change together.
 */
const HEIGHT = 560;
/**
 * Takes the bare name: 'image1' becomes image/login/image1.png.
 */
const login = (file: string, draw: () => string): Picture => ({
  file: `image/login/${file}.png`,
  width: WIDTH,
  height: HEIGHT,
  density: 2.7,
  draw,
});

/**
 * A street on which trees stand 4 below the ground line and buildings 8 below it. The trees come
 * first, so that the buildings cover them. The places across are fixed and suit a width of 390:
 * the store's wall, 220 wide at 0.92, runs from about 11 to 213 and hides part of the tree at 206.
 */
const neighbourhood = (width: number, height: number, ground: number) =>
  outdoors(width, height, ground, { trees: false, sun: [0.8, 0.24] }) +
  place(tree(170), 22, ground + 4) +
  place(tree(140), 206, ground + 4) +
  place(tree(120), 376, ground + 4) +
  place(store(YELTO, 220), 112, ground + 8, 0.92) +
  place(house(CREAM, CORAL), 300, ground + 8, 0.98);

/**
 * People who stand lower are painted later and so seem nearer: in the first picture Noor, at 488,
 * comes after Sam at 476 and Louis at 472. A grocery bag is nested in its bearer's group and keeps
 * to her hands wherever she is placed. Aprons are put on copies of the cast, which leaves the same
 * people unchanged in other pictures.
 */
export const welcome: Picture[] = [
  login(
    'image',
    () =>
      neighbourhood(WIDTH, HEIGHT, 330) +
      rect(0, 336, WIDTH, 300, '#E4E7F0') +
      rect(0, 336, WIDTH, 6, '#D2D6E4') +
      ellipse(196, 476, 176, 12, 'rgba(46,59,86,0.1)') +
      place(person(CAST.sam, { right: [44, -150], left: [-64, -334], gaze: 0.3 }), 76, 476, 0.8) +
      place(
        person(CAST.louis, { left: [-44, -150], right: [44, -150], gaze: -0.3 }),
        236,
        472,
        0.8,
      ) +
      place(
        person(CAST.noor, { left: [-44, -190], right: [44, -190] }) +
          place(groceryBag(), 0, -146, 0.72),
        154,
        488,
        0.8,
      ) +
      place(
        person(CAST.grace, { left: [-44, -150], right: [64, -334], gaze: -0.4 }),
        314,
        486,
        0.8,
      ),
  ),
  login('image1', () => till(WIDTH, HEIGHT, 400, YELTO, CAST.tom, 1)),
  login('image2', () =>
    kitchen(
      WIDTH,
      HEIGHT,
      360,
      YELTO,
      place(
        person({ ...CAST.lea, apron: WHITE }, { left: [-50, -190], right: [60, -204], gaze: 0.6 }),
        128,
        560,
        1.26,
      ) +
        place(
          person(
            { ...CAST.tom, apron: YELTO.dark },
            { left: [-60, -204], right: [50, -190], gaze: -0.6 },
          ),
          276,
          560,
          1.26,
        ),
      place(bowl(CORAL, food('green-salad', 0, -70, 92)), 4, 2, 0.94) +
        food('tomato', -104, -22, 42) +
        food('carrot', -144, -18, 44, 30) +
        food('bread', 124, -26, 58),
    ),
  ),
  login(
    'image3',
    () =>
      outdoors(WIDTH, HEIGHT, 350, { trees: false }) +
      place(tree(170), 364, 354) +
      rect(20, 128, 270, 34, PETRAVA.main, 10) +
      rect(20, 152, 270, 10, SUN, 3) +
      rect(44, 160, 16, 196, PETRAVA.dark) +
      rect(246, 160, 16, 196, PETRAVA.dark) +
      place(pump(PETRAVA, '95'), 150, 364, 0.92) +
      road(WIDTH, 362, 220) +
      place(
        person(CAST.grace, { left: [-70, -214], right: [44, -150], gaze: -0.5 }),
        250,
        416,
        0.76,
      ) +
      place(car(CORAL), 196, 462, 1.14),
  ),
  login('image4', () => delivery(WIDTH, HEIGHT, 370, PEKTO, 0.98)),
  login('image5', () => shopping(WIDTH, HEIGHT, 400, TERRAVI, CAST.amina, 1)),
  {
    // The language chooser stands on the calm lower half.
    file: 'image/onboarding/background.png',
    width: 390,
    height: 844,
    density: 2.4,
    // The lawn is painted after the street and hides the feet of the buildings: these stand at
    // 408, while its edge rises from 404 at the sides to 394 in the middle. The pale hill comes
    // last and covers all below it. Its edge lies at about 501 under Emma and 499 under Sam, just
    // below their feet at 492 and 498.
    draw: () =>
      neighbourhood(390, 844, 400) +
      shape('M0 404Q195 384 390 404V844H0Z', LEAF_LIGHT) +
      place(person(CAST.emma, { right: [74, -300], left: [-44, -150], gaze: 0.5 }), 126, 492, 0.7) +
      place(
        person(CAST.sam, { left: [-40, -190], right: [46, -190], gaze: -0.4 }) +
          place(groceryBag(), 4, -146, 0.72),
        232,
        498,
        0.7,
      ) +
      shape('M0 520Q195 476 390 520V844H0Z', mix(YELTO.mist, WHITE, 0.5)),
  },
];
