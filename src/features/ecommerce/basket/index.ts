export {
  PEKTO_ASSORTMENT_KEYS,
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
export * from './data/basketContextSelectors';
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
