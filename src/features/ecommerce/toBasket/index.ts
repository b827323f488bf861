export {
  type AddToBasket,
  type PektoBasketActionsOptions,
  type UpdateInBasket,
  usePektoBasketActions,
} from './actions/usePektoBasketActions';
export { usePektoBasketOrAmendBottomSheet } from './actions/usePektoBasketOrAmendBottomSheet';
