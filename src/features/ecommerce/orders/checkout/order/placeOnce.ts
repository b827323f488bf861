import { onlineManager } from '@tanstack/react-query';
import { judge } from '@/app/cache/changes/judge';

/** Nobody could tell what has become of the order. */
export class OrderInDoubtError extends Error {
  override name = 'OrderInDoubtError';
}

/** At its deadline, or on another device, it was ordered or put aside. Ordering now would order another one. */
export class BasketReplacedError extends Error {
  override name = 'BasketReplacedError';
}

type Order = {
  orderId: string;
  send: () => Promise<unknown>;
  /** Which order the server has open as the basket now. */
  readOpenOrderId: () => Promise<string | undefined>;
  /** The customer waits, and should know for what. */
  onDoubt: () => void;
  wait?: (milliseconds: number) => Promise<void>;
};

/** Between the questions. Together as long as a train may be in a tunnel. */
const PAUSES = [1, 2, 4, 8, 15, 30, 60, 60, 60, 60].map((seconds) => seconds * 1_000);
/** So many questions without an answer are what a customer takes for slowness. */
const PATIENCE = 3;

/** The order of an earlier try whose end is unknown. */
let inDoubt: string | undefined;

const running = new Map<string, Promise<void>>();

/**
 * Ends when the order has been placed, and fails when it hasn't. The server orders whatever is the basket by then, so it
 * is asked first whether that is still this order. After a lost answer nothing is sent again: a placed order is no longer
 * the basket, so the basket tells. (The list of orders doesn't: one being changed is always there.)
 */
export function placeOnce(order: Order): Promise<void> {
  const { orderId } = order;
  // Whoever asks for the same order meanwhile hears the same end.
  const present = running.get(orderId);
  if (present) return present;
  const run = place(order).finally(() => running.delete(orderId));
  running.set(orderId, run);
  return run;
}

async function place({ orderId, send, readOpenOrderId, onDoubt, wait = sleep }: Order) {
  const isOpen = async () => {
    const openId = await readOpenOrderId().catch(() => undefined);
    return openId === undefined ? undefined : openId === orderId;
  };
  const wasInDoubt = inDoubt === orderId;
  const wasOpen = await isOpen();
  if (wasOpen === undefined)
    throw wasInDoubt ? new OrderInDoubtError() : new Error('The basket is out of reach');
  if (wasInDoubt) inDoubt = undefined;
  if (!wasOpen) {
    if (wasInDoubt) return;
    throw new BasketReplacedError();
  }
  try {
    await send();
  } catch (error) {
    if (judge(error) !== 'unanswered') throw error;
    let timesSeenOpen = 0;
    for (const [index, pause] of PAUSES.entries()) {
      await wait(pause);
      const isStillOpen = await isOpen();
      if (isStillOpen === false) return;
      if (isStillOpen) timesSeenOpen += 1;
      // A slow server may still have been at it the first time.
      if (timesSeenOpen === 2) throw error;
      if (index + 1 === PATIENCE) onDoubt();
    }
    inDoubt = orderId;
    throw new OrderInDoubtError(undefined, { cause: error });
  }
}

/** Shorter when the connection comes back meanwhile. */
const sleep = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const stop = onlineManager.subscribe((isOnline) => isOnline && end());
    const timer = setTimeout(() => end(), milliseconds);
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
  });
