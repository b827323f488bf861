/** Pictures across the top of a page. Their lower edge is cut by an ellipse, so the ground runs on below the scene. */
import { circle, place, rect, shape, stroke } from '../draw.ts';
import { food } from '../food.ts';
import {
  CORAL,
  CREAM,
  DKM,
  INK,
  LIME,
  LINE,
  PEKTO,
  PETRAVA,
  RED,
  RILO,
  SUN,
  WHITE,
  WOOD_DARK,
  YELTO,
  type Brand,
} from '../palette.ts';
import { CAST, person, type Look } from '../people.ts';
import type { Picture } from '../picture.ts';
import { heart } from '../places.ts';
import { interior, outdoors, road } from '../backdrops.ts';
import {
  bankCard,
  bell,
  car,
  charger,
  doneBadge,
  groceryBag,
  house,
  phone,
  pin,
  plant,
  pump,
  receipt,
  shoppingList,
  textLines,
  tree,
  van,
  yeltoMark,
} from '../props.ts';
import { store } from '../store.ts';

const WIDTH = 375;
const HEIGHT = 315;
/**
 * The height at which the ground begins, handed to the backdrops. Things that stand on it are
 * placed a little lower, such as a store at FLOOR + 8 = 204, so that their feet are on the ground
 * and not on its edge.
 */
const FLOOR = 196;
/**
 * Where people stand, 42 below FLOOR and so in front of stores and trees. Raising it above 202
 * would put them behind the front edge of the pavement.
 */
const FEET = 238;
/**
 * The scale for people. The points for their hands are given before scaling: a hand at [64, -232]
 * for someone at 112, FEET ends up near 112 + 37 = 149 and 238 - 135 = 103. Work back through this
 * factor when something has to meet a hand.
 */
const SIZE = 0.58;
/** For a picture that is seen whole: no empty ground below the scene. */
const LOWER = 44;

/**
 * Adds only the ending, since the names begin with either illustrations/ or image/.
 */
const header = (file: string, draw: () => string): Picture => ({
  file: `${file}.png`,
  width: WIDTH,
  height: HEIGHT,
  density: 3,
  draw,
});

/**
 * One finished string that several scenes share. It runs from 202 to 342, past the lower edge at
 * 315, so no gap shows. It has to come after the stores, whose last two units it covers when they
 * stand at 204, and before the people, who would otherwise lose their feet.
 */
const pavement =
  rect(0, FLOOR + 6, WIDTH, 140, '#E4E7F0') + rect(0, FLOOR + 6, WIDTH, 5, '#D2D6E4');

/** Someone waves before the store of their choice. */
const ownStore = (brand: Brand, look: Look) =>
  outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.91, 0.2] }) +
  place(tree(130), 38, FLOOR + 2) +
  place(tree(104), 356, FLOOR + 2) +
  place(store(brand, 250), 222, FLOOR + 8, 0.74) +
  pavement +
  place(person(look, { left: [-82, -322], right: [44, -150], gaze: 0.4 }), 88, FEET, SIZE) +
  place(pin(70, CORAL, CORAL) + place(heart(26, WHITE), 0, -50), 322, FEET + 4);

/** Two people and one list between them. */
const sharedList = (brand: Brand, one: Look, other: Look) =>
  interior(WIDTH, HEIGHT, FLOOR, brand) +
  place(plant(CORAL), 350, FLOOR + 10, 0.8) +
  place(person(one, { right: [70, -226], left: [-44, -150], gaze: 0.8 }), 86, FEET, SIZE) +
  place(person(other, { left: [-70, -226], right: [44, -150], gaze: -0.8 }), 290, FEET, SIZE) +
  place(shoppingList(brand.main, 3), 188, 132, 0.96, { turn: -3 }) +
  place(heart(44, WHITE), 246, 52) +
  place(heart(32, CORAL), 246, 52);

/**
 * Upright bands from left to right. Each is 15.3 wide but starts 15 after the one before, so the
 * small overlap keeps thin gaps from showing between the colours. Three bands make a flag 45.3 by
 * 30.
 */
const flag = (colors: string[]) =>
  colors.map((color, index) => rect(index * 15, 0, 15.3, 30, color)).join('');
const BELGIUM = flag([INK, SUN, RED]);
const FRANCE = flag(['#24408E', WHITE, RED]);
/**
 * Takes a finished flag, not a list of colours. The foot of the pole is at 0, 0, so it can be
 * placed by the point where it stands. The flag starts at 2, the pole's right edge.
 */
const flagPole = (colors: string) =>
  rect(-2, -64, 4, 64, WOOD_DARK, 2) + place(colors, 2, -62, 0.9);

/**
 * Order is depth here too: the signs cover their post, and the charging cable comes last so that
 * it lies over the car. In passAlongHeader the plant stands at 188, halfway between the people at
 * 112 and 264, whose hands reach about 151 and 225. In topBackground everything on the ground
 * moves down by LOWER, the shared pavement included; a new thing there needs the same shift. In
 * the pekto scene the bag is joined to the person before placing, so its -150 is in the person's
 * units and it shrinks along with her.
 */
export const headers: Picture[] = [
  header(
    'illustrations/permission/notificationsHeader',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, YELTO) +
      place(plant(CORAL), 36, FLOOR + 12, 0.8) +
      place(
        person(CAST.emma, { right: [64, -232], left: [-44, -150], gaze: 0.6 }),
        112,
        FEET,
        SIZE,
      ) +
      place(
        phone(rect(0, 0, 108, 228, YELTO.light, 15) + textLines(34, 44, [40], WHITE, 10, 10)),
        232,
        136,
        0.84,
      ) +
      rect(178, 92, 146, 38, WHITE, 12) +
      place(yeltoMark(23), 199, 111) +
      textLines(218, 101, [84, 56], LINE, 13, 6) +
      rect(190, 138, 146, 38, WHITE, 12) +
      place(food('shopping-bags', 0, 0, 25), 211, 157) +
      textLines(230, 147, [68, 88], LINE, 13, 6) +
      place(bell(), 300, 64, 0.46, { turn: 14 }) +
      circle(318, 41, 10, CORAL),
  ),
  header(
    'illustrations/setup/change-country',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.87, 0.26] }) +
      place(tree(120), 30, FLOOR + 2) +
      place(house(CREAM, CORAL), 322, FLOOR + 6, 0.66) +
      pavement +
      rect(208, 44, 9, FEET - 48, WOOD_DARK, 4) +
      shape('M154 58H258L278 81L258 104H154Z', WHITE) +
      place(BELGIUM, 184, 66) +
      shape('M272 114H168L148 137L168 160H272Z', WHITE) +
      place(FRANCE, 200, 122) +
      stroke('M215 122.500h15M215 151.500h15', LINE, 1) +
      place(
        person(
          { ...CAST.sam, top: YELTO.main },
          {
            right: [66, -252],
            left: [-56, -154],
            gaze: 0.8,
            feet: [
              [-26, -8],
              [22, -8],
            ],
          },
        ),
        104,
        FEET,
        SIZE,
      ) +
      food('luggage', 62, FEET - 30, 64),
  ),
  header('image/dkm/preferredStore/selection', () => ownStore(DKM, CAST.emma)),
  header('image/rilo/preferredStore/selection', () => ownStore(RILO, CAST.tom)),
  header(
    'image/energyStations/OnboardingHeader',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.72, 0.34] }) +
      rect(46, 66, 12, 134, PETRAVA.dark) +
      rect(168, 66, 12, 134, PETRAVA.dark) +
      rect(20, 48, 196, 26, PETRAVA.main, 8) +
      rect(20, 66, 196, 8, LIME, 3) +
      place(pump(PETRAVA, '95'), 112, FLOOR + 10, 0.66) +
      place(tree(104), 366, FLOOR + 2) +
      place(charger(PETRAVA), 322, FLOOR + 10, 0.78) +
      road(WIDTH, FLOOR + 10, 130) +
      place(car(CORAL), 206, FEET + 8, 0.8) +
      stroke(`M322 ${FLOOR - 46}C346 ${FLOOR - 20} 336 ${FLOOR + 24} 306 ${FLOOR + 18}`, INK, 5),
  ),
  header(
    'image/home/passAlongHeader',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { sun: [0.88, 0.2] }) +
      place(
        person(CAST.amina, { right: [68, -204], left: [-44, -150], gaze: 0.7 }),
        112,
        FEET,
        SIZE,
      ) +
      place(
        person(CAST.louis, { left: [-68, -204], right: [44, -150], gaze: -0.7 }),
        264,
        FEET,
        SIZE,
      ) +
      place(plant(CORAL), 188, 143, 1.06),
  ),
  header(
    'image/onboarding/country/topBackground',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR + LOWER, { trees: false, sun: [0.5, -1] }) +
      place(tree(118), 188, FLOOR + LOWER + 4) +
      place(flagPole(BELGIUM), 30, 62 + LOWER, 0.72) +
      place(flagPole(FRANCE), 300, 62 + LOWER, 0.72) +
      place(store(YELTO, 210), 88, FLOOR + LOWER + 8, 0.68) +
      place(store(DKM, 210), 288, FLOOR + LOWER + 8, 0.68) +
      place(pavement, 0, LOWER) +
      place(
        person(CAST.grace, {
          left: [-44, -150],
          right: [52, -152],
          gaze: 0.5,
          feet: [
            [-24, -8],
            [20, -8],
          ],
        }),
        180,
        FEET + LOWER + 2,
        SIZE,
      ) +
      place(groceryBag(), 212, FEET + LOWER - 36, 0.34),
  ),
  header(
    'image/payment/seamlessPayOnboardingHeader',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, YELTO) +
      place(receipt(120, CORAL), 318, 40, 0.94) +
      place(bankCard(YELTO.main, YELTO.soft), 276, 178, 1.02, { turn: -10 }) +
      place(person(CAST.lea, { right: [64, -230], left: [-44, -150], gaze: 0.7 }), 92, FEET, SIZE) +
      place(
        phone(
          rect(0, 0, 108, 228, CREAM, 15) +
            place(yeltoMark(46), 54, 74) +
            textLines(24, 116, [60, 40], LINE, 14, 7) +
            rect(14, 180, 80, 24, YELTO.main, 12),
        ),
        184,
        130,
        0.86,
        { turn: 5 },
      ) +
      place(doneBadge(44), 230, 58),
  ),
  header(
    'image/pekto/onboarding/selection',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.94, 0.1] }) +
      place(store(PEKTO, 210), 84, FLOOR + 8, 0.7) +
      place(house(CREAM, CORAL), 322, FLOOR + 8, 0.86) +
      pavement +
      place(van(PEKTO), 300, FEET - 2, 0.46) +
      place(
        person(CAST.noor, { right: [44, -192], left: [-44, -192] }) +
          place(groceryBag(), 0, -150, 0.66),
        186,
        FEET + 2,
        SIZE,
      ),
  ),
  header('image/shareList/dkm', () => sharedList(DKM, CAST.noor, { ...CAST.tom, top: '#4C88BE' })),
  header('image/shareList/transversal', () => sharedList(YELTO, CAST.sam, CAST.lea)),
];
