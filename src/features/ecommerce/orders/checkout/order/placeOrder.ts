import { getCustomer } from '@/app/cache/changes/customer';
import { judge } from '@/app/cache/changes/judge';
import { doOnce, InDoubtError, lookUntilKnown } from '@/app/cache/doOnce';
import { translate } from '@/i18n/engine';
import type { PlacedOrder } from '../checkoutParameters';
import { findPlaced, type OrdersAtServer, type SentDetails } from './findPlaced';
import { findSentOrder, leaveInDoubt, rememberSentOrder, takeSentOrder } from './sentOrder';
import { findChanges, type ShownOrder } from './shownOrder';

/** At its deadline, or on another device, it was ordered or put aside. Ordering now would order another one. */
export class OrderReplacedError extends Error {
  override name = 'OrderReplacedError';
  /** The order that was placed in its stead, although nobody has asked for it. */
  readonly placedId?: string;
  constructor(placedId?: string) {
    super();
    this.placedId = placedId;
  }
}

/** It isn't the order any more that the customer has seen. */
export class OrderChangedError extends Error {
  override name = 'OrderChangedError';
  readonly changes: readonly string[];
  constructor(changes: readonly string[]) {
    super();
    this.changes = changes;
  }
}

/** What the customer saw. Only its number where they see no order, such as for one that closes itself. */
export type AgreedOrder = ShownOrder | { orderId: string };

type Server = OrdersAtServer & {
  /** Gives the number of the order that was placed. */
  send: () => Promise<{ orderId?: string }>;
};

const running = new Map<string, Promise<PlacedOrder>>();

/**
 * Gives what was ordered. The server orders whatever the basket is by then, so it is asked first whether that is still
 * what the customer has agreed to.
 */
export function placeOrder(
  agreed: AgreedOrder,
  details: SentDetails,
  server: Server,
): Promise<PlacedOrder> {
  const key = `${getCustomer()} ${agreed.orderId}`;
  // Whoever asks for the same order meanwhile hears the same end.
  const present = running.get(key);
  if (present) return present;
  const run = place(agreed, details, server).finally(() => running.delete(key));
  running.set(key, run);
  return run;
}

async function place(
  agreed: AgreedOrder,
  details: SentDetails,
  { send, ...server }: Server,
): Promise<PlacedOrder> {
  const options = { doubtText: translate('pekto:Checkout.InDoubt'), isPatient: true };
  // Of an earlier try whose end nobody knows. A slow server may still be at it, and would order the next basket too.
  const sent = findSentOrder(agreed.orderId);
  if (sent) {
    const placed = await lookUntilKnown(() => findPlaced(sent, server), options);
    takeSentOrder(agreed.orderId, { isPlaced: Boolean(placed) });
    if (placed) return placed;
  }
  const present = await server.readOrder();
  if (present.orderId !== agreed.orderId) throw new OrderReplacedError();
  const changes = 'lines' in agreed ? findChanges(agreed, present) : [];
  if (changes.length > 0) throw new OrderChangedError(changes);

  const { lines, isReopened, ...order } = { ...agreed, ...present };
  const attempt = { order, lines, isReopened, details };
  rememberSentOrder(attempt);
  try {
    const { orderId } = await doOnce(send, () => findPlaced(attempt, server), options);
    // Another phone was first by a moment, and what was ordered here is the basket that the reopened order had put aside.
    if (isReopened && orderId && orderId !== order.orderId) throw new OrderReplacedError(orderId);
  } catch (error) {
    if (error instanceof InDoubtError) leaveInDoubt();
    else takeSentOrder(order.orderId, { isPlaced: false });
    // Maybe another phone was first by a moment, and what was refused is the next basket.
    if (judge(error) === 'refused') {
      const { orderId } = await server.readOrder().catch(() => present);
      if (orderId !== order.orderId) throw new OrderReplacedError();
    }
    throw error;
  }
  takeSentOrder(order.orderId, { isPlaced: true });
  return order;
}
