import { priceAt } from './brands.ts';
import { measurePrice, salesRank, type Product } from './products.ts';
import type { Language } from './language.ts';

const plain = (words: string) => words.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const wordsOf = new Map<Product, string>();

/** Customers type in any language, so all of them count. */
function searchable(product: Product): string {
  const known = wordsOf.get(product);
  if (known !== undefined) return known;
  const { name, brand, shelf, department } = product;
  const words = plain(
    [
      name.nl,
      name.fr,
      name.en,
      brand,
      shelf.name.nl,
      shelf.name.fr,
      shelf.name.en,
      department.name.nl,
    ].join(' '),
  );
  wordsOf.set(product, words);
  return words;
}

/** Products that hold every word; those whose own name begins with the term come first. */
export function searchProducts(products: readonly Product[], term: string): Product[] {
  const words = plain(term)
    .split(/\s+/)
    .filter((word) => word !== '' && word !== '*');
  const first = words[0] ?? '';
  /** 0: a name begins with the term; 1: one of its words does; 2: it is found elsewhere. */
  const distance = ({ name }: Product) => {
    const names = Object.values(name).map(plain);
    if (names.some((text) => text.startsWith(first))) return 0;
    return names.some((text) => text.includes(` ${first}`)) ? 1 : 2;
  };
  return products
    .filter((product) => words.every((word) => searchable(product).includes(word)))
    .toSorted((one, other) => distance(one) - distance(other) || salesRank(one) - salesRank(other));
}

/** Names that begin with what was typed, then those that hold it; without brands, at most ten. */
export function suggestTerms(
  products: readonly Product[],
  term: string,
  language: Language,
): string[] {
  const typed = plain(term.trim());
  const names = [...new Set(products.map(({ name }) => name[language].toLowerCase()))];
  const found = names.filter((name) => plain(name).includes(typed));
  return found
    .toSorted((one, other) => plain(one).indexOf(typed) - plain(other).indexOf(typed))
    .slice(0, 10);
}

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
    Category: ({ index }) => index,
    Walkroute: ({ index }) => index,
  };
  const value = values[sortOption ?? ''];
  if (!value) return [...products];
  const direction = sortOrder === 'DESC' ? -1 : 1;
  return products.toSorted((one, other) => direction * (value(one) - value(other)));
}
