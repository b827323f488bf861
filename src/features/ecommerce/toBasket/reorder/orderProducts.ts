import type { PektoOrderProductsQuery } from '@/api/schema';
import { OrderUnit } from '@/api/schema/enums';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';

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

/** It comes in the same amount, among the products of the one it replaces. */
export const swapProduct = (
  products: readonly ConvertedPektoOrderProduct[],
  previousProductId: string,
  swappedProduct: YeltoBasicProduct,
): ConvertedPektoOrderProduct[] =>
  products.map((entry) =>
    entry.product.id === previousProductId
      ? {
          ...entry,
          product: {
            ...entry.product,
            ...swappedProduct,
            categoryName: entry.product.categoryName,
          },
        }
      : entry,
  );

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
