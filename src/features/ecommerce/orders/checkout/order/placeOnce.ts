import { judge } from '@/app/cache/changes/judge';

/** Nobody could tell what has become of the order. */
export class OrderInDoubtError extends Error {
  override name = 'OrderInDoubtError';
}

type Order = {
  orderId: string;
  send: () => Promise<unknown>;
  /** Which order the server has open as the basket now. */
  readOpenOrderId: () => Promise<string | undefined>;
  wait?: (milliseconds: number) => Promise<void>;
};

/** Between the questions. Together as long as a customer may have to walk out of a cellar. */
const PAUSES = [1_000, 2_000, 4_000, 8_000, 15_000, 30_000];

/** The order of an earlier try whose end is unknown. */
let inDoubt: string | undefined;

/**
 * Ends when the order has been placed, and fails when it hasn't. After a lost answer nothing is sent again: a placed
 * order is no longer the basket, so the basket tells. (The list of orders doesn't: one being changed is always there.)
 */
export async function placeOnce({ orderId, send, readOpenOrderId, wait = sleep }: Order) {
  const isOpen = async () => {
    const openId = await readOpenOrderId().catch(() => undefined);
    return openId === undefined ? undefined : openId === orderId;
  };
  if (inDoubt === orderId) {
    const wasOpen = await isOpen();
    if (wasOpen === undefined) throw new OrderInDoubtError();
    inDoubt = undefined;
    if (!wasOpen) return;
  }
  try {
    await send();
  } catch (error) {
    if (judge(error) !== 'unanswered') throw error;
    let timesSeenOpen = 0;
    for (const pause of PAUSES) {
      await wait(pause);
      const isStillOpen = await isOpen();
      if (isStillOpen === false) return;
      if (isStillOpen) timesSeenOpen += 1;
      // A slow server may still have been at it the first time.
      if (timesSeenOpen === 2) throw error;
    }
    inDoubt = orderId;
    throw new OrderInDoubtError(undefined, { cause: error });
  }
}

const sleep = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
