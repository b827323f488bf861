import { list as listRecords, read, write } from '../database.ts';
import { seedLists } from './listSeeds.ts';
import { findProduct, inPiecesAndKilos, round } from './products.ts';

type ListedProduct = { technicalArticleNumber: string; quantity: number; unitCode: string };

export type ListItem = {
  id: string;
  description: string;
  /** Without article number: the customer's own words. */
  product: ListedProduct | null;
  completedAt: string | null;
  createdAt: string;
  updatedAt: string | null;
  /** Ids of items that became part of this one. */
  mergedIds?: string[];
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

/** The customer's own words need no product. */
const isKnown = ({ product }: ListItem) =>
  !product?.technicalArticleNumber || findProduct(product.technicalArticleNumber) !== undefined;

/**
 * Adds an item, or renews the one that has its id or its product already. Gives the item as it stands in the list
 * then; nothing when the list is full, or nobody sells the product.
 */
export function putItem(list: ShoppingList, item: ListItem, isAddedUp: boolean) {
  if (!isKnown(item)) return undefined;
  const article = item.product?.technicalArticleNumber;
  const known = list.items.find(
    ({ id, product }) => id === item.id || (article && article === product?.technicalArticleNumber),
  );
  if (!known) {
    if (list.items.length >= MOST_ITEMS) return undefined;
    list.items.unshift(item);
    return item;
  }
  const isMerged = isAddedUp && known.id !== item.id;
  // The app sends items again when it didn't hear the answer.
  if (isMerged && known.mergedIds?.includes(item.id)) return known;
  const { description, completedAt, product } = item;
  Object.assign(known, { description, completedAt });
  if (isMerged) known.mergedIds = [...(known.mergedIds ?? []), item.id];
  if (product) {
    const before = isMerged && known.product ? countIn(product.unitCode, known.product) : 0;
    known.product = { ...product, quantity: round(product.quantity + before) };
  }
  return known;
}

/** Half a kilo of apples counts as three where pieces are wanted. */
function countIn(unit: string, { technicalArticleNumber, quantity, unitCode }: ListedProduct) {
  const product = findProduct(technicalArticleNumber);
  if (!product || unit === unitCode) return quantity;
  const isWeight = unitCode === 'Kilogram';
  const { pieces, kilos } = inPiecesAndKilos(product, quantity, isWeight ? 'Weight' : 'Piece');
  return isWeight ? Math.ceil(pieces) : kilos;
}
