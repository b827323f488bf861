import { PektoDeliveryCarrierType, ServiceType } from '@/api/schema/enums';
import { PektoYeltoBasicProduct } from '@/features/products';
import { Analytics } from '@/identity/analytics/analytics';
import type { InitialisedContext } from '../data/basketContext';
import type { PektoBasket } from '../domain/basketLine';
import { formatAnalyticsDateTimeFormat } from '../domain/formatAnalyticsDateTimeFormat';
import { mapPektoBasketItemDiscounts } from './basketItemDiscounts';
import {
  mapPektoProductCartAttributes,
  mapPektoProductCommonAttributes,
} from './productAttributes';

type Context = Partial<
  Pick<InitialisedContext, 'memberSegments' | 'amendableUntil' | 'handoverPoint'>
>;

type CartProcessing = {
  eventName: 'cart view' | 'checkout' | 'order';
  pektoBasket: PektoBasket;
  basketContext: Context | null | undefined;
  /** Chosen in the checkout, and not yet at the server. */
  selectedCarrierType?: PektoDeliveryCarrierType;
};

/** How often the customer has ordered, as the server's segments say it. */
const ORDER_COUNTS = ['F0', 'F1_3', 'F4_7', 'F8_11', 'F12'];

const SHIPPING_METHODS: Partial<Record<ServiceType, string>> = {
  [ServiceType.HomeDelivery]: 'delivery next day',
  [ServiceType.HomeDeliveryDriver]: 'delivery next day driver',
};

/** The whole basket, at the three moments that lead to an order. */
export function handlePektoCartProcessingAnalytics({
  eventName,
  pektoBasket,
  basketContext,
  selectedCarrierType = pektoBasket.deliveryCarrierType ?? undefined,
}: CartProcessing): void {
  const { code, isValid, type, discount } = pektoBasket.promotionCode ?? {};
  const orderCount = basketContext?.memberSegments?.find(
    (segment) => segment && ORDER_COUNTS.includes(segment),
  );
  Analytics.trackEvent({
    event_name: eventName,
    products: (pektoBasket.items ?? []).map((line, position) => {
      const product = PektoYeltoBasicProduct.fromBasket(line);
      const { shopName, orderUnit, quantity } = line;
      return {
        ...mapPektoProductCommonAttributes({ product, list: 'basket', position, shopName }),
        ...mapPektoProductCartAttributes({ product, orderUnit, quantity }),
        discounts: mapPektoBasketItemDiscounts(line),
      };
    }),
    user_order_count: orderCount?.replace('_', '-'),
    event_details5:
      selectedCarrierType === PektoDeliveryCarrierType.CardboardBox
        ? 'cardboard box'
        : 'foldable box',
    ...(code && {
      order_discounts: {
        status: isValid ? 'valid' : 'invalid',
        type,
        value: discount,
        name: code,
      },
    }),
    ...(eventName !== 'cart view' && {
      order_version: eventName === 'checkout' ? '1' : '2',
      ...describeOrder(pektoBasket, basketContext),
    }),
  });
}

function describeOrder(
  { orderId, serviceCost, deliveryCost }: PektoBasket,
  context: Context | null | undefined,
) {
  const { id, name, serviceType, timeSlotDate, timeSlotStart, timeSlotEnd } =
    context?.handoverPoint ?? {};
  const formatTime = (time: string | null | undefined) =>
    timeSlotDate && time ? formatAnalyticsDateTimeFormat(`${timeSlotDate}T${time}`) : undefined;
  return {
    order_id: orderId,
    order_cutoff_time: context?.amendableUntil
      ? formatAnalyticsDateTimeFormat(context.amendableUntil)
      : undefined,
    order_service_fee: serviceCost,
    order_pickup_point_name: name,
    order_pickup_point_id: id,
    order_shipping_time: formatTime(timeSlotStart),
    order_shipping_time_end: formatTime(timeSlotEnd),
    order_delivery_fee: deliveryCost,
    order_shipping_method: (serviceType && SHIPPING_METHODS[serviceType]) ?? 'store pick-up',
  };
}
