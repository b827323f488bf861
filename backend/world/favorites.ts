import { findCustomer, hasHistory } from './customers.ts';
import { text, type Text } from './language.ts';
import { everyNth, PRODUCTS, type Product } from './products.ts';
import { saved } from './saved.ts';

/** So many products can be liked at the same time. */
export const MOST_FAVORITES = 3500;

const idsOf = (holds: (product: Product) => boolean) =>
  PRODUCTS.filter(holds).map(({ technicalNumber }) => technicalNumber);

function seedFavorites(sub: string): string[] {
  if (!hasHistory(sub)) return [];
  const { state } = findCustomer(sub) ?? {};
  if (state === 'manyLists') return idsOf((product) => everyNth(product, 4, 1)).slice(0, 120);
  const some = idsOf((product) => everyNth(product, 23, 3));
  if (state !== 'manyFavorites') return some;
  // Most of what was liked in all those years is no longer sold, but it still counts.
  const gone = Array.from({ length: MOST_FAVORITES - 1 - some.length }, (_, index) =>
    String(290_000 + index),
  );
  return [...some, ...gone];
}

/** Technical article numbers, the newest first. */
export const favoriteIds = saved('favorites', seedFavorites);

export type Collection = { id: string; name: string; products: string[] };

/** Each takes so many products in turn, after the first two: those stand in no collection. */
const FEW: readonly SeedCollection[] = [
  ['breakfast', text('Ontbijt', 'Petit-déjeuner', 'Breakfast'), 4],
  ['weekend', text('Weekend', 'Weekend', 'Weekend'), 3],
];

const MANY: readonly SeedCollection[] = [
  ...FEW,
  ['week', text('Elke week', 'Chaque semaine', 'Every week'), 40],
  ['party', text('Verjaardagsfeest', 'Anniversaire', 'Birthday party'), 23],
  ['barbecue', text('Barbecue', 'Barbecue', 'Barbecue'), 12],
  ['school', text('Voor de brooddoos', 'Pour la boîte à tartines', 'Lunch box'), 8],
  ['grandma', text('Voor oma', 'Pour mamie', 'For grandma'), 5],
  ['try', text('Eens proberen', 'À essayer', 'To try'), 1],
  ['holiday', text('Vakantiehuisje', 'Maison de vacances', 'Holiday home'), 0],
];

type SeedCollection = [id: string, name: Text, size: number];

export const collections = saved<Collection[]>('favorite-collections', (sub) => {
  const customer = findCustomer(sub);
  if (!customer || !hasHistory(sub)) return [];
  // Not what is liked by now: another heart would move the products of all.
  const products = seedFavorites(sub);
  let next = 2;
  return (customer.state === 'manyLists' ? MANY : FEW).map(([id, name, size]) => ({
    id: `collection-${id}`,
    name: name[customer.language],
    products: products.slice(next, (next += size)),
  }));
});

export const favoriteRecipeIds = saved<string[]>('favorite-recipes', (sub) =>
  hasHistory(sub) ? ['R1024', 'R1022', 'R1018', 'R1091', 'R1082', 'R1074', 'R1010'] : [],
);
