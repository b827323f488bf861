import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { useStore } from '@/app/store/useStore';

/** Whether the customer has seen the request and can still confirm or refuse it, at this moment. */
export function isAwaitingAnswer({ requestId }: SeamlessPayTransactionFragment): boolean {
  const current = useStore.getState().currentTransaction;
  return (
    current?.requestId === requestId &&
    current.status === 'PENDING_USER_AUTHORIZATION' &&
    current.displayed
  );
}

/** In milliseconds. The request is looked at every second, and a busy till takes a few. */
const PATIENCE = 6_000;

/** Waits a little for the request to go on, although nobody has heard that the customer's answer arrived. */
export const hasMovedOn = (transaction: SeamlessPayTransactionFragment) =>
  new Promise<boolean>((resolve) => {
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve(!isAwaitingAnswer(transaction));
    };
    const stop = useStore.subscribe(() => isAwaitingAnswer(transaction) || end());
    const timer = setTimeout(end, PATIENCE);
  });
