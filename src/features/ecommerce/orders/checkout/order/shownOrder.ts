import type { GetBasketContextQuery, GetPektoBasketQuery } from '@/api/schema';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { toTitleCase } from '@/app/text/casing';
import {
  formatHandoverPointDateTime,
  formatHomeDeliveryAddress,
  getInitialisedContext,
  getShownBasket,
  getShownContext,
  isBasketCounted,
  isHomeDeliveryService,
  type PektoBasketItem,
} from '@/features/ecommerce/basket';
import { translate } from '@/i18n/engine';
import type { PektoOrderDetail } from '../../data/orders';
import type { PlacedOrder } from '../checkoutParameters';

/** An order as the customer sees it: what is shown is compared with the server's before it is placed, and confirmed. */
export type ShownOrder = PlacedOrder & {
  /** In no order. */
  lines: readonly ShownLine[];
};

type ShownLine = {
  id: string;
  /** Product and amount */
  text: string;
};

/** The order that the basket is at the server. */
export type OpenOrder = ShownOrder & {
  /** It was placed before, to be changed now. */
  isReopened: boolean;
  /** It doesn't come to what home delivery asks for. */
  isTooLittle?: boolean;
};

type Basket = GetPektoBasketQuery['pektoBasket'] | undefined;
type Context = ReturnType<typeof getInitialisedContext>;

const describeLines = (items: readonly PektoBasketItem[] | null | undefined): ShownLine[] =>
  (items ?? []).map(({ orderItemId, productId, quantity, orderUnit }) => ({
    id: orderItemId,
    text: `${productId} ${quantity} ${orderUnit}`,
  }));

const describeOrder = (basket: Basket, context: Context): ShownOrder => ({
  orderId: basket?.orderId ?? '',
  lines: describeLines(basket?.items),
  totalPrice: formatPriceAmount({ amount: basket?.totalPrice ?? 0 }),
  orderHandoverPoint: context?.handoverPoint,
  orderDeliveryAddress: context?.deliveryAddress,
  amendableUntil: context?.amendableUntil,
});

/** Take it at the press: what comes later the customer hasn't seen. */
export const getShownOrder = (): ShownOrder => ({
  ...describeOrder(getShownBasket()?.pektoBasket, getShownContext()),
  // What the customer has just changed is still to be counted.
  ...(!isBasketCounted() && { totalPrice: '' }),
});

export function toOpenOrder(basket: GetPektoBasketQuery, answer: GetBasketContextQuery): OpenOrder {
  const context = getInitialisedContext(answer);
  return {
    ...describeOrder(basket.pektoBasket, context),
    isReopened: Boolean(context?.isAmendingOrder),
    isTooLittle:
      (basket.pektoBasket?.totalPriceWithoutDiscounts ?? 0) < (context?.minimumOrderValue ?? 0),
  };
}

/** One that was placed, in the same words. Its price isn't compared: it can have been worked out anew. */
export const fromOrderDetail = ({ handoverPoint, ...order }: PektoOrderDetail): ShownOrder => ({
  orderId: order.orderId,
  lines: describeLines(order.items),
  totalPrice: '',
  orderHandoverPoint: handoverPoint && { ...handoverPoint, serviceType: order.serviceType },
  orderDeliveryAddress: order.deliveryAddress,
});

/** What the customer has to know before this order is placed, in the words of the summary. */
export function findChanges(shown: ShownOrder, present: ShownOrder): string[] {
  // Without a time the server refuses, and says why.
  if (!present.orderHandoverPoint?.timeSlotStart) return [];
  const before = listFacts(shown);
  const totalPrice = shown.totalPrice && present.totalPrice;
  return listFacts({ ...present, totalPrice }).flatMap(({ title, text, value = text }, index) => {
    const known = before[index]!;
    if (value === (known.value ?? known.text)) return [];
    return translate('pekto:Checkout.Changed.Fact', { title, value: text });
  });
}

type Fact = { title: string; text: string; value?: string };

function listFacts({
  orderHandoverPoint: point,
  orderDeliveryAddress: deliveryAddress,
  lines,
  totalPrice,
}: ShownOrder): Fact[] {
  const isHomeDelivery = isHomeDeliveryService(point?.serviceType);
  return [
    isHomeDelivery
      ? {
          title: translate('pekto:HandoverPoints.SegmentedControl.HomeDelivery'),
          text: formatHomeDeliveryAddress({ deliveryAddress }) ?? '',
        }
      : {
          title: translate('pekto:Checkout.Summary.HandoverPoint.ListItem.Title'),
          text: toTitleCase(point?.name ?? ''),
          value: point?.id,
        },
    {
      title: translate('pekto:Checkout.Summary.HandoverWindow.ListItem.Title'),
      text: formatHandoverPointDateTime(point),
    },
    {
      title: translate('pekto:Checkout.Summary.Basket.ListItem.Title'),
      text: translate('pekto:Checkout.Summary.Basket.ListItem.Subtitle', { count: lines.length }),
      value: lines
        .map((line) => line.text)
        .toSorted()
        .join(),
    },
    {
      title: translate('pekto:Checkout.Confirmation.TotalPrice.ListItem.Title'),
      text: totalPrice,
    },
  ];
}
