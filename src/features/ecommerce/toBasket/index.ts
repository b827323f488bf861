export { usePektoBasketActions } from './actions/usePektoBasketActions';
export { usePektoBasketOrAmendBottomSheet } from './actions/usePektoBasketOrAmendBottomSheet';
export type {
  ConversionResult,
  ConvertedProduct,
  HandoverWindowChoice,
  OrderMethod,
} from './conversion/conversion';
export {
  isOverOrderLimit,
  type OrderLimitInfo,
  useConversionRefusals,
} from './conversion/useConversionRefusals';
export { useItemsToBasketConversion } from './conversion/useItemsToBasketConversion';
export { chooseBasketSteps } from './steps/chooseBasketSteps';
export { ItemsToBasketSteps } from './steps/ItemsToBasketSteps';
export { useScrollToRefusal } from './steps/useScrollToRefusal';
export { AddProductsFooter } from './steps/AddProductsFooter';
export { ItemsToBasketFrame } from './steps/ItemsToBasketFrame';
