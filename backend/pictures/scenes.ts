/*
 * Composes SVG pictures from coloured shapes and named things: editorial scenes, round or bare
 * icons, store fronts and partner logos. Each drawing function looks its name up, in a table or by
 * comparison, and returns null when it is unknown, which the picture route turns into a 404.
 * Scenes share one layout in fractions of the picture, while icons, fronts and logos use fixed
 * coordinates. Parts are painted in the order given, so later ones cover earlier ones.
 */
import { circle, path, rect, shade, svg, thing } from './drawing.ts';

/**
 * Things are listed by importance, since their index picks the place in LAYOUT. A scene without a
 * size becomes 800 by 450.
 */
type Scene = { color: string; things: readonly string[]; width?: number; height?: number };

/** Pictures of the editorial content: things on a coloured ground, all laid out alike. */
export const SCENES: Record<string, Scene> = {
  welcome: {
    color: '#00AB9E',
    things: ['shopping-bags', 'avocado', 'baguette-bread', 'red-apple', 'leafy-green'],
    width: 780,
    height: 900,
  },
  preferences: {
    color: '#7DB14B',
    things: ['green-salad', 'avocado', 'peanuts', 'glass-of-milk', 'egg'],
  },
  charging: {
    color: '#2B6CB0',
    things: ['automobile', 'electric-plug', 'fuel-pump', 'high-voltage', 'world-map'],
  },
  partner: {
    color: '#2C5AA0',
    things: ['pill', 'lotion-bottle', 'adhesive-bandage', 'soap', 'thermometer'],
  },
  'partner-welcome': {
    color: '#2C5AA0',
    things: ['package', 'lotion-bottle', 'pill', 'red-heart', 'soap'],
    height: 520,
  },
  'partner-button': {
    color: '#2C5AA0',
    things: ['pill', 'lotion-bottle', 'red-heart'],
    width: 320,
    height: 320,
  },
  'onboarding-offers': {
    color: '#E4572E',
    things: ['shopping-cart', 'strawberry', 'hot-beverage', 'pizza', 'grapes'],
    height: 640,
  },
  'onboarding-recipes': {
    color: '#4F9D69',
    things: ['shallow-pan-of-food', 'garlic', 'tomato', 'herb', 'lemon'],
    height: 640,
  },
  'offers-fresh': {
    color: '#6FAE4E',
    things: ['basket', 'broccoli', 'tomato', 'strawberry', 'carrot'],
  },
  'offers-breakfast': {
    color: '#E9A23B',
    things: ['croissant', 'hot-beverage', 'honey-pot', 'egg', 'banana'],
  },
  'offers-party': {
    color: '#8F4B8B',
    things: ['clinking-glasses', 'olive', 'cheese-wedge', 'pretzel', 'grapes'],
  },
  'folder-week': {
    color: '#D9483B',
    things: ['shopping-cart', 'red-apple', 'bread', 'cheese-wedge', 'fish'],
    width: 994,
    height: 552,
  },
  'folder-stock': {
    color: '#3D7EA6',
    things: ['package', 'spaghetti', 'canned-food', 'roll-of-paper', 'hot-beverage'],
    width: 994,
    height: 552,
  },
  'folder-organic': {
    color: '#5B8C3E',
    things: ['sheaf-of-rice', 'carrot', 'egg', 'honey-pot', 'avocado'],
    width: 994,
    height: 552,
  },
  'folder-coming': {
    color: '#8A5A9E',
    things: ['wrapped-gift', 'wine-glass', 'chocolate-bar', 'cheese-wedge', 'grapes'],
    width: 994,
    height: 552,
  },
  delivery: {
    color: '#2F9E8F',
    things: ['delivery-truck', 'package', 'house', 'broccoli', 'baguette-bread'],
  },
  'season-1': {
    color: '#B5533C',
    things: ['pear', 'red-apple', 'green-apple', 'fallen-leaf', 'basket'],
    width: 540,
    height: 960,
  },
  'season-2': {
    color: '#5C8D4F',
    things: ['leafy-green', 'carrot', 'potato', 'onion', 'garlic'],
    width: 540,
    height: 960,
  },
  'dinner-1': {
    color: '#D98E32',
    things: ['spaghetti', 'tomato', 'herb', 'shrimp', 'garlic'],
    width: 540,
    height: 960,
  },
  'dinner-2': {
    color: '#A8563A',
    things: ['pot-of-food', 'beans', 'bell-pepper', 'onion', 'cooked-rice'],
    width: 540,
    height: 960,
  },
  'party-1': {
    color: '#7A4E8C',
    things: ['falafel', 'olive', 'cheese-wedge', 'pretzel', 'shrimp'],
    width: 540,
    height: 960,
  },
  'party-2': {
    color: '#B08A3C',
    things: ['clinking-glasses', 'bottle-with-popping-cork', 'grapes', 'sparkles', 'strawberry'],
    width: 540,
    height: 960,
  },
};

/** Places of up to five things, as parts of the picture: the first is the largest. */
const LAYOUT = [
  [0.5, 0.5, 0.52, 0],
  [0.17, 0.32, 0.26, -12],
  [0.83, 0.3, 0.28, 10],
  [0.2, 0.76, 0.24, 8],
  [0.81, 0.77, 0.25, -8],
] as const;

/**
 * Serves both the scenes and the stories of the picture route. The own-key check keeps a name like
 * constructor from reaching drawThings.
 */
export const drawScene = (name: string) =>
  Object.hasOwn(SCENES, name) ? drawThings(SCENES[name]!) : null;

function drawThings({ color, things, width = 800, height = 450 }: Scene): string {
  // Sizes follow the shorter side, so things keep their proportions in wide and tall pictures
  // alike. At 800 by 450 the first thing measures 450 × 0.52 = 234; at 540 by 960 it measures 540
  // × 0.52 = 280.8.
  const short = Math.min(width, height);
  // Three circles in other shades of the scene's colour: one in the middle behind the largest
  // thing, and two near opposite corners that run over the edge.
  const ground =
    rect(0, 0, width, height, shade(color, 0.72)) +
    circle(width * 0.5, height * 0.5, short * 0.42, shade(color, 0.48)) +
    circle(width * 0.04, height * 0.08, short * 0.2, shade(color, 0.6)) +
    circle(width * 0.97, height * 0.95, short * 0.26, shade(color, 0.6));
  const placed = things.map((name, index) => {
    // Each row is x, y, size and turn. With the default size the second thing sits at 136, 144, is
    // 117 large and is turned by -12. Five is the limit: a sixth thing would find no row and the
    // destructuring would throw. Fewer are fine, as in partner-button, which uses the first three
    // places.
    const [x, y, size, turn] = LAYOUT[index]!;
    return thing(name, width * x, height * y, short * size, turn);
  });
  return svg(width, height, ground, ...placed);
}

type Icon = [thing: string, color: string];

/**
 * The keys are part of picture addresses. The box qrcode_featurebanner in contentBoxes.ts asks for
 * recipes by name, so renaming that key would leave its icon without a picture.
 */
const ICONS: Record<string, Icon> = {
  list: ['memo', '#F2A541'],
  offers: ['label', '#E4572E'],
  recipes: ['cooking', '#4F9D69'],
  season: ['fallen-leaf', '#B5533C'],
  dinner: ['cooking', '#D98E32'],
  party: ['party-popper', '#7A4E8C'],
};

/**
 * The circle has radius 80 in a picture of 160 by 160, so it touches all four sides and leaves the
 * corners empty.
 */
export const drawIcon = (name: string) =>
  drawSign(name, ([, color]) => circle(80, 80, 80, shade(color, 0.75)));

/** Without a ground, for places that bring their own. */
export const drawBareIcon = (name: string) => drawSign(name, () => '');

/**
 * Shared by both kinds of icon, which differ only in the ground. The ground comes first so that
 * the thing, 96 large and centred, lies on top of it.
 */
function drawSign(name: string, drawGround: (icon: Icon) => string): string | null {
  const icon = Object.hasOwn(ICONS, name) ? ICONS[name] : undefined;
  return icon ? svg(160, 160, drawGround(icon), thing(icon[0], 80, 80, 96)) : null;
}

/**
 * Keyed by brand in lower case, exactly as it has to appear in the address. The colour paints the
 * board, the door and half of the awning's strips.
 */
const FRONTS: Record<string, [color: string, sign: string]> = {
  harvel: ['#F5782D', 'shopping-cart'],
  qztharvel: ['#F5782D', 'shopping-cart'],
  rilo: ['#003CA4', 'basket'],
  terravi: ['#376FB7', 'leafy-green'],
  pikwell: ['#0055A2', 'package'],
  qztpekto: ['#0055A2', 'package'],
  petrava24: ['#005E75', 'fuel-pump'],
  cradlo: ['#E59AB0', 'teddy-bear'],
  wondrix: ['#7A4E8C', 'wrapped-gift'],
  zovin: ['#34495E', 't-shirt'],
  vinoteq: ['#7E3550', 'wine-glass'],
  nordo: ['#E5202E', 'bicycle'],
};

/** The front of a store in the colour of its brand. */
export function drawStore(brand: string): string | null {
  const front = Object.hasOwn(FRONTS, brand) ? FRONTS[brand] : undefined;
  if (!front) return null;
  const [color, sign] = front;
  // Ten strips of 52 make 520, the full width of the house, from x 140 to 660. Each runs down from
  // y 196 and ends in a half circle of radius 26, so its lowest point is 196 + 44 + 26 = 266. Even
  // indexes take the brand's colour, odd ones white.
  const awning = Array.from({ length: 10 }, (_, index) =>
    path(
      `M${140 + index * 52} 196 h52 v44 a26 26 0 0 1 -52 0 Z`,
      index % 2 === 0 ? color : '#FFFFFF',
    ),
  );
  // The order matters: the awning comes after the windows and the door because it hangs over their
  // upper edges, and the sign comes after its white disc. House, windows and door all end at y
  // 374, just below the top of the pavement at 372.
  return svg(
    800,
    450,
    rect(0, 0, 800, 450, '#DCEFF5'),
    circle(660, 90, 38, '#FFD45C'),
    rect(0, 372, 800, 78, '#C9D0DC'),
    rect(140, 110, 520, 264, '#FBF6EA', 8),
    rect(140, 110, 520, 90, color, 8),
    rect(180, 262, 150, 112, '#A9D3E3', 4),
    rect(470, 262, 150, 112, '#A9D3E3', 4),
    rect(352, 256, 96, 118, shade(color, -0.2), 4),
    ...awning,
    circle(400, 154, 40, '#FFFFFF'),
    thing(sign, 400, 154, 52),
    thing('deciduous-tree', 72, 318, 140),
    thing('deciduous-tree', 736, 328, 120),
  );
}

/**
 * Two bars of 28 by 76, both centred on 60, 60. It is a fragment without an svg element, so both
 * logos can place it in a picture of their own size.
 */
const CROSS =
  rect(0, 0, 120, 120, '#2C5AA0', 30) +
  rect(46, 22, 28, 76, '#FFFFFF', 8) +
  rect(22, 46, 76, 28, '#FFFFFF', 8);

/** Partner logos: a cross for the pharmacy. */
export function drawLogo(name: string): string | null {
  if (name === 'medivo') return svg(120, 120, CROSS);
  // Two rounded bars take the place of lettering. The upper one ends at 150 + 210 = 360, the right
  // edge, and together they are centred on the middle of the cross at y 60.
  if (name === 'medivo-wide')
    return svg(
      360,
      120,
      CROSS,
      rect(150, 34, 210, 18, '#2C5AA0', 9),
      rect(150, 68, 140, 18, '#8FB0DE', 9),
    );
  return null;
}
