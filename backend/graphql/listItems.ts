/*
 * Resolvers that create, change and delete the items of a shopping list, one by one or many at
 * once. Each change runs as a callback within changeList, which checks access first and stores the
 * list afterwards. Input is first brought into the stored shape by readItem or readProduct, and
 * answerItem shapes what goes back.
 */
import { MOST_ITEMS, putItem, type ListItem } from '../world/lists.ts';
import type { Context } from './context.ts';
import { changeList, ownList } from './listAccess.ts';
import { answerItem, type Shop } from './listAnswer.ts';
import { notFound, unprocessable } from './refusal.ts';

type ProductInput = {
  technicalArticleNumber: string;
  quantity?: number | null;
  unitCode?: string | null;
};

type ItemInput = {
  id: string;
  description: string;
  createdAt: string;
  completedAt?: string | null;
  updatedAt?: string;
  product?: ProductInput | null;
};

export const listItemResolvers = {
  listItems: ({ id }: { id: string }, context: Context) => itemsOf(id, context),
  createListItem: ({ listId, ...input }: ItemInput & { listId: string }, context: Context) => {
    const list = changeList(listId, context, (record) => {
      // A create that is sent again finds its id here and changes nothing; the answer below then
      // shows the stored item. This comes before the limit, so a repeat succeeds on a full list
      // too.
      if (record.items.some(({ id }) => id === input.id)) return;
      if (record.items.length >= MOST_ITEMS) {
        unprocessable('limit-reached', 'The list is full.');
      }
      // New items go in front, which keeps the list newest first.
      record.items.unshift(readItem(input));
    });
    return {
      listId,
      listItem: answerItem(
        list.items.find(({ id }) => id === input.id)!,
        context,
      ),
    };
  },
  updateListItem: ({ listId, ...input }: ItemInput & { listId: string }, context: Context) => {
    const list = changeList(listId, context, (record) => {
      const item = record.items.find(({ id }) => id === input.id) ?? notFound('item');
      // A completedAt that is left out becomes null, so an update without it opens the item again.
      // A product that is left out or null leaves the stored one in place.
      const { description, completedAt = null, updatedAt = null, product } = input;
      Object.assign(
        item,
        { description, completedAt, updatedAt },
        product ? { product: readProduct(product) } : {},
      );
    });
    // The item is surely there: the callback above has thrown if it wasn't.
    return answerItem(
      list.items.find(({ id }) => id === input.id)!,
      context,
    );
  },
  deleteListItem: ({ listId, id }: { listId: string; id: string }, context: Context) => {
    changeList(listId, context, (list) => {
      // Filtering alone would pass silently over an unknown id.
      if (!list.items.some((item) => item.id === id)) notFound('item');
      list.items = list.items.filter((item) => item.id !== id);
    });
    return { listId, id };
  },
  createOrUpdateListItems: (
    {
      listId,
      items,
      placeId,
      ensignCountryCode,
      ignoreExistingQuantity,
    }: Shop & { listId: string; items: ItemInput[]; ignoreExistingQuantity?: boolean },
    context: Context,
  ) => {
    // Holds ids as putItem returns them, not as they were sent: a product that is on the list
    // already is added to its existing item, under that item's id. Several inputs can thus end in
    // one item, which the set counts once.
    const done = new Set<string>();
    const unprocessedItems: { technicalArticleNumber: string }[] = [];
    const list = changeList(listId, context, (record) => {
      // Each comes first on the list, so that they stand there in the order given.
      for (const item of items.map(readItem).toReversed()) {
        // Quantities are added up unless ignoreExistingQuantity is true; leaving it out means
        // adding.
        const known = putItem(record, item, !ignoreExistingQuantity);
        const technicalArticleNumber = item.product?.technicalArticleNumber ?? '';
        if (known) done.add(known.id);
        else unprocessedItems.push({ technicalArticleNumber });
      }
    });
    // Passed on so that each item's product data is answered for this place and brand by default.
    const shop = { placeId, ensignCountryCode };
    return {
      items: list.items
        .filter(({ id }) => done.has(id))
        .map((item) => answerItem(item, context, shop)),
      unprocessedItems,
    };
  },
};

/**
 * Only null or a missing value gets the default, so a quantity of 0 stays 0.
 */
const readProduct = ({
  technicalArticleNumber,
  quantity,
  unitCode,
}: ProductInput): ListItem['product'] => ({
  technicalArticleNumber,
  quantity: quantity ?? 1,
  unitCode: unitCode ?? 'Piece',
});

/**
 * A new item starts with updatedAt null, whatever the input says.
 */
const readItem = ({ id, description, createdAt, completedAt, product }: ItemInput): ListItem => ({
  id,
  description,
  createdAt,
  completedAt: completedAt ?? null,
  updatedAt: null,
  product: product ? readProduct(product) : null,
});

/** The newest first. */
export const itemsOf = (listId: string, context: Context) =>
  ownList(listId, context).items.map((item) => answerItem(item, context));
