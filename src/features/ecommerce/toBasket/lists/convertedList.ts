import type { ListToPektoListQuery } from '@/api/schema';
import { OrderUnit } from '@/api/schema/enums';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { chooseAmount } from '../actions/chooseAmount';

type Answer = NonNullable<ListToPektoListQuery['listToPektoList']>;
type AnsweredItem = NonNullable<Answer['pektoProducts']>[number];

/** An item of a shopping list, with what the web shop has for it. */
export type ConvertedPektoListItem = {
  product: YeltoBasicProduct | null;
  orderUnit: OrderUnit;
  /** 0: the customer has left it out. */
  quantity: number;
  listItem: NonNullable<AnsweredItem['listItem']>;
};

export type ConvertedList = {
  available: readonly ConvertedPektoListItem[];
  unavailable: readonly ConvertedPektoListItem[];
};

export const mapListItemToConvertedPektoListItem = (
  items: readonly AnsweredItem[] | null | undefined,
): ConvertedPektoListItem[] =>
  (items ?? []).flatMap(({ listItem, pektoProduct, quantity, orderUnit }) =>
    listItem
      ? {
          product: pektoProduct ? PektoYeltoBasicProduct.fromListView(pektoProduct) : null,
          quantity: quantity || 1,
          orderUnit: orderUnit ?? OrderUnit.Piece,
          listItem,
        }
      : [],
  );

export function convertList(data: ListToPektoListQuery | undefined): ConvertedList {
  const { pektoProducts, unavailableProducts } = data?.listToPektoList ?? {};
  const supplied = mapListItemToConvertedPektoListItem(pektoProducts);
  return {
    available: supplied.filter(hasProduct),
    // What has no product can't be ordered, whatever the server calls it.
    unavailable: [
      ...mapListItemToConvertedPektoListItem(unavailableProducts),
      ...supplied.filter((item) => !hasProduct(item)),
    ],
  };
}

const hasProduct = ({ product }: ConvertedPektoListItem) => product !== null;

export type Amount = { orderUnit?: OrderUnit; quantity: number };

/** Another amount for one item. With none it stays where it is, so that it can come back. */
function changeAmount(list: ConvertedList, itemId: string, amount: Amount): ConvertedList {
  const change = (items: readonly ConvertedPektoListItem[]) =>
    items.map((item) => (item.listItem.id === itemId ? { ...item, ...amount } : item));
  return { available: change(list.available), unavailable: change(list.unavailable) };
}

/** The alternative takes the item's amount, and the place of all that are called the same. */
function replaceUnavailable(
  list: ConvertedList,
  description: string,
  product: YeltoBasicProduct,
): ConvertedList {
  const isCalledSo = ({ listItem }: ConvertedPektoListItem) => listItem.description === description;
  const replaced = list.unavailable.find(isCalledSo);
  if (!replaced) return list;
  return {
    // What the server says about too much of an article doesn't mean what the customer has just chosen.
    available: [
      {
        ...replaced,
        // Whoever chooses a product wants it, even if the item had been left out.
        ...chooseAmount({ ...replaced, quantity: replaced.quantity || 1 }, product),
        product: { ...product, technicalArticleNumber: '' },
      },
      ...list.available,
    ],
    unavailable: list.unavailable.filter((item) => !isCalledSo(item)),
  };
}

/** What the customer does to the list before it is ordered. */
export type ListChange =
  | { itemId: string; amount: Amount }
  | { description: string; product: YeltoBasicProduct };

export const changeList = (list: ConvertedList, change: ListChange): ConvertedList =>
  'itemId' in change
    ? changeAmount(list, change.itemId, change.amount)
    : replaceUnavailable(list, change.description, change.product);

export type OrderableListItem = ConvertedPektoListItem & { product: YeltoBasicProduct };

export const isToOrder = (item: ConvertedPektoListItem): item is OrderableListItem =>
  item.product !== null && item.quantity > 0;
