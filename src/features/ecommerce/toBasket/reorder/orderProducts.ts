import type { PektoOrderProductsQuery } from '@/api/schema';
import { OrderUnit, type PektoShopName } from '@/api/schema/enums';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { chooseAmount } from '../actions/chooseAmount';

/** A product of a past order, as the shop can sell it today. */
export type ConvertedPektoOrderProduct = {
  /** Its place in the order. */
  id: string;
  product: YeltoBasicProduct;
  orderUnit: OrderUnit;
  /** 0: left out. */
  quantity: number;
};

export const convertOrder = (
  data: PektoOrderProductsQuery | undefined,
): ConvertedPektoOrderProduct[] =>
  (data?.pektoOrderProducts?.products ?? []).flatMap(({ product, quantity, orderUnit }, index) =>
    product
      ? {
          id: String(index),
          product: PektoYeltoBasicProduct.fromReorderProduct({ product }),
          quantity: quantity ?? 1,
          orderUnit: orderUnit ?? OrderUnit.Piece,
        }
      : [],
  );

export const isToReorder = ({ product, quantity }: ConvertedPektoOrderProduct) =>
  Boolean(product.isAvailable) && quantity > 0;

export type OrderedAmount = Partial<Pick<ConvertedPektoOrderProduct, 'orderUnit' | 'quantity'>>;

/** What the customer does to the products before they are ordered again. */
export type OrderChange =
  | { id: string; amount: OrderedAmount }
  | { previousProductId: string; product: YeltoBasicProduct };

/** Another product comes in the same amount, among the products of the one it replaces. */
export const changeOrder = (
  products: ConvertedPektoOrderProduct[],
  change: OrderChange,
): ConvertedPektoOrderProduct[] =>
  products.map((entry) => {
    const { id, product } = entry;
    if ('id' in change) return id === change.id ? { ...entry, ...change.amount } : entry;
    if (product.id !== change.previousProductId) return entry;
    const { categoryName } = product;
    return {
      ...entry,
      ...chooseAmount(entry, change.product),
      product: { ...product, ...change.product, categoryName },
    };
  });

type OrderedItems = readonly { shopName?: PektoShopName | null }[] | null | undefined;

/** The one shop that an order came from. None: it had products of both brands. */
export function findShopOf(items: OrderedItems): PektoShopName | undefined {
  const [shopName, ...others] = new Set(items?.flatMap((item) => item.shopName ?? []));
  return others.length === 0 ? shopName : undefined;
}

export const NOT_FOUND = 'notFound';

export type OrderSection = { key: string; type: string; data: ConvertedPektoOrderProduct[] };

/** What the shop can't supply, then category by category. */
export function groupPektoOrderItemBasket(
  products: readonly ConvertedPektoOrderProduct[],
): OrderSection[] {
  const groups = Map.groupBy(products, ({ product }) =>
    product.isAvailable ? (product.categoryName ?? '') : NOT_FOUND,
  );
  return Array.from(groups, ([type, data]) => ({ key: type, type, data })).toSorted(
    (one, other) => rank(one.type) - rank(other.type) || one.type.localeCompare(other.type),
  );
}

const rank = (type: string) => Number(type !== NOT_FOUND);
