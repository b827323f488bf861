import { randomInt } from 'node:crypto';
import { priceAt, sells, type Ensign } from '../world/brands.ts';
import { findCustomer } from '../world/customers.ts';
import {
  findList,
  findSharedList,
  keepList,
  listsOf,
  type ListItem,
  type ShoppingList,
} from '../world/lists.ts';
import { findByCommercialNumber, findProduct, round } from '../world/products.ts';
import { sortProducts } from '../world/productSearch.ts';
import { discountOf, promotionsOf } from '../world/promotions.ts';
import { picture, signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerProduct } from './productAnswer.ts';
import { forbidden, notFound, unprocessable } from './refusal.ts';

const MOST_ITEMS = 250;
const MOST_MEMBERS = 24;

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
type Shop = { placeId?: string | null; ensignCountryCode?: Ensign | null };
type SubType = ShoppingList['subType'];

export const listResolvers = {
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
  list: ({ id }: { id: string }, context: Context) => answerList(own(id, context), context),
  listItems: ({ id }: { id: string }, context: Context) => listById(id, context).items,
  listPriceByProducts: ({
    placeId,
    products,
  }: {
    placeId: string;
    products: { commercialArticleNumber: string; quantity: number; unitCode: string }[];
  }) => {
    const priced = products.flatMap(({ commercialArticleNumber, quantity }) => {
      const product = findByCommercialNumber(commercialArticleNumber);
      if (!product) return [];
      const total = priceAt(product, placeId) * quantity;
      const discount = Math.max(
        0,
        ...promotionsOf(product).map((promotion) => discountOf(promotion, quantity, total)),
      );
      return [{ total, discount }];
    });
    const total = round(priced.reduce((all, line) => all + line.total, 0));
    const discount = round(priced.reduce((all, line) => all + line.discount, 0));
    return {
      totalPriceExcludingDiscount: total,
      totalPriceIncludingDiscount: round(total - discount),
      totalDiscount: discount,
      requestedItems: products.length,
      calculatedItems: priced.length,
    };
  },
  transversalListToDkmList: (
    { listId, placeId }: { listId: string; placeId: string },
    context: Context,
  ) => {
    const { items } = own(listId, context);
    const answer = (item: ListItem) =>
      answerItem(item, context, { placeId, ensignCountryCode: 'HarvelBelgium' });
    return {
      availableItems: items.filter((item) => item.product && isSold(item)).map(answer),
      unavailableItems: items.filter((item) => item.product && !isSold(item)).map(answer),
      textItems: items.filter((item) => !item.product).map(answer),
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
    if (known) return answerList(own(id, context), context);
    const isSingle = subTypeV2 === 'dkm' || subTypeV2 === 'rilo';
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
  ) =>
    answerList(
      change(id, context, (list) => Object.assign(list, { name, updatedAt })),
      context,
    ),
  deleteList: ({ id }: { id: string }, context: Context) => {
    const list = own(id, context);
    if (list.owner === signedIn(context).sub) keepList({ ...list, items: [], isDeleted: true });
    else leave(list, signedIn(context).sub);
    return { id };
  },
  removeAllListItems: (
    { listId, completedOnly }: { listId: string; completedOnly: boolean },
    context: Context,
  ) => {
    change(listId, context, (list) => {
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
    const at = new Date().toISOString();
    change(listId, context, (list) => {
      for (const item of list.items) item.completedAt = reset ? null : (item.completedAt ?? at);
    });
    return { listId };
  },
  createListItem: ({ listId, ...input }: ItemInput & { listId: string }, context: Context) => {
    const list = change(listId, context, (record) => {
      if (record.items.some(({ id }) => id === input.id)) return;
      if (record.items.length >= MOST_ITEMS) refuseFull();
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
    const list = change(listId, context, (record) => {
      const item = record.items.find(({ id }) => id === input.id) ?? notFound('item');
      const { description, completedAt = null, updatedAt = null, product } = input;
      Object.assign(
        item,
        { description, completedAt, updatedAt },
        product ? { product: readProduct(product) } : {},
      );
    });
    return answerItem(
      list.items.find(({ id }) => id === input.id)!,
      context,
    );
  },
  deleteListItem: ({ listId, id }: { listId: string; id: string }, context: Context) => {
    change(listId, context, (list) => {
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
    const unprocessedItems: { technicalArticleNumber: string }[] = [];
    const done = new Set<string>();
    const list = change(listId, context, (record) => {
      for (const input of items) {
        const item = readItem(input);
        const known = record.items.find(
          ({ id, product }) =>
            id === item.id ||
            (product && product.technicalArticleNumber === item.product?.technicalArticleNumber),
        );
        if (known) {
          const before =
            known.product && !ignoreExistingQuantity && known.id !== item.id
              ? known.product.quantity
              : 0;
          Object.assign(known, { description: item.description, completedAt: item.completedAt });
          if (item.product)
            known.product = { ...item.product, quantity: item.product.quantity + before };
          done.add(known.id);
        } else if (record.items.length < MOST_ITEMS) {
          record.items.unshift(item);
          done.add(item.id);
        } else {
          unprocessedItems.push({
            technicalArticleNumber: item.product?.technicalArticleNumber ?? '',
          });
        }
      }
    });
    const shop = { placeId, ensignCountryCode };
    return {
      items: list.items
        .filter(({ id }) => done.has(id))
        .map((item) => answerItem(item, context, shop)),
      unprocessedItems,
    };
  },

  listShare: ({ listId }: { listId: string }, context: Context) => {
    const { owner, members } = own(listId, context);
    return { listId, owner: answerMember(owner), members: members.map(answerMember) };
  },
  listSharePreview: ({ code }: { code: string }) => {
    const { members } = findSharedList(code) ?? notFound('invitation');
    return { isParticipantLimitReached: members.length >= MOST_MEMBERS };
  },
  createListShareURL: ({ listId }: { listId: string }, context: Context) => {
    const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
    const shareCode = Array.from({ length: 12 }, () => letters[randomInt(letters.length)]).join('');
    const { subType } = change(listId, context, (list) => (list.shareCode = shareCode));
    return {
      url: `${context.appOrigin ?? context.origin}/sharedlist/${subType === 'dkm' ? 'dkm' : 'yelto'}?code=${shareCode}`,
    };
  },
  acceptListShare: ({ code }: { code: string }, context: Context) => {
    const { sub } = signedIn(context);
    const list = findSharedList(code) ?? notFound('invitation');
    if (list.owner !== sub && !list.members.includes(sub)) {
      if (list.members.length >= MOST_MEMBERS) refuseFull();
      if (list.subType === 'dkm') {
        const mine = listsOf(sub).filter(
          ({ subType, owner }) => subType === 'dkm' && owner === sub,
        );
        for (const replaced of mine) keepList({ ...replaced, items: [], isDeleted: true });
      }
      keepList({ ...list, members: [...list.members, sub] });
    }
    return { list: answerList(findList(list.id)!, context) };
  },
  removeListShare: ({ listId }: { listId: string }, context: Context) => {
    const { sub } = signedIn(context);
    const list = own(listId, context);
    if (list.owner === sub) keepList({ ...list, members: [], shareCode: null });
    else leave(list, sub);
    return { listId };
  },
  removeListMember: (
    { listId, memberId }: { listId: string; memberId: string },
    context: Context,
  ) => {
    const list = own(listId, context);
    if (list.owner !== signedIn(context).sub) {
      forbidden('not-owner', 'Only the owner removes members.');
    }
    leave(list, memberId);
    return { listId, memberId };
  },
};

const isSold = (item: ListItem) => {
  const product = item.product && findProduct(item.product.technicalArticleNumber);
  return product ? sells('HarvelBelgium', product) : false;
};

const leave = (list: ShoppingList, sub: string) =>
  keepList({ ...list, members: list.members.filter((member) => member !== sub) });

const refuseFull = (): never => unprocessable('limit-reached', 'The list is full.');

/** Somebody else's list is as good as none. */
function own(id: string, context: Context): ShoppingList {
  const { sub } = signedIn(context);
  const list = findList(id);
  return list && (list.owner === sub || list.members.includes(sub)) ? list : notFound('list');
}

function change(id: string, context: Context, edit: (list: ShoppingList) => unknown): ShoppingList {
  const list = own(id, context);
  edit(list);
  return keepList({ ...list, updatedAt: new Date().toISOString() });
}

const readProduct = ({
  technicalArticleNumber,
  quantity,
  unitCode,
}: ProductInput): ListItem['product'] =>
  technicalArticleNumber === ''
    ? null
    : { technicalArticleNumber, quantity: quantity ?? 1, unitCode: unitCode ?? 'Piece' };

const readItem = ({ id, description, createdAt, completedAt, product }: ItemInput): ListItem => ({
  id,
  description,
  createdAt,
  completedAt: completedAt ?? null,
  updatedAt: null,
  product: product ? readProduct(product) : null,
});

function answerMember(sub: string) {
  return { id: sub, name: findCustomer(sub)?.name ?? '' };
}

/** The list with its items as answers, the newest first. */
export function listById(id: string, context: Context) {
  return { items: own(id, context).items.map((item) => answerItem(item, context)) };
}

function answerItem(item: ListItem, context: Context, shop: Shop = {}) {
  const found = item.product && findProduct(item.product.technicalArticleNumber);
  return {
    ...item,
    product: item.product && {
      ...item.product,
      orderUnit: item.product.unitCode === 'Kilogram' ? 'Weight' : 'Piece',
      data: (asked: Shop) => {
        const { placeId = shop.placeId, ensignCountryCode = shop.ensignCountryCode } = asked;
        if (!found || (ensignCountryCode && !sells(ensignCountryCode, found))) return null;
        return answerProduct(found, context, placeId);
      },
    },
  };
}

function answerList(list: ShoppingList, context: Context) {
  const open = list.items.filter(({ completedAt }) => completedAt === null);
  const isOwner = list.owner === context.customer?.sub;
  return {
    id: list.id,
    name: list.name,
    subTypeV2: list.subType,
    items: (sorting: { sortOption?: string; sortOrder?: 'ASC' | 'DESC' }) =>
      sortItems(list.items, sorting).map((item) => answerItem(item, context)),
    totalItems: list.items.length,
    totalUncheckedItems: open.length,
    thumbnails: open
      .slice(0, 5)
      .map(({ product }) =>
        product ? picture(`products/${product.technicalArticleNumber}`, context) : '',
      ),
    isOwner,
    isShared: list.members.length > 0,
    membersCount: list.members.length,
    createdAt: list.createdAt,
    updatedAt: list.updatedAt,
  };
}

/** Products in the order asked for; what the customer wrote by hand comes after them. */
function sortItems(
  items: readonly ListItem[],
  sorting: { sortOption?: string; sortOrder?: 'ASC' | 'DESC' },
) {
  if (!sorting.sortOption || sorting.sortOption === 'Relevance') return items;
  const products = items.map(
    ({ product }) => product && findProduct(product.technicalArticleNumber),
  );
  const sorted = sortProducts(
    products.filter((product) => product !== null && product !== undefined),
    sorting,
  );
  const place = (item: ListItem) => {
    const found = item.product && findProduct(item.product.technicalArticleNumber);
    return found ? sorted.indexOf(found) : sorted.length;
  };
  return items.toSorted((one, other) => place(one) - place(other));
}
