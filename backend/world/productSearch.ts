import { priceAt, walkingOrder } from './brands.ts';
import type { Language } from './language.ts';
import { bySales, measurePrice, placeOnShelves, salesRank, type Product } from './products.ts';
import { begins, ends, has, mend, split, type Word } from './words.ts';

/** Customers type in any language, so the words of all three count. */
type Words = {
  /** Each says by itself what the product is. */
  whole: Word[];
  /** What the product is: "pizza" of "Ham pizza". */
  heads: Word[];
  /** All of its name but the side notes. */
  name: Word[];
  /** "with chicken", "in olive oil", "organic" */
  side: Word[];
  brand: Word[];
  shelf: Word[];
};

const SIDE_NOTE = /\s(?=(?:met|in|zonder|avec|aux?|à|sans|with)\s)/;

/** What customers say and the name doesn't, or only as a part of a longer word. By the English name. */
const ALSO_CALLED: Record<string, string> = {
  Spaghetti: 'pasta pâtes',
  'Wholemeal penne': 'pasta pâtes',
  'Fresh tagliatelle': 'pasta pâtes',
  'Free-range eggs': 'ei',
  'Yellow onions': 'ui',
  'Mixed salad': 'sla',
  'Sea salt': 'zout',
  'Granulated sugar': 'suiker',
  'Wheat flour': 'bloem',
  Cola: 'coca',
  Lager: 'bier bière beer',
  'Toilet paper': 'wc',
  'Dog food with chicken': 'hondenvoer',
  'Cat food with salmon': 'kattenvoer',
};

const ORGANIC = split('bio biologisch biologique organic');

const known = new Map<Product, Words>();

function wordsOf(product: Product): Words {
  const before = known.get(product);
  if (before) return before;
  const { nl, fr, en } = product.name;
  const names = [nl, fr, en].map((name) => name.split(SIDE_NOTE));
  const [dutch, french, english] = names.map(([main]) => split(main!)) as [Word[], Word[], Word[]];
  const others = split(ALSO_CALLED[en] ?? '');
  const words = {
    whole: [...others, ...[dutch, french, english].filter(({ length }) => length === 1).flat()],
    heads: [dutch[0]!, dutch.at(-1)!, french[0]!, english.at(-1)!],
    name: [...others, ...dutch, ...french, ...english],
    side: [
      ...split(names.flatMap(([, ...notes]) => notes).join(' ')),
      ...(product.maker === 'b' ? ORGANIC : []),
    ],
    brand: split(product.brand),
    shelf: split(Object.values(product.shelf.name).join(' ')),
  };
  known.set(product, words);
  return words;
}

/** How far a product is from a word: 0 is what the customer means, Infinity something else. */
function distance({ whole, heads, name, side, brand, shelf }: Words, wanted: Word): number {
  const isOnShelf = has(shelf, wanted);
  const elsewhere = isOnShelf ? 0 : 1;
  if (has(whole, wanted)) return 0;
  if (has(heads, wanted)) return elsewhere;
  if (has(name, wanted)) return 1 + elsewhere;
  if (isOnShelf && ends(name, wanted)) return 2;
  if (begins(name, wanted)) return 2.5 + elsewhere;
  if (begins(brand, wanted)) return 4;
  if (isOnShelf) return 5;
  if (has(side, wanted)) return 6;
  return begins(side, wanted) || ends(name, wanted) ? 7 : Infinity;
}

/**
 * Products that answer to every word, the closest first, then the best-selling. If there are none, as with a brand that
 * isn't sold here, those that answer to most of them. One with a size is an article for which an alternative is
 * wanted: other brands do as well, after its own. With a `rank` of the customer, the lowest comes first among the
 * equally close.
 */
export function searchProducts(
  products: readonly Product[],
  term: string,
  rank = salesRank,
): Product[] {
  if (term === EVERYTHING) return products.toSorted(bySales);
  const name = term.replace(SIZE, '');
  const isArticle = name !== term;
  const wanted = split(correctTerm(products, name) ?? name);
  const isBrand = (word: Word) => products.some((product) => has(wordsOf(product).brand, word));
  const needed = isArticle ? wanted.filter((word) => !isBrand(word)) : wanted;
  const answers = products.map((product) => {
    const words = wordsOf(product);
    const known = needed.filter((word) => distance(words, word) < Infinity).length;
    const far = wanted.reduce((sum, word) => sum + Math.min(distance(words, word), ABSENT), 0);
    return { product, known, far };
  });
  const most = Math.max(...answers.map(({ known }) => known));
  return answers
    .filter(({ known }) => known > 0 && known === most)
    .toSorted((one, other) => one.far - other.far || rank(one.product) - rank(other.product))
    .map(({ product }) => product);
}

/** What the app's lists of promotions look for. */
const EVERYTHING = '*';

/** "1,5 kg" at the end of "Harvel Oranges 1,5 kg" */
const SIZE = /\s\d[\d.,x ]*\p{L}+$/u;

/** Farther than any word that a product answers to. */
const ABSENT = 9;

/** The term without its typing errors: one in each word that no product knows. Null when there is nothing to mend. */
export function correctTerm(products: readonly Product[], term: string): string | null {
  const words = products.map(wordsOf);
  const typed = split(term);
  const corrected = typed.map((word) => {
    const isKnown = words.some((one) => distance(one, word) < Infinity);
    if (isKnown) return word;
    const vocabulary = words.flatMap(({ name, brand }) => [...name, ...brand]);
    return mend(vocabulary, word) ?? word;
  });
  return corrected.some((word, index) => word !== typed[index])
    ? corrected.map(({ written }) => written).join(' ')
    : null;
}

/** Names of what would be found; without brands, at most ten. */
export const suggestTerms = (
  products: readonly Product[],
  term: string,
  language: Language,
): string[] =>
  [
    ...new Set(searchProducts(products, term).map(({ name }) => name[language].toLowerCase())),
  ].slice(0, 10);

export type Sorting = {
  sortOption?: string | null;
  sortOrder?: 'ASC' | 'DESC' | null;
  placeId?: string | null;
};

const score = (label: string | null) => (label === null ? -1 : 'EDCBA'.indexOf(label));

/** Best scores and best sellers have the lowest value, but descending scores put the best first. */
export function sortProducts(
  products: readonly Product[],
  { sortOption, sortOrder, placeId }: Sorting,
): Product[] {
  const price = (product: Product) => priceAt(product, placeId);
  const values: Record<string, (product: Product) => number> = {
    BasicPrice: price,
    MeasurementUnitPrice: (product) => measurePrice(product, price(product)),
    EcoScore: ({ ecoScore }) => score(ecoScore),
    NutriScore: ({ nutriScore }) => score(nutriScore),
    Popularity: salesRank,
    Category: placeOnShelves,
    Walkroute: (product) => walkingOrder(product, placeId),
  };
  const value = values[sortOption ?? ''];
  if (!value) return [...products];
  const direction = sortOrder === 'DESC' ? -1 : 1;
  return products.toSorted((one, other) => direction * (value(one) - value(other)));
}
