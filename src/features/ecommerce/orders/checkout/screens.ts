import type { PlacedOrder } from './checkoutParameters';
import type { InvalidProducts } from './order/usePektoCheckoutOrder';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_CHECKOUT_CONFIRMATION_SCREEN: PlacedOrder;
    PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN: InvalidProducts;
  }
}
