import { now } from '../control/state.ts';
import { canBeHandedOver, priceLines, sumUp } from '../world/basketPrices.ts';
import {
  baskets,
  destinationOf,
  nextBasket,
  orders,
  orderStatus,
  type Order,
} from '../world/baskets.ts';
import { atLocal } from '../world/localTime.ts';
import { findPoint } from '../world/places.ts';
import { findProduct } from '../world/products.ts';
import { closingTime } from '../world/slots.ts';
import { webProducts } from '../world/webShop.ts';
import { answerLine, answerOrderLimit } from './basketAnswer.ts';
import { signedIn, type Context } from './context.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';
import { badRequest, notFound, refuse } from './refusal.ts';

type Checkout = { orderItemsToDelete?: string[]; comment?: string; phoneNumber?: string };

export const orderResolvers = {
  pektoOrderByStatus: ({ filter }: { filter?: { orderStatus?: string[] } }, context: Context) => {
    const { sub } = signedIn(context);
    const wanted = filter?.orderStatus;
    const found = orders
      .get(sub)
      .filter((order) => !wanted || wanted.includes(orderStatus(order)))
      .toSorted((one, other) => rank(one) - rank(other));
    return {
      nodes: found.map((order) => answerOrder(order, sub)),
      pageInfo: { page: 1, size: Math.max(1, found.length), total: found.length },
    };
  },
  pektoOrderDetail: ({ orderId }: { orderId: string }, context: Context) => {
    const { sub } = signedIn(context);
    const order = findOrder(sub, orderId);
    return {
      ...answerOrder(order, sub),
      deliveryCarrierType: order.carrier,
      items: priceLines(order.lines, order.slot).map((line) =>
        answerLine(line, order.shop ?? 'REDUZ', context),
      ),
      isCalculationEngineDown: false,
      comment: order.comment,
      phoneNumber: order.phoneNumber,
    };
  },
  pektoOrderProducts: (
    { orderId, catalogId }: { orderId: string; catalogId: string },
    context: Context,
  ) => ({
    products: findOrder(signedIn(context).sub, orderId).lines.flatMap(
      ({ product: id, quantity, unit }) => {
        const product = findProduct(id);
        if (!product) return [];
        const answer = answerPektoProduct(product, context, catalogId);
        const isAvailable = answer.isAvailable && webProducts(catalogId).includes(product);
        return { product: { ...answer, isAvailable }, quantity, orderUnit: unit };
      },
    ),
  }),

  pektoCheckoutOrder: (
    { orderItemsToDelete = [], comment, phoneNumber }: Checkout,
    context: Context,
  ) => {
    const { sub } = signedIn(context);
    const basket = baskets.get(sub);
    if (!basket.slot || now() >= closingTime(basket.slot)) {
      return refuse({
        status: 400,
        type: 'ERR_CHECKOUT_MISSING_PORT_DATE',
        detail: 'Choose a time slot first.',
      });
    }
    const lines = basket.lines.filter(({ id }) => !orderItemsToDelete.includes(id));
    if (lines.length === 0) badRequest('empty-basket', 'The basket is empty.');
    const gone = lines.filter((line) => !canBeHandedOver(line, basket));
    if (gone.length > 0) {
      refuse({
        status: 400,
        type: 'INVALID_PRODUCTS',
        detail: 'Some products have sold out since.',
        orderItems: gone.map(({ id }) => id),
      });
    }
    const others = orders.get(sub).filter(({ orderId }) => orderId !== basket.orderId);
    const before = orders.get(sub).find(({ orderId }) => orderId === basket.orderId);
    const { warnings } = answerOrderLimit({ ...basket, lines }, context);
    if (warnings[0]) {
      refuse({ status: 400, type: 'ORDER_LIMITS_EXCEEDED', message: warnings[0].message });
    }
    const { parked: _, ...order } = basket;
    const placed: Order = {
      ...order,
      lines,
      isAmending: false,
      placedAt: now().toISOString(),
      comment: comment ?? before?.comment ?? null,
      phoneNumber: phoneNumber ?? before?.phoneNumber ?? null,
    };
    orders.set(sub, [placed, ...others]);
    baskets.set(sub, nextBasket(basket));
    return { orderId: placed.orderId };
  },
  pektoAmendOrder: ({ orderId }: { orderId: string }, context: Context) => {
    const { sub } = signedIn(context);
    const { placedAt: _, comment: __, phoneNumber: ___, ...basket } = changeable(sub, orderId);
    const present = baskets.get(sub);
    // Asked for again, it stays as the customer has changed it since.
    if (present.isAmending && present.orderId === orderId) return { orderId };
    const parked = present.isAmending ? present.parked : present;
    baskets.set(sub, { ...basket, isAmending: true, parked });
    return { orderId };
  },
  pektoCancelOrder: ({ orderId }: { orderId: string }, context: Context) => {
    const { sub } = signedIn(context);
    changeable(sub, orderId);
    orders.replace(sub, (all) => all.filter((order) => order.orderId !== orderId));
    const basket = baskets.get(sub);
    if (basket.orderId === orderId) baskets.set(sub, nextBasket(basket));
    return { orderId };
  },
};

/** What is fetched next comes first. What was fetched follows, the last one first. */
function rank(order: Order): number {
  const at = order.slot ? atLocal(order.slot.date, order.slot.start).getTime() : 0;
  return orderStatus(order) === 'IsCollected' ? Number.MAX_SAFE_INTEGER - at : at;
}

const findOrder = (sub: string, orderId: string): Order =>
  orders.get(sub).find((order) => order.orderId === orderId) ?? notFound('order');

function changeable(sub: string, orderId: string): Order {
  const order = findOrder(sub, orderId);
  if (orderStatus(order) !== 'IsAmendable')
    badRequest('order-closed', 'The order can no longer be changed.');
  return order;
}

function answerOrder(order: Order, sub: string) {
  const { slot, point } = order;
  const status = orderStatus(order);
  const isAmendable = status === 'IsAmendable';
  const { totalPrice, totalPriceWithoutDiscounts, totalDiscount, serviceCost } = sumUp(order);
  return {
    orderId: order.orderId,
    status,
    isAmendable,
    amendableUntil:
      isAmendable && slot
        ? { date: closingTime(slot).toISOString().slice(0, 10), time: '22:00' }
        : null,
    serviceType: point?.service ?? 'Collect',
    handoverPoint: point && {
      id: point.id,
      name: findPoint(point.id)?.name,
      timeSlotDate: slot?.date,
      timeSlotStart: slot?.start,
      timeSlotEnd: slot?.end,
    },
    deliveryAddress: destinationOf(sub, order),
    totalPrice,
    totalPriceWithoutDiscounts,
    totalDiscount,
    serviceCost,
  };
}
