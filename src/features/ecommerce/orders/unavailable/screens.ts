export { PektoInvalidProductsForCheckoutScreen } from './PektoInvalidProductsForCheckoutScreen';
export { PektoUnavailableProductForHOWScreen } from './PektoUnavailableProductForHOWScreen';
export { PektoUnavailableProductsForBasketScreen } from './PektoUnavailableProductsForBasketScreen';
export { PektoUnavailableProductsForHOPScreen } from './PektoUnavailableProductsForHOPScreen';
