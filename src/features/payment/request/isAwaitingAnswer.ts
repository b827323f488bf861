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
