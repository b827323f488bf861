/*
 * Makes the shopping lists that four seeded customers have before anything is changed. Wishes come
 * first, either products or the customer's own words; they become items, and items become lists.
 * The result is made once for each day in Brussels and held in a module variable, from which
 * callers get copies. Ids don't depend on the day, so a list that was kept under the same id goes
 * on replacing its seed in `lists.ts`.
 */
import { soldBy, type Ensign } from './brands.ts';
import { SEED_CUSTOMERS, type Customer } from './customers.ts';
import type { ListItem, ShoppingList } from './lists.ts';
import { atLocal, localDay } from './localTime.ts';
import { everyNth, fullName, PRODUCTS, type Product } from './products.ts';

/**
 * The name must occur in the seeded customers. The `!` only quiets the type checker: with a
 * missing one, `makeLists` would fail on reading the owner's `sub` or language.
 */
const seeded = (name: string) => SEED_CUSTOMERS.find(({ firstName }) => firstName === name)!;
const emma = seeded('Emma');
const camille = seeded('Camille');
const thomas = seeded('Thomas');
const sofie = seeded('Sofie');

/** As many as can share a list. They have no account of their own here. */
const LEADERS = `
  Anouk Maes, Bram Peeters, Charlotte Wouters, Daan Jacobs, Elif Yilmaz
  Fien Mertens, Gilles Lambert, Hanne Willems, Ilias Amrani, Jana Claes
  Kobe Goossens, Lore Wauters, Mats De Smet, Nina Hermans, Otis Dubois
  Paulien Aerts, Quinten Michiels, Rania Bouzidi, Seppe Martens, Tine Vermeulen
  Ugo Simon, Vic Declercq, Wout Desmet, Yana Janssens
`
  .trim()
  .split(/, |\n\s*/);
/**
 * Counts from 1, so index 0 gives "leader-1". The ids follow the order of the names: one added in
 * the middle would shift those after it.
 */
const leaderId = (index: number) => `leader-${index + 1}`;

/**
 * Gives undefined for an id that isn't a leader's, such as that of a customer with an account.
 */
export const leaderName = (id: string) => LEADERS.find((_, index) => leaderId(index) === id);

let seeds: { day: string; lists: ShoppingList[] } | undefined;

/** The lists that are there before anybody changes them. Their times stand still for a day. */
export function seedLists(): ShoppingList[] {
  // Read once, so that the key and the midnight belong to the same day even when the date changes
  // meanwhile.
  const day = localDay();
  if (seeds?.day !== day) seeds = { day, lists: makeLists(atLocal(day, '00:00').getTime()) };
  // `putItem` changes items in place. Without a copy, such a change would show up in the seeds for
  // everybody until the next day.
  return structuredClone(seeds.lists);
}

function makeLists(midnight: number): ShoppingList[] {
  // Counts back from midnight and not from now, which keeps the times equal all day: `hoursAgo(2)`
  // is 22:00 in Brussels on the evening before.
  const hoursAgo = (hours: number) => new Date(midnight - hours * 3_600_000).toISOString();

  // `done` counts from the end: with 10 wishes and 2 done, indexes 8 and 9 are completed. A number
  // above the length completes all of them. Own words get an id from their letters, "Bloemen voor
  // oma" becoming `item-bloemenvooroma`, so the same words twice in a list would share an id.
  const toItems = (turn: number, wishes: readonly Wish[], done = 0): ListItem[] =>
    wishes.map(({ description, technicalArticleNumber, quantity, unitCode }, index) => ({
      id: technicalArticleNumber
        ? `item-${turn}-${technicalArticleNumber}`
        : `item-${description.toLowerCase().replace(/\W/g, '')}`,
      description,
      product: { technicalArticleNumber, quantity, unitCode },
      // The last ones: what was bought first had been on the list for longest.
      completedAt: index >= wishes.length - done ? hoursAgo(2) : null,
      createdAt: hoursAgo(20 + index),
      updatedAt: null,
    }));

  // Raised before use, so the first list made was changed 5 hours before midnight, the second 6,
  // and so on. Since `listsOf` puts the last changed first, the order of the calls below is the
  // order that a customer sees.
  let age = 4;
  const make = (
    id: string,
    name: string,
    subType: ShoppingList['subType'],
    owner: Customer,
    items: ListItem[],
  ): ShoppingList => ({
    id,
    name,
    subType,
    owner: owner.sub,
    members: [],
    shareCode: null,
    items,
    createdAt: hoursAgo(24 * 30),
    // Each its own, or their order would be left to chance.
    updatedAt: hoursAgo((age += 1)),
  });

  return [
    {
      ...make(
        'list-week',
        'Weekboodschappen',
        'transversal',
        emma,
        toItems(5, [note('Bloemen voor oma'), ...pick(emma, 5, 9)], 2),
      ),
      members: [thomas.sub],
      shareCode: 'K7DM2QXA',
    },
    make('list-dkm', 'Harvel', 'dkm', emma, toItems(17, harvelWishes(), 3)),
    make('list-rilo', 'Rilo', 'rilo', emma, toItems(23, pick(emma, 23, 8, 'RiloBelgium'), 1)),
    make(
      'list-party',
      'Verjaardag Lou',
      'transversal',
      emma,
      toItems(11, [note('Kaarsjes'), ...pick(emma, 11, 5)]),
    ),
    make('list-done', 'Soep', 'transversal', emma, toItems(31, pick(emma, 31, 4), 4)),
    make('list-empty', 'Kamperen', 'transversal', emma, []),
    make('list-courses', 'Courses', 'transversal', camille, toItems(2, pick(camille, 2, 6))),
    make('list-barbecue', 'Barbecue', 'transversal', thomas, toItems(8, pick(thomas, 8, 6))),

    // As much as there can be.
    make('list-full-dkm', 'Harvel', 'dkm', sofie, toItems(1, everything(sofie), 40)),
    {
      ...make('list-camp', 'Chirokamp', 'transversal', sofie, toItems(3, pick(sofie, 3, 12), 2)),
      members: LEADERS.map((_, index) => leaderId(index)),
      shareCode: 'CH1R0K4MP24X',
    },
    make(
      'list-full-rilo',
      'Rilo',
      'rilo',
      sofie,
      toItems(29, [
        note('Iets voor de kat'),
        note('Kaarsen'),
        ...pick(sofie, 29, 9, 'RiloBelgium'),
      ]),
    ),
    ...Array.from({ length: 27 }, (_, index) =>
      make(
        `list-sofie-${index}`,
        `Week ${index + 1}`,
        'transversal',
        sofie,
        toItems(index, pick(sofie, index, 1 + (index % 7)), index % 3),
      ),
    ),
  ];
}

/**
 * What a list asks for, before it has an id and times. An empty article number marks the
 * customer's own words; `toItems` and `isKnown` both go by that.
 */
type Wish = {
  description: string;
  technicalArticleNumber: string;
  quantity: number;
  unitCode: 'Piece' | 'Kilogram';
};

/** In the customer's own words. */
const note = (description: string): Wish => ({
  description,
  technicalArticleNumber: '',
  quantity: 1,
  unitCode: 'Piece',
});

/**
 * Quantities alternate between 1 and 2 by position. The description is fixed in the owner's
 * language here, so other members read it in that language too.
 */
const wish = (product: Product, { language }: Customer, index: number): Wish => ({
  description: fullName(product, language),
  technicalArticleNumber: product.technicalNumber,
  quantity: 1 + (index % 2),
  unitCode: 'Piece',
});

/**
 * `count` is a maximum: fewer products come back when fewer pass the filter.
 */
const pick = (owner: Customer, turn: number, count: number, brand: Ensign = 'HarvelBelgium') =>
  soldBy([brand])
    .filter((candidate) => everyNth(candidate, 41, turn))
    .slice(0, count)
    .map((product, index) => wish(product, owner, index));

/**
 * Draws on the products of all brands, unlike `pick`. The 250 equals `MOST_ITEMS` in `lists.ts`: a
 * list of that length takes no new item, though known ones can still be renewed.
 */
const everything = (owner: Customer) =>
  PRODUCTS.filter((candidate) => !everyNth(candidate, 3))
    .slice(0, 250)
    .map((product, index) => wish(product, owner, index));

/** One of each kind: weighed, typed, counted. */
function harvelWishes(): Wish[] {
  // Takes only the first product that has a piece weight; there must be one, or `toItems` fails on
  // the missing wish.
  const [weighed] = PRODUCTS.filter(({ pieceWeight }) => pieceWeight !== null).map((product) => ({
    ...wish(product, emma, 0),
    quantity: 0.5,
    unitCode: 'Kilogram' as const,
  }));
  return [weighed!, note('Iets lekkers voor bij de koffie'), ...pick(emma, 17, 12)];
}
