/*
 * Turns stored lists and their items into the answers that the list resolvers give. answerList
 * describes a whole list and hands its items, sorted if asked, to answerItem, which joins each one
 * with its product. Some fields are functions, so that their work is done only when a query asks
 * for them and with that field's own arguments.
 */
import { sells, type Ensign } from '../world/brands.ts';
import type { ListItem, ShoppingList } from '../world/lists.ts';
import { sortProducts } from '../world/productSearch.ts';
import { findProduct } from '../world/products.ts';
import { picture, type Context } from './context.ts';
import { answerProduct } from './productAnswer.ts';

export type Shop = { placeId?: string | null; ensignCountryCode?: Ensign | null };

export function answerList(list: ShoppingList, context: Context) {
  const open = list.items.filter(({ completedAt }) => completedAt === null);
  // Without a customer in the context this compares with undefined and gives false.
  const isOwner = list.owner === context.customer?.sub;
  return {
    id: list.id,
    name: list.name,
    subTypeV2: list.subType,
    items: (sorting: { sortOption?: string; sortOrder?: 'ASC' | 'DESC' }) =>
      sortItems(list.items, sorting).map((item) => answerItem(item, context)),
    totalItems: list.items.length,
    totalUncheckedItems: open.length,
    thumbnails: open.slice(0, 5).map((item) => {
      // Open items written by hand take one of the five places too, as an empty string.
      const found = findProductOf(item);
      return found ? picture(`products/${found.technicalNumber}`, context) : '';
    }),
    isOwner,
    // From the moment at which an invitation is out.
    isShared: list.members.length > 0 || list.shareCode !== null,
    membersCount: list.members.length,
    createdAt: list.createdAt,
    updatedAt: list.updatedAt,
  };
}

export const findProductOf = ({ product }: ListItem) =>
  product ? findProduct(product.technicalArticleNumber) : undefined;

/**
 * The shop is what a caller already knows about the place and brand; a query's own arguments on
 * data go before it.
 */
export function answerItem(item: ListItem, context: Context, shop: Shop = {}) {
  const found = findProductOf(item);
  return {
    ...item,
    product: item.product && {
      ...item.product,
      orderUnit: item.product.unitCode === 'Kilogram' ? 'Weight' : 'Piece',
      data: (asked: Shop) => {
        // These defaults fill in only what was left out. An explicit null stays null, so a null
        // ensignCountryCode skips the check on the brand even if shop names one.
        const { placeId = shop.placeId, ensignCountryCode = shop.ensignCountryCode } = asked;
        if (!found || (ensignCountryCode && !sells(ensignCountryCode, found))) return null;
        return answerProduct(found, context, placeId);
      },
    },
  };
}

/** Products in the order asked for; what the customer wrote by hand comes after them. */
function sortItems(
  items: readonly ListItem[],
  sorting: { sortOption?: string; sortOrder?: 'ASC' | 'DESC' },
) {
  // Without a real sort option the items keep their stored order.
  if (!sorting.sortOption || sorting.sortOption === 'Relevance') return items;
  const sorted = sortProducts(
    items.map(findProductOf).filter((product) => product !== undefined),
    sorting,
  );
  // An item's place is the index of its product among the sorted ones. With two different products
  // these are 0 and 1, and a text gets 2, after both. indexOf compares by identity, so
  // sortProducts has to hand back the same objects.
  const place = (item: ListItem) => {
    const found = findProductOf(item);
    return found ? sorted.indexOf(found) : sorted.length;
  };
  // toSorted leaves the stored list as it is. It is stable, so texts, and items with the same
  // product, keep their order among themselves.
  return items.toSorted((one, other) => place(one) - place(other));
}
