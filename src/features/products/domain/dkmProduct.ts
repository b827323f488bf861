import type { YeltoBasicProduct, YeltoProduct } from './product';
import {
  createBasicProduct,
  transformProductPrice2,
  transformProductPromotions,
  type StoreProductRecord,
} from './storeProduct';

/** The product of a list item; a text that the customer typed has none. */
export type ShoppingListProduct = { data?: StoreProductRecord | null } | null | undefined;

const createProduct = (record: StoreProductRecord): YeltoBasicProduct => ({
  ...createBasicProduct(record),
  isAlcoholDrink: record.isAlcoholDrink,
  price2: transformProductPrice2(record),
  promotions: transformProductPromotions(record),
});

/** Products of the main brand, and those that several brands show together. */
export const DkmTransversalYeltoBasicProduct = {
  fromProductItem: (record: StoreProductRecord): YeltoBasicProduct => ({
    ...createProduct(record),
    imageUrl: record.image?.thumbnail,
  }),

  fromShoppingListProduct: (product: ShoppingListProduct): YeltoBasicProduct | undefined =>
    product?.data ? DkmTransversalYeltoBasicProduct.fromProductItem(product.data) : undefined,
};

export const DkmTransversalYeltoProduct = {
  fromProductDetail: (record?: StoreProductRecord | null): YeltoProduct | undefined =>
    record
      ? {
          ...createProduct(record),
          ficUrl: record.ficUrl,
          agribalyseUrl: record.agribalyseUrl,
          imageUrl: record.image?.original,
        }
      : undefined,
};
