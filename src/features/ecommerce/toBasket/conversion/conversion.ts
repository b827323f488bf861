import type { OrderUnit, PektoAddProductsToBasketMutation } from '@/api/schema';
import type { PektoShopName } from '@/api/schema/enums';
import type { PektoDeliveryAddress, PektoHandoverPoint } from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';

/** Where the products go. An order that can still be amended has been reopened by then. */
export type OrderMethod =
  | { method: 'amendable-order'; orderId: string }
  | { method: 'existing-basket' | 'new-basket'; orderId?: undefined };

export type HandoverWindowChoice = { date: string; startTime: string; endTime: string };

export type ConvertedProduct = {
  product: YeltoBasicProduct;
  orderUnit: OrderUnit;
  quantity: number;
};

export type ConversionRequest = {
  orderMethod: OrderMethod;
  /** None: the customer hasn't chosen a time yet. */
  handoverWindow: HandoverWindowChoice | null;
  productList: readonly ConvertedProduct[];
  /** Whose products they are. None: those of the chosen shop. */
  shopName?: PektoShopName;
  /** Names the flow to analytics. */
  trackingList: string;
};

type Added = NonNullable<PektoAddProductsToBasketMutation['pektoAddProductsToBasket']>;

export type AddedProducts = {
  processedProducts: NonNullable<Added['products']>;
  unprocessedProducts: NonNullable<Added['productsNotProcessed']>;
};

/** Of the order that the products joined. */
export type AmendedOrderDetails = {
  amendableUntil?: string | null;
  handoverPoint?: PektoHandoverPoint | null;
  deliveryAddress?: PektoDeliveryAddress | null;
  totalPrice?: number;
};

export type ConversionResult = ConversionRequest &
  AddedProducts &
  AmendedOrderDetails & {
    /** The products are there, but without their time, or in an order that is still open. The customer is told. */
    failure?: unknown;
  };
