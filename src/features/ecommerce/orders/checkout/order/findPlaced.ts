import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import type { PektoOrderDetail } from '../../data/orders';
import type { PlacedOrder } from '../checkoutParameters';
import { findChanges, fromOrderDetail, type OpenOrder } from './shownOrder';
import type { CheckoutDetails } from './useCheckout';

export type SentDetails = CheckoutDetails & { carrierType?: PektoDeliveryCarrierType };

/** An order that was sent, with all by which it can be told whether it has arrived. */
export type Attempt = Pick<OpenOrder, 'lines' | 'isReopened'> & {
  order: PlacedOrder;
  details: SentDetails;
};

export type OrdersAtServer = {
  /** The order that the basket is now. */
  readOrder: () => Promise<OpenOrder>;
  /** One that was placed, if there is one of that number. */
  readPlaced: (orderId: string) => Promise<PektoOrderDetail | undefined>;
};

/**
 * A placed order is no longer the basket. But nor is one that another phone has put aside by reopening another order, or
 * by cancelling this one: then only the order itself tells whether it is as it was sent.
 */
export async function findPlaced(
  attempt: Attempt,
  { readOrder, readPlaced }: OrdersAtServer,
): Promise<PlacedOrder | undefined> {
  const { order, isReopened } = attempt;
  const basket = await readOrder();
  // It was placed, and is being changed since.
  if (basket.orderId === order.orderId) return basket.isReopened && !isReopened ? order : undefined;
  if (!isReopened && !basket.isReopened) return order;
  const placed = await readPlaced(order.orderId);
  return placed && isAsSent(placed, attempt) ? order : undefined;
}

const isSame = (sent: string | undefined, present: string | null | undefined) =>
  sent === undefined || sent.trim() === (present ?? '').trim();

function isAsSent(placed: PektoOrderDetail, { order, lines, details }: Attempt): boolean {
  const { orderItemsToDelete = [], comment, phoneNumber, carrierType } = details;
  const left = lines.filter(({ id }) => !orderItemsToDelete.includes(id));
  return (
    findChanges({ ...order, lines: left, totalPrice: '' }, fromOrderDetail(placed)).length === 0 &&
    isSame(comment, placed.comment) &&
    isSame(phoneNumber, placed.phoneNumber) &&
    isSame(carrierType, placed.deliveryCarrierType ?? PektoDeliveryCarrierType.PektoBox)
  );
}
