import { findCustomer, hasHistory } from './customers.ts';
import { everyNth, PRODUCTS } from './products.ts';
import { saved } from './saved.ts';

const seedFavorites = (sub: string) =>
  hasHistory(sub)
    ? PRODUCTS.filter((product) => everyNth(product, 23, 3)).map(
        ({ technicalNumber }) => technicalNumber,
      )
    : [];

/** Technical article numbers, the newest first. */
export const favoriteIds = saved('favorites', seedFavorites);

export type Collection = { id: string; name: string; products: string[] };

export const collections = saved<Collection[]>('favorite-collections', (sub) => {
  if (!hasHistory(sub)) return [];
  // Not what is liked by now: another heart would move the products of both.
  const products = seedFavorites(sub);
  const isFrench = findCustomer(sub)?.language === 'fr';
  return [
    {
      id: 'collection-breakfast',
      name: isFrench ? 'Petit-déjeuner' : 'Ontbijt',
      products: products.slice(2, 6),
    },
    { id: 'collection-weekend', name: 'Weekend', products: products.slice(6, 9) },
  ];
});

export const favoriteRecipeIds = saved<string[]>('favorite-recipes', (sub) =>
  hasHistory(sub) ? ['R1024', 'R1022', 'R1018'] : [],
);
