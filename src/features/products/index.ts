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
export {
  mapPektoMissedPromotionToProductPromotion,
  mapPektoPromotionsToProductPromotions,
} from './domain/pektoPromotions';
export {
  getDefaultUnit,
  getPromotionUnit,
  mapOrderUnitToUnit,
  mapToProductOrderUnit,
  mapUnitToOrderUnit,
} from './domain/orderUnits';
export { calculateMatchedPromotions } from './domain/matchPromotions';
export { generatePromotionLines, promotionsIncludingPrice2 } from './domain/promotionLines';
export {
  definePromoCondition,
  definePromoUnit,
  getMaxQuantityLabel,
} from './domain/promotionTexts';
export { transformProductPromoBenefit } from './domain/storeProduct';
export { mapProductPromotionsToTrackedPromotions } from './domain/trackedPromotions';
export { trackDKMProductClickEvent } from './domain/trackProductClick';
export { useOpenDKMProduct } from './detail/useOpenDKMProduct';
export { getStoreTypeFromPektoShopName, getStoreTypesFromChannels } from './domain/storeTypes';
export { FavoriteProductButton } from './components/FavoriteProductButton';
export { EcoScoreImage } from './components/images/EcoScoreImage';
export { NutriScoreImage } from './components/images/NutriScoreImage';
export { ProductBadge, type ProductBadgeProps } from './components/images/ProductBadge';
export { CollectionPicker } from './components/pickers/CollectionPicker';
export { ProductButton, type ProductButtonProps } from './components/pickers/ProductButton';
export { ShopsAmountQuantityPicker } from './components/pickers/ShopsAmountQuantityPicker';
export { ShopsSwapButton } from './components/pickers/ShopsSwapButton';
export type { ChangeMethod } from './components/pickers/changeMethod';
export { isFalseBoolean } from './components/price/isFalseBoolean';
export { PriceLabel } from './components/price/PriceLabel';
export { AlternativesList, type AlternativesListProps } from './components/AlternativesList';
export { ProductCountHeader } from './components/ProductCountHeader';
export {
  ShopsProductActionSheet,
  type ShopsProductActionSheetProps,
} from './components/sheet/ShopsProductActionSheet';
export { ActionSheetHost } from './components/tiles/ActionSheetHost';
export { HorizontalProductTile } from './components/tiles/HorizontalProductTile';
export { HorizontalProductTileContentLoader } from './components/tiles/HorizontalProductTileContentLoader';
export { ProductsListContentLoader } from './components/tiles/ProductsListContentLoader';
export type {
  HorizontalProductTileProps,
  VerticalProductTileProps,
} from './components/tiles/productTileProps';
export {
  HORIZONTAL_TILE_MIN_HEIGHT,
  MODAL_HEIGHT,
  VERTICAL_TILE_HEIGHT,
  VERTICAL_TILE_WIDTH,
} from './components/tiles/tileSizes';
export { VerticalProductTile } from './components/tiles/VerticalProductTile';
export { VerticalProductTileContentLoader } from './components/tiles/VerticalProductTileContentLoader';
export { AmountPickerPromotions } from './components/promotions/AmountPickerPromotions';
export { BasketPromotionLine } from './components/promotions/BasketPromotionLine';
export { DiscountLine } from './components/promotions/DiscountLine';
export { ProductTilePromotions } from './components/promotions/ProductTilePromotions';
export { Promotions } from './components/promotions/Promotions';
export { ShopsPromotionStep } from './components/promotions/ShopsPromotionStep';
export { ShopsPromotionValidityListItem } from './components/promotions/ShopsPromotionValidityListItem';
export { ShopsPromotionValidityListItemLoader } from './components/promotions/ShopsPromotionValidityListItemLoader';
export { PRODUCT_KEYS } from './data/queryKeys';
export { useDKMProductDetail } from './data/useDKMProductDetail';
export { useProductDetail } from './data/useProductDetail';
export {
  pektoProductDetailByIdDocument,
  pektoProductDetailByTechnicalIdDocument,
} from './operations';
export { defineProductTitle } from './domain/productTitle';
export { TileName } from './components/tiles/TileName';
export { PriceLoader } from './components/price/PriceLoader';
export { useProductPricesValidity } from './detail/useProductPricesValidity';
export { ShopsPromotionSteps } from './components/promotions/ShopsPromotionSteps';
export { getPromotionProgress } from './domain/promotionProgress';
export { type CountedLine, countLine } from './domain/countedLine';
export { getValidityPeriod } from './domain/validityPeriod';
export { DetailFailure } from './detail/DetailFailure';
export { ProductDetail } from './detail/ProductDetail';
export { ProductDetailContentLoader } from './detail/ProductDetailContentLoader';
export { EcoNutriScoreTile } from './detail/sections/EcoNutriScoreTile';
export { ProductAlcoholBanner } from './detail/sections/ProductAlcoholBanner';
export { ProductDescription } from './detail/sections/ProductDescription';
export { ProductDisclaimer } from './detail/sections/ProductDisclaimer';
export { ProductEcoNutriScore } from './detail/sections/ProductEcoNutriScore';
export { ProductInformation } from './detail/sections/ProductInformation';
export { DKM_PROMOS_KEYS } from './promotions/data/queryKeys';
export { usePromotionsNavHeader } from './promotions/usePromotionsNavHeader';
