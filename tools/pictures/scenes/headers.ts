/** Pictures across the top of a page. Their lower edge is cut by an ellipse, so the ground runs on below the scene. */
import { circle, lettering, place, rect, shape, stroke } from '../draw.ts';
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
  bolt,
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
  store,
  textLines,
  tree,
  yeltoMark,
  yeltoShape,
} from '../props.ts';

const WIDTH = 375;
const HEIGHT = 315;
const FLOOR = 196;
const FEET = 234;
const SIZE = 0.56;
const header = (file: string, draw: () => string): Picture => ({
  file: `${file}.png`,
  width: WIDTH,
  height: HEIGHT,
  density: 3,
  draw,
});

/** Someone waves before the store of their choice. */
const ownStore = (brand: Brand, letter: string, look: Look) =>
  outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.12, 0.36] }) +
  place(tree(130), 50, FLOOR + 2) +
  place(tree(104), 352, FLOOR + 2) +
  place(store(brand, 260, lettering(letter, 0, -176, 34, WHITE)), 212, FLOOR + 8, 0.82) +
  rect(0, FLOOR + 6, WIDTH, 140, '#E4E7F0') +
  rect(0, FLOOR + 6, WIDTH, 5, '#D2D6E4') +
  place(person(look, { right: [84, -300], left: [-44, -150], gaze: 0.4 }), 92, FEET, SIZE) +
  place(pin(74, CORAL), 212, 24 + 52);

/** Two people and one list between them. */
const sharedList = (brand: Brand, one: Look, other: Look) =>
  interior(WIDTH, HEIGHT, FLOOR, brand) +
  place(plant(CORAL), 344, FLOOR + 10, 0.8) +
  place(person(one, { right: [74, -226], left: [-44, -150], gaze: 0.8 }), 88, FEET, SIZE) +
  place(person(other, { left: [-74, -226], right: [44, -150], gaze: -0.8 }), 292, FEET, SIZE) +
  place(shoppingList(brand.main, 3), 190, 128, 0.94, { turn: -3 }) +
  place(heart(34, WHITE), 250, 56, 1.3) +
  place(heart(34, CORAL), 250, 56);

const flag = (x: number, colors: string[]) =>
  colors.map((color, index) => rect(x + index * 15, 0, 15.3, 30, color)).join('');

export const headers: Picture[] = [
  header(
    'illustrations/permission/notificationsHeader',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, YELTO) +
      place(plant(CORAL), 40, FLOOR + 12, 0.8) +
      place(
        person(CAST.emma, { right: [60, -232], left: [-44, -150], gaze: 0.6 }),
        112,
        FEET,
        SIZE,
      ) +
      place(
        phone(rect(0, 0, 108, 228, YELTO.light, 15) + textLines(34, 44, [40], WHITE, 10, 10)),
        228,
        134,
        0.78,
      ) +
      rect(176, 92, 142, 36, WHITE, 12) +
      place(yeltoMark(22), 196, 110) +
      textLines(214, 101, [80, 54], LINE, 12, 6) +
      rect(186, 136, 142, 36, WHITE, 12) +
      place(food('shopping-bags', 0, 0, 24), 206, 154) +
      textLines(224, 145, [66, 84], LINE, 12, 6) +
      place(bell(), 294, 62, 0.44, { turn: 14 }) +
      circle(312, 40, 10, CORAL),
  ),
  header(
    'illustrations/setup/change-country',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false }) +
      place(tree(120), 36, FLOOR + 2) +
      place(house(CREAM, CORAL), 318, FLOOR + 6, 0.72) +
      rect(0, FLOOR + 8, WIDTH, 140, '#E4E7F0') +
      rect(204, 52, 9, FEET - 56, WOOD_DARK, 4) +
      shape('M150 66H250L268 87L250 108H150Z', WHITE) +
      place(flag(0, [INK, SUN, RED]), 176, 72) +
      shape('M266 120H166L148 141L166 162H266Z', WHITE) +
      place(flag(0, ['#24408E', '#FFFFFF', RED]) + rect(0, 0, 45, 30, 'none'), 196, 126) +
      stroke('M196 126.500h45M196 155.500h45', LINE, 1) +
      place(
        person(
          { ...CAST.sam, top: YELTO.main },
          {
            right: [70, -250],
            left: [-58, -150],
            gaze: 0.8,
            feet: [
              [-26, -8],
              [22, -8],
            ],
          },
        ),
        106,
        FEET,
        SIZE,
      ) +
      place(food('luggage', 0, 0, 62), 62, FEET - 30),
  ),
  header('image/dkm/preferredStore/selection', () => ownStore(DKM, 'H', CAST.emma)),
  header('image/rilo/preferredStore/selection', () => ownStore(RILO, 'R', CAST.tom)),
  header(
    'image/energyStations/OnboardingHeader',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.5, 0.3] }) +
      rect(46, 66, 12, 134, PETRAVA.dark) +
      rect(168, 66, 12, 134, PETRAVA.dark) +
      rect(20, 48, 196, 26, PETRAVA.main, 8) +
      rect(20, 66, 196, 8, LIME, 3) +
      place(pump(PETRAVA, '95'), 112, FLOOR + 10, 0.66) +
      place(charger(PETRAVA), 322, FLOOR + 10, 0.74) +
      place(tree(96), 366, FLOOR + 2) +
      road(WIDTH, FLOOR + 10, 130) +
      place(car(CORAL), 216, FEET + 8, 0.78) +
      stroke(`M322 ${FLOOR - 42}C296 ${FLOOR - 20} 322 ${FLOOR + 20} 300 ${FLOOR + 18}`, INK, 5) +
      place(bolt(30, SUN), 322, 34),
  ),
  header(
    'image/home/passAlongHeader',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR) +
      place(
        person(CAST.amina, { right: [70, -214], left: [-44, -150], gaze: 0.7 }),
        118,
        FEET,
        SIZE,
      ) +
      place(
        person(CAST.louis, { left: [-70, -214], right: [44, -150], gaze: -0.7 }),
        258,
        FEET,
        SIZE,
      ) +
      food('seedling', 188, 108, 66) +
      place(yeltoShape(40, YELTO.main), 232, 66) +
      place(yeltoShape(26, SUN), 140, 62) +
      place(yeltoShape(20, CORAL), 196, 46),
  ),
  header(
    'image/onboarding/country/topBackground',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.52, 0.34] }) +
      place(tree(112), 188, FLOOR + 4) +
      place(tree(84), 22, FLOOR + 4) +
      place(
        store(YELTO, 210, place(yeltoMark(32, WHITE, YELTO.main), 0, -188)),
        96,
        FLOOR + 8,
        0.74,
      ) +
      place(store(DKM, 210, lettering('H', 0, -176, 34, WHITE)), 286, FLOOR + 8, 0.74) +
      rect(0, FLOOR + 6, WIDTH, 140, '#E4E7F0') +
      place(
        person(CAST.grace, {
          left: [-44, -150],
          right: [44, -150],
          gaze: 0.5,
          feet: [
            [-24, -8],
            [20, -8],
          ],
        }) + place(groceryBag(), 62, -66, 0.5),
        164,
        FEET + 2,
        SIZE,
      ) +
      place(pin(60, CORAL), 96, 52) +
      place(pin(60, PEKTO.light), 286, 52),
  ),
  header(
    'image/payment/seamlessPayOnboardingHeader',
    () =>
      interior(WIDTH, HEIGHT, FLOOR, YELTO) +
      place(receipt(130, CORAL), 310, 56, 0.9) +
      place(bankCard(YELTO.main, YELTO.soft), 268, 168, 0.96, { turn: -10 }) +
      place(person(CAST.lea, { right: [64, -230], left: [-44, -150], gaze: 0.7 }), 96, FEET, SIZE) +
      place(
        phone(
          rect(0, 0, 108, 228, CREAM, 15) +
            place(yeltoMark(46), 54, 74) +
            textLines(24, 116, [60, 40], LINE, 14, 7) +
            rect(14, 180, 80, 24, YELTO.main, 12),
        ),
        182,
        126,
        0.8,
        { turn: 5 },
      ) +
      place(doneBadge(42), 222, 62),
  ),
  header(
    'image/pekto/onboarding/selection',
    () =>
      outdoors(WIDTH, HEIGHT, FLOOR, { trees: false, sun: [0.5, 0.3] }) +
      place(store(PEKTO, 220, lettering('P', 0, -176, 34, WHITE)), 84, FLOOR + 8, 0.72) +
      place(house(CREAM, CORAL), 306, FLOOR + 8, 0.86) +
      place(tree(90), 222, FLOOR + 2) +
      rect(0, FLOOR + 6, WIDTH, 140, '#E4E7F0') +
      place(
        person(CAST.noor, { right: [46, -190], left: [-40, -190] }) +
          place(groceryBag(), 4, -146, 0.66),
        190,
        FEET + 2,
        SIZE,
      ) +
      stroke(
        'M150 196q-14 -12 -30 -4M118 182l1 11l10 1M232 196q14 -12 30 -4M264 182l-1 11l-10 1',
        PEKTO.main,
        5,
      ),
  ),
  header('image/shareList/dkm', () => sharedList(DKM, CAST.noor, { ...CAST.tom, top: '#4C88BE' })),
  header('image/shareList/transversal', () => sharedList(YELTO, CAST.sam, CAST.lea)),
];
