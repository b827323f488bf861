/*
 * Resolvers for shopping lists as a whole: finding, creating, renaming and deleting them, clearing
 * or completing all their items, and working out prices and availability. Access to a single list
 * goes through ownList, and edits through changeList, which stores the result. The price
 * calculation stands apart: it works on products sent along and touches no stored list.
 */
import { isInStock, priceAt, sells } from '../world/brands.ts';
import { discountLines } from '../world/discounts.ts';
import {
  deleteList,
  findList,
  keepList,
  leaveList,
  listsOf,
  type ListItem,
  type ShoppingList,
} from '../world/lists.ts';
import { findByCommercialNumber, inPiecesAndKilos, priceOfEach, round } from '../world/products.ts';
import { signedIn, type Context } from './context.ts';
import { changeList, ownList } from './listAccess.ts';
import { answerItem, answerList, findProductOf } from './listAnswer.ts';
import { paged } from './paging.ts';
import { badRequest, unprocessable } from './refusal.ts';

type SubType = ShoppingList['subType'];

export const listResolvers = {
  // subTypeV2 goes before subType, which only fills in when the former is left out. With neither,
  // lists of every subtype are answered.
  lists: (
    {
      subType,
      subTypeV2 = subType,
      ...page
    }: { page?: number; limit?: number; subType?: SubType; subTypeV2?: SubType },
    context: Context,
  ) => {
    const found = listsOf(signedIn(context).sub).filter(
      (list) => !subTypeV2 || list.subType === subTypeV2,
    );
    return paged(found, page, (list) => answerList(list, context));
  },
  list: ({ id }: { id: string }, context: Context) => answerList(ownList(id, context), context),
  listPriceByProducts: ({
    placeId,
    products,
  }: {
    placeId: string;
    products: { commercialArticleNumber: string; quantity: number; unitCode: string }[];
  }) => {
    // An unknown product yields no line and adds nothing to the total. It shows only in the
    // counts: three asked and one unknown gives requestedItems 3 and calculatedItems 2.
    const priced = products.flatMap(({ commercialArticleNumber, quantity, unitCode }) => {
      const product = findByCommercialNumber(commercialArticleNumber);
      if (!product) return [];
      const amount = inPiecesAndKilos(
        product,
        quantity,
        unitCode === 'Kilogram' ? 'Weight' : 'Piece',
      );
      const each = priceOfEach(product, priceAt(product, placeId), amount.pieces);
      // A product with a pieceWeight is charged by its kilos, another by its pieces. At 2.00 each,
      // 0.5 kilos come to 1.00 and 3 pieces to 6.00.
      const total = round(each * (product.pieceWeight ? amount.kilos : amount.pieces));
      return [{ product, ...amount, total }];
    });
    // Rounded again after adding, since sums of rounded amounts can still carry a binary
    // remainder, as 0.1 + 0.2 does.
    const total = round(priced.reduce((all, line) => all + line.total, 0));
    const discount = round(discountLines(priced).reduce((all, { amount }) => all + amount, 0));
    return {
      totalPriceExcludingDiscount: total,
      totalPriceIncludingDiscount: round(total - discount),
      totalDiscount: discount,
      requestedItems: products.length,
      calculatedItems: priced.length,
    };
  },
  // Splits the open items into those sold and in stock at the place, those that aren't, and texts.
  // Completed items appear nowhere, and the list itself stays unchanged.
  transversalListToDkmList: (
    { listId, placeId }: { listId: string; placeId: string },
    context: Context,
  ) => {
    const { items } = ownList(listId, context);
    const answer = (item: ListItem) =>
      answerItem(item, context, { placeId, ensignCountryCode: 'HarvelBelgium' });
    const open = items.filter(({ completedAt }) => completedAt === null);
    const isThere = (item: ListItem) => isSold(item, placeId);
    // Texts have to be kept out of the unavailable ones explicitly, since isSold is false for an
    // item without a product as well.
    return {
      availableItems: open.filter(isThere).map(answer),
      unavailableItems: open.filter((item) => !isText(item) && !isThere(item)).map(answer),
      textItems: open.filter(isText).map(answer),
    };
  },

  createList: (
    {
      id,
      name,
      createdAt,
      subType,
      subTypeV2 = subType ?? 'transversal',
    }: { id: string; name: string; createdAt: string; subType?: SubType; subTypeV2?: SubType },
    context: Context,
  ) => {
    const { sub } = signedIn(context);
    // The app sends a change again when it didn't hear the answer.
    const known = findList(id);
    // Going through ownList means that an id in use by somebody else's list is answered as not
    // found. A repeat returns the stored list before its name or subtype is checked; otherwise a
    // second send of a dkm list would fail on the list that the first one made.
    if (known) return answerList(ownList(id, context), context);
    checkName(name);
    const isSingle = subTypeV2 === 'dkm' || subTypeV2 === 'rilo';
    // Only lists that the customer owns count, so being a member of another's dkm list doesn't
    // prevent having one.
    if (isSingle && listsOf(sub).some((list) => list.subType === subTypeV2 && list.owner === sub)) {
      unprocessable('list-exists', `There is a ${subTypeV2} list already.`);
    }
    const list: ShoppingList = {
      id,
      name,
      subType: subTypeV2,
      owner: sub,
      members: [],
      shareCode: null,
      items: [],
      createdAt,
      updatedAt: createdAt,
    };
    return answerList(keepList(list), context);
  },
  updateList: (
    { id, name, updatedAt }: { id: string; name: string; updatedAt: string },
    context: Context,
  ) => {
    checkName(name);
    return answerList(
      changeList(id, context, (list) => Object.assign(list, { name, updatedAt })),
      context,
    );
  },
  // The owner deletes the list for everybody; a member only leaves it.
  deleteList: ({ id }: { id: string }, context: Context) => {
    const list = ownList(id, context);
    if (list.owner === signedIn(context).sub) deleteList(list);
    else leaveList(list, signedIn(context).sub);
    return { id };
  },
  removeAllListItems: (
    { listId, completedOnly }: { listId: string; completedOnly: boolean },
    context: Context,
  ) => {
    // With completedOnly the open items stay; without it the list ends up empty.
    changeList(listId, context, (list) => {
      list.items = completedOnly
        ? list.items.filter(({ completedAt }) => completedAt === null)
        : [];
    });
    return { listId, completedOnly };
  },
  completeAllListItems: (
    { listId, reset }: { listId: string; reset: boolean },
    context: Context,
  ) => {
    // Taken once, so that all items completed by this call carry the same moment.
    const at = new Date().toISOString();
    changeList(listId, context, (list) => {
      // Items that were completed before keep their own moment. A reset opens every item again.
      for (const item of list.items) item.completedAt = reset ? null : (item.completedAt ?? at);
    });
    return { listId };
  },
};

/**
 * False as well for items without a product.
 */
const isSold = (item: ListItem, placeId: string) => {
  const product = findProductOf(item);
  return product ? sells('HarvelBelgium', product) && isInStock(product, placeId) : false;
};

/**
 * An empty article number counts as a text, just like having no product at all.
 */
const isText = ({ product }: ListItem) => !product?.technicalArticleNumber;

const LONGEST_NAME = 32;

/**
 * Spaces are trimmed only to see whether anything is left. The length counts them: 30 letters
 * followed by 3 spaces are 33 characters and get refused.
 */
function checkName(name: string): void {
  if (name.trim() === '' || name.length > LONGEST_NAME) {
    badRequest('list-name', `A list's name has 1 to ${LONGEST_NAME} characters.`);
  }
}
