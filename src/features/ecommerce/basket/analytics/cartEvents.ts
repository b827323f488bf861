import type { OrderUnit, PektoShopName } from '@/api/schema/enums';
import type { YeltoBasicProduct } from '@/features/products';
import { Analytics } from '@/identity/analytics/analytics';
import { formatAnalyticsDateTimeFormat } from '../domain/formatAnalyticsDateTimeFormat';
import {
  mapPektoProductCartAttributes,
  mapPektoProductCommonAttributes,
  mapPektoProductDetailDiscounts,
} from './productAttributes';

/** What a screen says about a change of the basket. */
export type CartTracking = {
  /** How: "click: button", "click: +/-", "click: trashcan". */
  cartMethod?: string;
  /** Where: "basket", "search results", "favorites". */
  productList?: string;
  /** Counted from 0. */
  productPosition?: number;
};

export type TrackedProduct = {
  product: YeltoBasicProduct;
  position?: number;
  orderUnit: OrderUnit;
  quantity: number;
  previousQuantity?: number;
};

type CartEvent = {
  eventName: string;
  cartMethod?: string;
  list?: string;
  trackedProducts: readonly TrackedProduct[];
  shopName: PektoShopName | null | undefined;
};

export const handlePektoCartChangesAnalytics = (event: CartEvent) =>
  Analytics.trackEvent({
    event_name: event.eventName,
    cart_method: event.cartMethod,
    products: listProducts(event),
  });

/** The basket is an order that the customer has placed before. */
export const handlePektoOrderAmendAnalytics = ({
  amendableUntil,
  orderId,
  ...event
}: CartEvent & { amendableUntil: string | null | undefined; orderId: string }) =>
  Analytics.trackEvent({
    event_name: event.eventName,
    cart_method: event.cartMethod,
    order_id: orderId,
    order_version: '3',
    order_cutoff_time: formatAnalyticsDateTimeFormat(amendableUntil),
    products: listProducts(event),
  });

const listProducts = ({ trackedProducts, list, shopName }: CartEvent) =>
  trackedProducts.map(({ product, position, ...ordered }) => ({
    ...mapPektoProductCommonAttributes({ product, list, position, shopName }),
    ...mapPektoProductCartAttributes({ product, ...ordered }),
    discounts: mapPektoProductDetailDiscounts({ product, ...ordered }),
  }));
