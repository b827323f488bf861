import { DEPARTMENTS, HOUSE_BRANDS, type Department, type Shelf } from './assortment.ts';
import { text, type Language, type Text } from './language.ts';

export type Product = {
  /** Counted in the order in which articles joined; all that is invented about the product follows from it. */
  index: number;
  technicalNumber: string;
  commercialNumber: string;
  barcode: string;
  department: Department;
  shelf: Shelf;
  drawing: string;
  name: Text;
  brand: string;
  maker: Maker;
  content: string;
  /** In euro, for one piece or one kilogram. */
  price: number;
  /** How customers may take it in the stores. */
  orderUnit: 'Piece' | 'PieceOrKilogram' | 'Kilogram';
  /** Weight of one piece or portion in kilograms, for what is weighed. */
  pieceWeight: number | null;
  /** Pieces in a pack of the web shop; 1: it has no packs. */
  packSize: number;
  nutriScore: string | null;
  ecoScore: string | null;
  /** Per 100 g or 100 ml, in the order of `NUTRIENTS`; only what has to tell it does. */
  nutrition: readonly number[] | null;
  isFood: boolean;
  allergens: string[];
  isVegan: boolean;
  isVegetarian: boolean;
  isAlcohol: boolean;
};

type Maker = 'h' | 's' | 'b' | 'm';

/** What the makers ask, against the house brand. */
const PRICE_FACTOR: Record<Maker, number> = { h: 1, s: 0.74, b: 1.38, m: 1.27 };

const ALLERGENS: Record<string, string[]> = {
  G: ['Gluten'],
  M: ['Milk', 'Lactose'],
  E: ['Eggs'],
  N: ['Treenuts'],
  P: ['Peanuts'],
  S: ['Soy'],
  F: ['Fish'],
  C: ['Crustacean'],
  U: ['Mustard'],
  Y: ['Celery'],
  Z: ['Sesameseeds'],
  X: ['Sulphites'],
  O: ['Molluscs'],
};

export const PRODUCTS: readonly Product[] = numberAll(
  DEPARTMENTS.flatMap((department) =>
    department.shelves.flatMap((shelf) =>
      shelf.lines
        .trim()
        .split('\n')
        .flatMap((line) => readLine(line, department, shelf)),
    ),
  ),
);

/** The order of the shelves stays; only the numbers tell who came first. */
function numberAll(products: readonly Unnumbered[]): Product[] {
  const first = products.filter(({ isLater }) => !isLater).length;
  let [earlier, later] = [0, first];
  return products.map(({ isLater, ...product }) => ({
    ...product,
    ...numbers(isLater ? later++ : earlier++),
  }));
}

type Unnumbered = Omit<Product, 'index' | 'technicalNumber' | 'commercialNumber' | 'barcode'> & {
  isLater: boolean;
};

function readLine(line: string, department: Department, shelf: Shelf): Unnumbered[] {
  const isLater = line.trim().startsWith('+');
  const [drawing, nl, fr, en, content, price, scores, allergens, diet, makers, nutrition] = line
    .trim()
    .slice(isLater ? 1 : 0)
    .split('|') as string[];
  const [quantity, packSize] = content!.split(' +');
  const [, weighed, pieceWeight] = /^(kg|kilo) (.+)$/.exec(quantity!) ?? [];
  const score = (position: number) => (scores![position] === '-' ? null : scores![position]!);
  return [...makers!].map((letter) => {
    const maker = letter as Maker;
    return {
      isLater,
      department,
      shelf,
      drawing: drawing!,
      name: text(nl!, fr!, en!),
      brand: maker === 'm' ? shelf.maker : HOUSE_BRANDS[maker],
      maker,
      content: pieceWeight ? '1 kg' : quantity!,
      price: friendlyPrice(Number(price) * PRICE_FACTOR[maker]),
      orderUnit: weighed ? (weighed === 'kg' ? 'PieceOrKilogram' : 'Kilogram') : 'Piece',
      pieceWeight: pieceWeight ? Number(pieceWeight) : null,
      packSize: Number(packSize ?? 1),
      nutriScore: score(0),
      ecoScore: score(1),
      nutrition: nutrition?.split(' ').map(Number) ?? null,
      isFood: scores !== '--',
      allergens: [...allergens!].flatMap((code) => ALLERGENS[code]!),
      isVegan: diet!.includes('v'),
      isVegetarian: /[vg]/.test(diet!),
      isAlcohol: diet!.includes('a'),
    };
  });
}

/** Ends in a nine, as shops like it. */
export function friendlyPrice(price: number): number {
  return round(Math.max(0.29, Math.round(price * 10) / 10 - 0.01));
}

function numbers(index: number) {
  // Numbers that begin with 2 are kept for use inside shops, so none of them is on a real package.
  const digits = `2000${String(10_000 + index * 7)}000`;
  const sum = [...digits].reduce(
    (all, digit, place) => all + Number(digit) * (place % 2 === 0 ? 1 : 3),
    0,
  );
  return {
    index,
    technicalNumber: String(300_100 + index),
    commercialNumber: String(10_200 + index * 3),
    barcode: `${digits}${(10 - (sum % 10)) % 10}`,
  };
}

const shelfOrder = new Map(PRODUCTS.map((product, place) => [product, place]));
/** From the first shelf to the last. */
export const placeOnShelves = (product: Product) => shelfOrder.get(product)!;

const byTechnicalNumber = new Map(PRODUCTS.map((product) => [product.technicalNumber, product]));
const byCommercialNumber = new Map(PRODUCTS.map((product) => [product.commercialNumber, product]));

export const findProduct = (technicalNumber: string) => byTechnicalNumber.get(technicalNumber);
/** What is no longer sold is left out. */
export const findProducts = (technicalNumbers: readonly string[]) =>
  technicalNumbers.map(findProduct).filter((product) => product !== undefined);

export const findByCommercialNumber = (number: string) => byCommercialNumber.get(number);
export const findByBarcode = (barcode: string) =>
  PRODUCTS.find((product) => product.barcode === barcode.padStart(13, '0'));

export const fullName = ({ brand, name, content }: Product, language: Language) =>
  `${brand} ${name[language]} ${showContent(content, language)}`;

export function showContent(content: string, language: Language): string {
  const pieces = { nl: 'st', fr: 'pc', en: 'pcs' }[language];
  const local = content.replace(' st', ` ${pieces}`);
  return language === 'en' ? local : local.replace('.', ',');
}

export type Measure = 'Kilogram' | 'Liter' | 'Piece';

const MEASURES: Record<string, [Measure, number]> = {
  kg: ['Kilogram', 1],
  g: ['Kilogram', 0.001],
  L: ['Liter', 1],
  cl: ['Liter', 0.01],
  ml: ['Liter', 0.001],
  st: ['Piece', 1],
};

/** Quantity in the pack, in the unit that prices are compared by. */
export function measure({ content }: Product): { unit: Measure; quantity: number } {
  const [, packs = '1', amount, unit] = /^(?:(\d+) x )?([\d.]+) (\w+)$/.exec(content)!;
  const [name, factor] = MEASURES[unit!]!;
  return { unit: name, quantity: Number(packs) * Number(amount) * factor };
}

export function round(amount: number): number {
  return Math.round(amount * 100) / 100;
}

export function measurePrice(product: Product, price = product.price): number {
  return round(price / measure(product).quantity);
}

/** The same quantity in pieces and in kilograms, so that any minimum can be compared with it. */
export function inPiecesAndKilos(
  product: Product,
  quantity: number,
  unit: 'Pack' | 'Person' | 'Piece' | 'Weight' = 'Piece',
) {
  const { unit: measured, quantity: content } = measure(product);
  const weight = product.pieceWeight ?? (measured === 'Kilogram' ? content : 1);
  const pieces =
    unit === 'Weight' ? quantity / weight : quantity * (unit === 'Pack' ? product.packSize : 1);
  return { pieces: roundFinely(pieces), kilos: roundFinely(pieces * weight) };
}

/** Takes the noise of adding up away: 14.999999999999998 is 15. */
export const roundFinely = (quantity: number) => Math.round(quantity * 1000) / 1000;

/** How well it sells: 0 is the best. Spread evenly, so that every department has its stars. */
export const salesRank = ({ index }: Product) => (index * 193) % PRODUCTS.length;

/** True for about one product in n, scattered over the assortment; each offset picks others. */
export const everyNth = ({ index }: Product, n: number, offset = 0) =>
  (((index + 1) * 7919) % 10_007) % n === offset % n;

export const bySales = (one: Product, other: Product) => salesRank(one) - salesRank(other);

/** Now and then an article is on the shelf before somebody has photographed it. */
export const hasPicture = (product: Product) => !everyNth(product, 151);

/** Some products get cheaper from the third piece on. */
export const secondPrice = (product: Product, price: number) =>
  everyNth(product, 9) && !product.pieceWeight && price >= 1
    ? { price: round(price * 0.9), from: 3 }
    : null;

/** What one piece costs when so many are taken. */
export function priceOfEach(product: Product, price: number, pieces: number): number {
  const second = secondPrice(product, price);
  return second && pieces >= second.from ? second.price : price;
}

export function lifestylesOf(product: Product): string[] {
  if (!product.isFood) return [];
  return [
    ...(product.isVegan ? ['Vegan'] : []),
    ...(product.isVegetarian ? ['Vegetarian'] : []),
    ...(product.isAlcohol ? [] : ['AlcoholFree', 'AlcoholFreeVinegarAllowed']),
    ...(product.isVegetarian && !product.isAlcohol
      ? ['HalalVinegarAllowed', 'HalalVinegarFree']
      : []),
  ];
}

/** Bakeries and chocolate makers work with nuts, so what doesn't hold them may hold traces. */
export function tracesOf(product: Product): string[] {
  const isBaked = ['BreadBreakfast', 'CookiesChocolateCandy', 'ChipsSnacks'].includes(
    product.department.type,
  );
  return isBaked
    ? ['Treenuts', 'Sesameseeds'].filter((allergen) => !product.allergens.includes(allergen))
    : [];
}
