export type {
  YeltoBasicProduct,
  YeltoProduct,
  ProductPrice,
  ProductPrice2,
} from './domain/product';
export type {
  MatchedPromotionLine,
  PromotionLine,
  TilePromotionLine,
} from './domain/promotionLine';
export type { StoreProductRecord } from './domain/storeProduct';
export { DkmTransversalYeltoBasicProduct, DkmTransversalYeltoProduct } from './domain/dkmProduct';
export { TransversalYeltoProduct } from './domain/transversalProduct';
export { RiloTransversalYeltoBasicProduct } from './domain/riloProduct';
export { PektoYeltoBasicProduct, PektoYeltoProduct } from './domain/pektoProduct';
export { mapPektoMissedPromotionToProductPromotion } from './domain/pektoPromotions';
export {
  getDefaultUnit,
  mapOrderUnitToUnit,
  mapToProductOrderUnit,
  mapUnitToOrderUnit,
} from './domain/orderUnits';
export { calculateMatchedPromotions } from './domain/matchPromotions';
export { generatePromotionLines, promotionsIncludingPrice2 } from './domain/promotionLines';
export { definePromoCondition, getMaxQuantityLabel } from './domain/promotionTexts';
export { transformProductPromoBenefit } from './domain/storeProduct';
export { mapProductPromotionsToTrackedPromotions } from './domain/trackedPromotions';
export { trackDKMProductClickEvent } from './domain/trackProductClick';
export { getStoreTypeFromPektoShopName, getStoreTypesFromChannels } from './domain/storeTypes';
