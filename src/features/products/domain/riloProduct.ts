/*
 * Turns store records of this brand into app products. Search results take a chosen set of the
 * basic fields with the small picture; details keep all of them, with the large picture and two
 * links. Both add the second price and the promotions themselves, since createBasicProduct leaves
 * those out.
 */
import type { ShoppingListProduct } from './dkmProduct';
import type { YeltoBasicProduct, YeltoProduct } from './product';
import {
  createBasicProduct,
  transformProductPrice2,
  transformProductPromotions,
  type StoreProductRecord,
} from './storeProduct';

/** Products of the second supermarket brand. */
export const RiloTransversalYeltoBasicProduct = {
  // Fields are listed one by one, so a field added to createBasicProduct reaches the details by
  // itself but search results only when it is named here. Availability, for one, stays undefined.
  fromProductSearchItem(record: StoreProductRecord): YeltoBasicProduct {
    const product = createBasicProduct(record);
    return {
      id: product.id,
      technicalArticleNumber: product.technicalArticleNumber,
      commercialArticleNumber: '',
      name: product.name,
      information: product.information,
      brand: product.brand,
      imageUrl: record.image?.thumbnail,
      price: product.price,
      price2: transformProductPrice2(record),
      promotions: transformProductPromotions(record),
      orderUnits: product.orderUnits,
      weightConversionFactor: product.weightConversionFactor,
      isPreferred: product.isPreferred,
      channelAvailability: product.channelAvailability,
      ecoScoreLabel: product.ecoScoreLabel,
      nutriScoreLabel: product.nutriScoreLabel,
    };
  },

  // Gives undefined both without an item and for an item whose data is null.
  fromShoppingListProduct: (product: ShoppingListProduct): YeltoBasicProduct | undefined =>
    product?.data
      ? RiloTransversalYeltoBasicProduct.fromProductSearchItem(product.data)
      : undefined,

  fromProductDetail: (record?: StoreProductRecord | null): YeltoProduct | undefined =>
    record
      ? {
          ...createBasicProduct(record),
          imageUrl: record.image?.original,
          price2: transformProductPrice2(record),
          promotions: transformProductPromotions(record),
          ficUrl: record.ficUrl,
          agribalyseUrl: record.agribalyseUrl,
        }
      : undefined,
};
