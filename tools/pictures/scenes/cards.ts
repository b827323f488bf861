/** Pictures on cards, banners and in lists. */
import { circle, mix, place, rect, shape, stroke } from '../draw.ts';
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
  phone,
  pump,
  shelves,
  shoppingList,
  tree,
  trolley,
  produce,
  yeltoMark,
  yeltoShape,
} from '../props.ts';
import { store } from '../store.ts';
import { productTiles } from '../places.ts';

/**
 * Scenes for this size use fixed coordinates and are not fitted to the width or height given here.
 * A counter drawn as rect(0, 112, 320, 22), for example, ends exactly on the lower edge, 112 + 22
 * = 134. Changing the size means going through those numbers as well. The drawing is passed on as
 * a function, so making the list draws nothing yet.
 */
const card = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 320,
  height: 134,
  density: 3,
  draw,
});
/**
 * Upright, 100 by 120. The scenes close their ground at 120 themselves: the hill by its path down
 * to V120, the road by 100 + 20. The name is given without the image folder and without the
 * ending.
 */
const thumbnail = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 100,
  height: 120,
  density: 3,
  draw,
});
/**
 * Adds only the ending, unlike the helpers that also put image/ in front, because these files lie
 * in two trees. A caller must give the whole path, either icons/Shops/ or image/shops/. The size
 * is also written out in shopCard and quietCard, whose lower strip runs from 150 to 168, so the
 * three have to change together.
 */
const shop = (file: string, draw: () => string): Picture => ({
  file: `${file}.png`,
  width: 320,
  height: 168,
  density: 2,
  draw,
});
/**
 * textBanner fills exactly this 390 by 96 area. Its circles and its stripe run past the edges, so
 * a larger picture would show bare ground beyond the coloured rectangle.
 */
const banner = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 390,
  height: 96,
  density: 3,
  draw,
});
/**
 * The density is the shared OWN_SIZE and not a number as in the other helpers. The 240 by 200 area
 * is what allDone places its things in, with the middle of its ground at 120, 102.
 */
const own = (file: string, draw: () => string): Picture => ({
  file: `image/${file}.png`,
  width: 240,
  height: 200,
  density: OWN_SIZE,
  draw,
});

/** A shop's card: its goods on its colour. The shop's logo covers the middle of the lower edge. */
const shopCard = (brand: Brand, scene: string) =>
  rect(0, 0, 320, 168, brand.main) +
  circle(250, 30, 130, brand.light, 0.5) +
  circle(250, 30, 84, WHITE, 0.16) +
  light(150, 168, 60, 0.1) +
  scene +
  rect(0, 150, 320, 18, brand.deep);

/** A brand's things in light tones, to be seen on its own colour. */
const onOwnColor = (brand: Brand): Brand => ({
  ...brand,
  main: WHITE,
  deep: brand.pale,
  light: brand.pale,
  dark: brand.mist,
});

/** A closed shop, without any colour of its own. */
const quietCard = (ground: string, dark: string, pale: string) =>
  rect(0, 0, 320, 168, ground) +
  circle(250, 30, 130, pale, 0.5) +
  rect(0, 150, 320, 18, dark) +
  place(
    shape('M-110 0V-92H110V0Z', pale) +
      rect(-122, -126, 244, 26, dark, 5) +
      Array.from({ length: 8 }, (_, index) =>
        shape(`M${-120 + index * 30} -104h30v26a15 15 0 0 1 -30 0Z`, index % 2 ? WHITE : dark),
      ).join('') +
      rect(-92, -62, 92, 48, WHITE, 4, 0.6) +
      rect(34, -66, 48, 66, dark, 4, 0.6),
    160,
    150,
  );

/** Calm stripes and leaves under white text: their darkest and lightest parts stay close together. */
const textBanner = (color: string) =>
  rect(0, 0, 390, 96, color) +
  circle(344, 20, 74, mix(color, INK, 0.08)) +
  circle(268, 96, 30, mix(color, INK, 0.14)) +
  circle(30, 4, 20, mix(color, INK, 0.08)) +
  stroke('M-10 96Q120 40 250 100', mix(color, INK, 0.06), 14);

/**
 * Painted from back to front: ground, confetti, list, badge. The badge comes last so that it lies
 * over the lower right of the list. Its centre at 176, 158 is 64 to the right of the list's place
 * and 60 below it. Only the tones come from the brand, so both empty states keep the same
 * arrangement.
 */
const allDone = (brand: Brand) =>
  place(spot(190, { ground: brand.pale, floor: mix(brand.pale, brand.soft, 0.55) }), 120, 102) +
  place(confetti(84, [SUN, CORAL, LIME, brand.main], 6, 16), 120, 100) +
  place(shoppingList(brand.main, 4), 112, 98, 0.92, { turn: -5 }) +
  place(doneBadge(50), 176, 158);

/**
 * The scale comes first here, whereas place takes it after x and y. fuelStop(0.4, 118, 104)
 * therefore puts the pump at 118, 104 at four tenths of its size.
 */
const fuelStop = (scale: number, x: number, y: number) => place(pump(PETRAVA, '95'), x, y, scale);

/**
 * In every scene what comes later covers what came before. On the dkmList card a pale layer at
 * 0.45 lies over the shelves, so they fade behind the trolley and the list, which follow it. In
 * shopCard the strip from 150 down is painted after the scene, so things placed at 152 have their
 * last two units hidden and seem to stand behind it. Things in the shop's own main colour would
 * vanish on that ground, hence onOwnColor and the changed tones for the pump. The rilo card
 * changes the tones of the ground instead, and its store keeps the real ones.
 */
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
      place(trolley(DKM), 220, 128, 0.66) +
      place(shoppingList(DKM.main, 3), 84, 72, 0.68, { turn: -6 }),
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
      rect(0, 112, 320, 22, YELTO.soft) +
      food('shopping-bags', 62, 91, 66) +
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
      place(doneBadge(44), 232, 56),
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
          food('leafy-green', -14, -82, 62, -24) +
            food('leafy-green', 24, -80, 58, 24) +
            food('avocado', -46, -76, 44, -16) +
            food('tomato', 50, -74, 36),
        ),
        160,
        114,
        0.94,
      ) +
      [
        ['carrot', 26, 98, 46, -14],
        ['glass-of-milk', 64, 95, 46, 0],
        ['egg', 245, 104, 30, 0],
        ['peanuts', 270, 108, 28, 10],
        ['bread', 301, 96, 38, 0],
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
      food('seedling', 50, 65, 62) +
      shape('M0 92Q50 78 100 92V120H0Z', LEAF) +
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
      place(trolley(onOwnColor(DKM)), 88, 152, 0.66) +
        place(shelves(104, 2, 54, DKM.night, 8), 208, 20),
    ),
  ),
  shop('icons/Shops/pekto-background-new', () =>
    shopCard(
      PEKTO,
      place(
        basket(onOwnColor(PEKTO), produce(['bread', 'leafy-green', 'tomato', 'carrot'])),
        78,
        152,
        0.74,
      ) +
        place(
          phone(rect(0, 0, 108, 228, PEKTO.mist, 15) + productTiles(PEKTO.main)),
          252,
          92,
          0.62,
          { turn: 8 },
        ),
    ),
  ),
  shop('icons/Shops/rilo-background', () =>
    shopCard(
      { ...RILO, main: RILO.light, light: RILO.soft, deep: RILO.dark },
      place(store(RILO, 250), 160, 150, 0.66) +
        food('sunflower', 34, 128, 50) +
        food('tulip', 290, 128, 48),
    ),
  ),
  shop('icons/Shops/petrava24-background', () =>
    shopCard(
      PETRAVA,
      place(pump({ ...PETRAVA, main: PETRAVA.light, dark: PETRAVA.night }, '95'), 62, 150, 0.68) +
        place(car(CORAL), 226, 152, 0.64),
    ),
  ),
  shop('icons/Shops/partner-background', () =>
    shopCard(
      YELTO,
      food('shopping-bags', 160, 92, 124) +
        food('wrapped-gift', 50, 116, 78) +
        food('bouquet', 270, 112, 84),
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
    // The calendar is drawn around its own origin and then moved to 218, 92. Its lower bar, from
    // -40 to -26, squares off the rounded corners of the coloured head. The days stand four to a
    // row: index % 4 gives the column and Math.floor(index / 4) the row. Index 5 is column 1, row
    // 1, so the coral day lies at -44 + 24 = -20 and -14 + 26 = 12. The last column ends at -44 +
    // 72 + 16 = 44, which leaves 12 on either side of the sheet.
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
