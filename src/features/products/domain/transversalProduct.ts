import type { YeltoBasicProduct, YeltoProduct } from './product';
import { createBasicProduct, type StoreProductRecord } from './storeProduct';

/** Products of several brands at once. They belong to no store, so there are no offers on them. */
export const TransversalYeltoProduct = {
  fromProductDetail: (record?: StoreProductRecord | null): YeltoProduct | undefined =>
    record
      ? {
          ...createBasicProduct(record),
          agribalyseUrl: record.agribalyseUrl,
          imageUrl: record.image?.original,
        }
      : undefined,

  /** Without a price, since every brand asks its own. The list of favourites has small pictures only. */
  fromFavoriteProduct: (record: StoreProductRecord): YeltoBasicProduct => ({
    ...createBasicProduct(record),
    price: {},
    imageUrl: record.image?.original ?? record.image?.thumbnail,
  }),
};
