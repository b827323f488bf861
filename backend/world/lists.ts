import { list as listRecords, read, write } from '../database.ts';
import { daysAgo } from './localTime.ts';
import { everyNth, fullName, PRODUCTS } from './products.ts';
import { SEED_CUSTOMERS, type Customer } from './customers.ts';

export type ListItem = {
  id: string;
  description: string;
  product: { technicalArticleNumber: string; quantity: number; unitCode: string } | null;
  completedAt: string | null;
  createdAt: string;
  updatedAt: string | null;
};

export type ShoppingList = {
  id: string;
  name: string;
  subType: 'dkm' | 'favorite' | 'rilo' | 'transversal';
  /** Platform id of the owner. */
  owner: string;
  members: string[];
  /** Code of the invitation in force. */
  shareCode: string | null;
  /** The newest first. */
  items: ListItem[];
  createdAt: string;
  updatedAt: string;
  /** Kept as a mark, so that a deleted seed stays deleted. */
  isDeleted?: boolean;
};

const KIND = 'list';
const hoursAgo = (hours: number) => daysAgo(hours / 24);

const seeded = (name: string) => SEED_CUSTOMERS.find(({ firstName }) => firstName === name)!;
const emma = seeded('Emma');
const camille = seeded('Camille');
const thomas = seeded('Thomas');

const products = ({ language }: Customer, turn: number, count: number, done = 0) =>
  PRODUCTS.filter((candidate) => everyNth(candidate, 41, turn))
    .slice(0, count)
    .map((found, index): ListItem => ({
      id: `item-${turn}-${found.technicalNumber}`,
      description: fullName(found, language),
      product: {
        technicalArticleNumber: found.technicalNumber,
        quantity: 1 + (index % 2),
        unitCode: 'Piece',
      },
      completedAt: index < done ? hoursAgo(2) : null,
      createdAt: hoursAgo(20 + index),
      updatedAt: null,
    }));

const note = (description: string, hours: number): ListItem => ({
  id: `item-${description.toLowerCase().replace(/\W/g, '')}`,
  description,
  product: null,
  completedAt: null,
  createdAt: hoursAgo(hours),
  updatedAt: null,
});

function seedLists(): ShoppingList[] {
  const make = (
    id: string,
    name: string,
    subType: ShoppingList['subType'],
    owner: Customer,
    items: ListItem[],
  ) => ({
    id,
    name,
    subType,
    owner: owner.sub,
    members: [] as string[],
    shareCode: null,
    items,
    createdAt: hoursAgo(24 * 30),
    updatedAt: hoursAgo(5),
  });
  return [
    {
      ...make('list-week', 'Weekboodschappen', 'transversal', emma, [
        note('Bloemen voor oma', 3),
        ...products(emma, 5, 9, 2),
      ]),
      members: [thomas.sub],
      shareCode: 'K7DM2QXA',
    },
    make('list-party', 'Verjaardag Lou', 'transversal', emma, [
      note('Kaarsjes', 6),
      ...products(emma, 11, 5),
    ]),
    make('list-dkm', 'Harvel', 'dkm', emma, products(emma, 17, 7, 1)),
    make('list-courses', 'Courses', 'transversal', camille, products(camille, 2, 6)),
    make('list-barbecue', 'Barbecue', 'transversal', thomas, products(thomas, 8, 6)),
  ];
}

/** All lists that a customer owns or shares, the last changed first. */
export function listsOf(sub: string): ShoppingList[] {
  const known = new Map(seedLists().map((list) => [list.id, list]));
  for (const { id, record } of listRecords<ShoppingList>(KIND)) known.set(id, record);
  return [...known.values()]
    .filter((list) => !list.isDeleted && (list.owner === sub || list.members.includes(sub)))
    .toSorted((one, other) => other.updatedAt.localeCompare(one.updatedAt));
}

export function findList(id: string): ShoppingList | undefined {
  const list = read<ShoppingList>(KIND, id) ?? seedLists().find((seed) => seed.id === id);
  return list?.isDeleted ? undefined : list;
}

export function findSharedList(code: string): ShoppingList | undefined {
  const kept = listRecords<ShoppingList>(KIND).map(({ record }) => record);
  const seeds = seedLists().filter(({ id }) => !kept.some((list) => list.id === id));
  return [...kept, ...seeds].find((list) => !list.isDeleted && list.shareCode === code);
}

export const keepList = (list: ShoppingList) => write(KIND, list.id, list);

/** Also empties it, since what is kept is only the mark. */
export const deleteList = (list: ShoppingList) => keepList({ ...list, items: [], isDeleted: true });

export const leaveList = (list: ShoppingList, sub: string) =>
  keepList({ ...list, members: list.members.filter((member) => member !== sub) });

export const MOST_ITEMS = 250;

/**
 * Adds an item, or renews the one that has its id or its product already. Gives the item as it stands in the list
 * then; nothing when the list is full.
 */
export function putItem(list: ShoppingList, item: ListItem, isAddedUp: boolean) {
  const known = list.items.find(
    ({ id, product }) =>
      id === item.id ||
      (product && product.technicalArticleNumber === item.product?.technicalArticleNumber),
  );
  if (!known) {
    if (list.items.length >= MOST_ITEMS) return undefined;
    list.items.unshift(item);
    return item;
  }
  const { description, completedAt, product } = item;
  Object.assign(known, { description, completedAt });
  if (product) {
    const before = isAddedUp && known.id !== item.id ? (known.product?.quantity ?? 0) : 0;
    known.product = { ...product, quantity: product.quantity + before };
  }
  return known;
}
