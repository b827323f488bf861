import { onlineManager } from '@tanstack/react-query';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { isClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { isAwaitingAnswer } from './isAwaitingAnswer';

/** In milliseconds. The request is looked at every second, and a busy till takes a few. */
const PATIENCE = 6_000;

/**
 * Whether what the customer answered has reached the till although the line dropped: the request then goes on. Until
 * that is known the answer counts as being sent. Without a connection nobody can look, so it is told at once.
 */
export function hasArrived(
  transaction: SeamlessPayTransactionFragment,
  error: unknown,
): Promise<boolean> | boolean {
  if (isClientError(error) || !onlineManager.isOnline() || !isAwaitingAnswer(transaction))
    return false;
  return new Promise((resolve) => {
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve(!isAwaitingAnswer(transaction));
    };
    const stop = useStore.subscribe(() => isAwaitingAnswer(transaction) || end());
    const timer = setTimeout(end, PATIENCE);
  });
}
