/** Pictures on cards, banners and in lists. */
import { circle, lettering, mix, place, rect, shape, stroke } from '../draw.ts';
import { food } from '../food.ts';
import {
  CORAL,
  CREAM,
  DKM,
  INK,
  LEAF,
  LIME,
  LINE,
  PEKTO,
  PETRAVA,
  RILO,
  SKIN,
  SUN,
  WHITE,
  WOOD,
  YELTO,
  type Brand,
} from '../palette.ts';
import { CAST, person } from '../people.ts';
import { OWN_SIZE, type Picture } from '../picture.ts';
import { interior, light, outdoors, road, spot } from '../backdrops.ts';
import {
  basket,
  bowl,
  car,
  check,
  confetti,
  doneBadge,
  phoneInHand,
  pump,
  shelves,
  shoppingList,
  store,
  tree,
  trolley,
  produce,
  yeltoMark,
  yeltoShape,
} from '../props.ts';

const card = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 320,
  height: 134,
  density: 3,
  draw,
});
const thumbnail = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 100,
  height: 120,
  density: 3,
  draw,
});
const shop = (file: string, draw: () => string): Picture => ({
  file: `${file}.png`,
  width: 320,
  height: 200,
  density: 2,
  draw,
});
const banner = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 390,
  height: 96,
  density: 3,
  draw,
});
const own = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 240,
  height: 200,
  density: OWN_SIZE,
  draw,
});

/** A shop's card: its goods on its colour. The brand's logo covers the middle of the lower edge. */
const shopCard = (brand: Brand, scene: string) =>
  rect(0, 0, 320, 200, brand.main) +
  circle(250, 40, 130, brand.light, 0.5) +
  circle(250, 40, 84, WHITE, 0.16) +
  light(150, 200, 60, 0.1) +
  scene +
  rect(0, 176, 320, 24, brand.deep);

const quietCard = (ground: string, dark: string, pale: string) =>
  rect(0, 0, 320, 200, ground) +
  circle(250, 40, 130, pale, 0.5) +
  rect(0, 176, 320, 24, dark) +
  place(
    shape('M-110 0V-92H110V0Z', pale) +
      Array.from({ length: 8 }, (_, index) =>
        shape(`M${-120 + index * 30} -104h30v26a15 15 0 0 1 -30 0Z`, index % 2 ? WHITE : dark),
      ).join('') +
      rect(-92, -62, 92, 48, WHITE, 4, 0.6) +
      rect(34, -66, 48, 66, dark, 4, 0.6),
    160,
    176,
  );

/** Calm stripes and leaves under white text: their darkest and lightest parts stay close together. */
const textBanner = (color: string) =>
  rect(0, 0, 390, 96, color) +
  place(yeltoShape(150, mix(color, INK, 0.1)), 336, 30) +
  place(yeltoShape(60, mix(color, INK, 0.18)), 250, 92) +
  place(yeltoShape(34, mix(color, INK, 0.1)), 28, 4) +
  stroke('M-10 96Q120 40 250 100', mix(color, INK, 0.08), 14);

const allDone = (brand: Brand) =>
  place(spot(190, { ground: brand.pale, floor: mix(brand.pale, brand.soft, 0.55) }), 120, 102) +
  place(confetti(92, [SUN, CORAL, LIME, brand.main], 6, 16), 120, 92) +
  place(shoppingList(brand.main, 4), 112, 98, 0.92, { turn: -5 }) +
  place(doneBadge(50), 176, 158);

const fuelStop = (scale: number, x: number, y: number) => place(pump(PETRAVA, '95'), x, y, scale);

export const cards: Picture[] = [
  card(
    'home/carousel/dkmList',
    () =>
      rect(0, 0, 320, 134, DKM.pale) +
      circle(214, 56, 104, DKM.mist) +
      place(shelves(340, 2, 54, WOOD, 12), -10, 0) +
      rect(0, 0, 320, 134, DKM.pale, 0, 0.45) +
      light(190, 134, 50, 0.24) +
      rect(0, 112, 320, 22, DKM.soft) +
      place(trolley(DKM, produce(['bread', 'leafy-green', 'tomato', 'carrot'])), 232, 128, 0.6) +
      place(person(CAST.emma, { left: [70, -172], right: [84, -176], gaze: 0.7 }), 186, 214, 0.6) +
      place(shoppingList(DKM.main, 3), 74, 72, 0.66, { turn: -6 }),
  ),
  card(
    'home/carousel/fueling',
    () =>
      outdoors(320, 134, 96, { trees: false, sun: [0.82, 0.3] }) +
      place(tree(64), 20, 98) +
      place(tree(50), 300, 98) +
      rect(52, 10, 136, 16, PETRAVA.main, 6) +
      rect(52, 22, 136, 5, LIME, 2) +
      rect(66, 24, 8, 76, PETRAVA.dark) +
      rect(166, 24, 8, 76, PETRAVA.dark) +
      fuelStop(0.4, 118, 104) +
      road(320, 102, 40) +
      place(car(CORAL), 214, 122, 0.62),
  ),
  card(
    'home/carousel/seamlessPay',
    () =>
      rect(0, 0, 320, 134, YELTO.pale) +
      circle(160, 60, 108, YELTO.mist) +
      light(200, 134, 50, 0.3) +
      place(
        phoneInHand(
          rect(0, 0, 108, 228, CREAM, 15) +
            place(yeltoMark(40), 54, 66) +
            rect(14, 110, 80, 26, YELTO.main, 13) +
            place(check(18, WHITE), 54, 123),
          SKIN.brown,
          SUN,
        ),
        150,
        78,
        0.54,
        { turn: -8 },
      ) +
      place(confetti(42, [SUN, CORAL, YELTO.main], 3, 12), 232, 56) +
      place(doneBadge(44), 232, 56) +
      food('shopping-bags', 62, 86, 62),
  ),
  card(
    'home/foodPreferencesHeader',
    () =>
      rect(0, 0, 320, 134, YELTO.pale) +
      circle(160, 70, 110, YELTO.mist) +
      light(200, 134, 50, 0.3) +
      rect(0, 112, 320, 22, WOOD) +
      place(
        bowl(
          YELTO.main,
          food('green-salad', 0, -64, 100) +
            food('avocado', -38, -80, 44, -16) +
            food('tomato', 40, -78, 38),
        ),
        160,
        114,
        0.94,
      ) +
      [
        ['carrot', 38, 84, 52, -14],
        ['glass-of-milk', 82, 88, 44, 0],
        ['peanuts', 238, 96, 36, 10],
        ['egg', 272, 94, 34, 0],
        ['bread', 300, 88, 44, 0],
      ]
        .map(([name, x, y, size, turn]) =>
          food(name as string, x as number, y as number, size as number, turn as number),
        )
        .join(''),
  ),
  thumbnail(
    'home/passAlongFeatureCardMedium',
    () =>
      rect(0, 0, 100, 120, YELTO.pale) +
      circle(50, 54, 44, YELTO.mist) +
      shape('M0 92Q50 78 100 92V120H0Z', LEAF) +
      food('seedling', 50, 64, 58) +
      place(yeltoShape(24, YELTO.main), 24, 24) +
      place(yeltoShape(17, SUN), 78, 30) +
      place(yeltoShape(11, CORAL), 62, 14),
  ),
  thumbnail(
    'home/petrava24FeatureCardMedium',
    () =>
      rect(0, 0, 100, 120, PETRAVA.pale) +
      circle(54, 50, 44, WHITE, 0.5) +
      rect(0, 100, 100, 20, '#8A94AD') +
      fuelStop(0.42, 36, 102) +
      place(car(CORAL), 92, 112, 0.44),
  ),
  shop('icons/Shops/dkm-background-new', () =>
    shopCard(
      DKM,
      place(trolley(DKM, produce(['bread', 'leafy-green', 'tomato', 'carrot'])), 60, 178, 0.72) +
        place(shelves(170, 3, 50, DKM.dark, 8), 168, 14),
    ),
  ),
  shop('icons/Shops/pekto-background-new', () =>
    shopCard(
      PEKTO,
      place(
        basket(PEKTO, produce(['bread', 'leafy-green', 'tomato', 'carrot', 'red-apple'])),
        160,
        150,
        1.1,
      ),
    ),
  ),
  shop('icons/Shops/rilo-background', () =>
    shopCard(
      RILO,
      place(store(RILO, 250, lettering('R', 0, -176, 34, WHITE)), 160, 178, 0.74) +
        food('sunflower', 34, 152, 54) +
        food('tulip', 288, 152, 52),
    ),
  ),
  shop('icons/Shops/petrava24-background', () =>
    shopCard(PETRAVA, fuelStop(0.78, 66, 178) + place(car(CORAL), 220, 180, 0.72)),
  ),
  shop('icons/Shops/partner-background', () =>
    shopCard(
      YELTO,
      food('shopping-bags', 160, 92, 110) +
        food('wrapped-gift', 52, 132, 74) +
        food('bouquet', 270, 122, 84),
    ),
  ),
  shop('image/shops/disabled-background-new', () => quietCard('#DDE1EB', '#A9B2C6', '#EEF0F6')),
  shop('image/shops/disabled-background', () => quietCard('#E8EAF1', '#BBC1D3', '#F6F7FB')),
  shop('image/shops/partner-backup-background', () =>
    quietCard(YELTO.pale, YELTO.light, YELTO.mist),
  ),
  banner('dkm/preferredStore/banner', () => textBanner('#B85A22')),
  banner('rilo/preferredStore/banner', () => textBanner('#4A75BD')),
  own('emptyStates/dkm-shopping-list-checked', () => allDone(DKM)),
  own('emptyStates/shopping-list-checked', () => allDone(YELTO)),
  {
    file: 'image/pekto/reservations-background.png',
    width: 390,
    height: 200,
    density: 3,
    draw: () =>
      interior(390, 200, 156, PEKTO) +
      place(shelves(150, 2, 62, WOOD, 14), 10, 16) +
      place(
        rect(-56, -56, 112, 104, WHITE, 14) +
          rect(-56, -56, 112, 30, PEKTO.main, 14) +
          rect(-56, -40, 112, 14, PEKTO.main) +
          rect(-34, -66, 8, 22, INK, 4) +
          rect(26, -66, 8, 22, INK, 4) +
          [0, 1, 2, 3, 4, 5, 6, 7]
            .map((index) =>
              rect(
                -44 + (index % 4) * 24,
                -14 + Math.floor(index / 4) * 26,
                16,
                16,
                index === 5 ? CORAL : LINE,
                5,
              ),
            )
            .join(''),
        218,
        92,
      ) +
      place(basket(PEKTO, produce(['bread', 'leafy-green', 'tomato'])), 322, 182, 0.66),
  },
];
