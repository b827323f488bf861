export {
  PEKTO_ASSORTMENT_KEYS,
  PEKTO_LISTS_KEYS,
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  PEKTO_PRODUCT_SEARCH_KEYS,
  PEKTO_PROMOTIONS_KEYS,
  RECIPES_SEARCH_KEYS,
} from './data/catalogueKeys';
export {
  PEKTO_BASKET_CONTEXT_KEYS,
  PEKTO_BASKET_KEYS,
  PEKTO_PRODUCT_BOOST_DATA_KEYS,
} from './data/queryKeys';
export {
  getInitialisedContext,
  type PektoDeliveryAddress,
  type PektoHandoverPoint,
} from './data/basketContext';
export * from './data/basketContextSelectors';
export { usePektoBasket } from './data/usePektoBasket';
export { usePektoBasketContext } from './data/usePektoBasketContext';
export { useShowPektoBasket } from './useShowPektoBasket';
export { formatAnalyticsDateTimeFormat } from './domain/formatAnalyticsDateTimeFormat';
export {
  formatHandoverPointDateAsSearchParam,
  formatHandoverPointDateTime,
  formatHomeDeliveryAddress,
} from './domain/formatHandover';
export { isHomeDeliveryService } from './domain/isHomeDeliveryService';
export { usePektoProductDetail } from './data/usePektoProductDetail';
export { usePektoProductDetailByTechnicalId } from './data/usePektoProductDetailByTechnicalId';
export { ProductChannelAvailability } from './components/ProductChannelAvailability';
export { usePektoBasketLine } from './data/usePektoBasketLine';
export type { PektoBasket, PektoBasketItem } from './domain/basketLine';
export { countBasketLine } from './domain/countBasketLine';
export type { BasketSection } from './domain/groupBasketItems';
export { generateTemporaryBasketItem } from './domain/temporaryLine';
export type { CartTracking } from './analytics/cartEvents';
export { reportBasketChange } from './analytics/trackBasketChange';
export {
  mapPektoProductCartAttributes,
  mapPektoProductCommonAttributes,
  mapPektoProductDetailDiscounts,
} from './analytics/productAttributes';
export { usePektoErrorAddingProductAlert } from './alerts/usePektoErrorAddingProductAlert';
export { usePektoErrorUpdatingProductAlert } from './alerts/usePektoErrorUpdatingProductAlert';
export { useShowOrderLimitExceededToast } from './alerts/useShowOrderLimitExceededToast';
export { addProduct } from './changes/addProduct';
export { getShownBasket, getShownContext, isBasketCounted } from './changes/basketAtServer';
export { changeLine, type ProductInBasket } from './changes/changeLine';
export { findPositionInBasket } from './changes/findPositionInBasket';
export { pektoBasketContextCache } from './changes/pektoBasketContextCache';
export { PektoShopSelection } from './components/shopChoice/PektoShopSelection';
export { ShopUnavailable } from './components/shopChoice/ShopUnavailable';
export { PektoBasketPreview } from './components/PektoBasketPreview';
export { PektoSectionListContentLoader } from './components/PektoSectionListContentLoader';
export { PektoBasketAmendableMessage } from './components/messages/PektoBasketAmendableMessage';
export { PektoBasketCalculationEngineDownMessage } from './components/messages/PektoBasketCalculationEngineDownMessage';
export { PektoBasketOrderLimitExceededMessage } from './components/messages/PektoBasketOrderLimitExceededMessage';
export { PektoBasketPriceSummary } from './components/prices/PektoBasketPriceSummary';
export { PektoPromotionCodeBadge } from './components/prices/PektoPromotionCodeBadge';
export { useShowPriceSummary } from './components/prices/useShowPriceSummary';
export { useSetSelectedShop } from './data/useSetSelectedShop';
export { usePektoAddCommentToProductFromBasket } from './changes/usePektoAddCommentToProductFromBasket';
export {
  useDeleteProductComment,
  useSetBasketHasContent,
  useStoredBasketHasContent,
  useStoredProductComments,
  useStoreProductComment,
} from './state/useBasketStore';
export {
  getOrderLimitExceededInfo,
  getOrderLimitExceededWarningMessage,
  isCartMaxQuantityExceededError,
  isOrderLimitExceededError,
} from './domain/orderLimits';
export { isConsiderMissedPrice2, isProductWithMissedPrice2 } from './domain/missedPrice2';
export { useIsPektoBoxCarrierTypeBasket } from './data/useIsPektoBoxCarrierTypeBasket';
export { useSelectPektoBasketContext } from './data/useSelectPektoBasketContext';
export { useIsChoosingShop } from './data/useIsChoosingShop';
export { useIsPektoOpen } from './data/useIsPektoOpen';
export {
  getBasketContextDocument,
  getPektoBasketDocument,
  listToPektoListDocument,
  pektoAddProductsToBasketDocument,
  pektoOrderProductsDocument,
  pektoProductAlternativesDocument,
} from './operations';
export { refetchBasket } from './data/refetchBasket';
export { selectShop } from './changes/selectShop';
export { useBasketCatalogue } from './data/useBasketCatalogue';
export { usePektoEmptyBasketV2 } from './changes/usePektoEmptyBasketV2';
export { handlePektoCartProcessingAnalytics } from './analytics/handlePektoCartProcessingAnalytics';
export { isTerraviShopSelected } from './domain/isTerraviShopSelected';
export { PektoBasketUnavailableProductTile } from './screen/list/PektoBasketUnavailableProductTile';
export { groupBasketItemsByShopAndCategory } from './domain/groupBasketItems';
export { PektoBasketSectionHeader } from './screen/list/PektoBasketSectionHeader';
