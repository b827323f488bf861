import type { QueryClient } from '@tanstack/react-query';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { isFailure } from '@/app/cache/doOnce';
import { useStore } from '@/app/store/useStore';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { isAwaitingAnswer } from './isAwaitingAnswer';

/** In milliseconds, from the first look that got through. The slowest till has taken the answer by then, or never will. */
const PATIENCE = 15_000;

/** Whether what the customer answered has reached the till although the line dropped: the request then goes on. */
export const hasArrived = (
  client: QueryClient,
  transaction: SeamlessPayTransactionFragment,
  { error, isSent = false }: { error: unknown; isSent?: boolean },
): Promise<boolean> | boolean => !isFailure(error) && isSent && untilItMoves(client, transaction);

/** The request is looked at every second. Until it is known where it goes the answer counts as being sent. */
export function untilItMoves(
  client: QueryClient,
  transaction: SeamlessPayTransactionFragment,
): Promise<boolean> {
  const answeredAt = Date.now();
  const queryKey = PAYMENTS_SEAMLESS_PAY_KEYS.seamlessPayActiveTransaction({
    requestId: transaction.requestId,
  });
  return new Promise((resolve) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = () => {
      for (const stop of stops) stop();
      clearTimeout(timer);
      resolve(!isAwaitingAnswer(transaction));
    };
    const look = () => {
      if (!isAwaitingAnswer(transaction)) return end();
      const lastLook = client.getQueryState(queryKey)?.dataUpdatedAt ?? 0;
      if (lastLook > answeredAt) timer ??= setTimeout(end, PATIENCE);
    };
    const stops = [useStore.subscribe(look), client.getQueryCache().subscribe(look)];
    look();
  });
}
