/*
 * Gives a pending request a deadline and checks each second whether it has passed. Once it has,
 * the store moves on without waiting for the network, and the back end is told after that.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { SeamlessPayTransactionStatus } from '@/api/schema/enums';
import { useStore } from '@/app/store/useStore';
import { isTooLate, startDeadline } from './answerDeadline';
import { useSeamlessPayTimeoutTransaction } from './data/useSeamlessPayTimeoutTransaction';

/** Ends a request that the customer leaves unanswered, and tells the back end until it agrees. */
export function useSeamlessPayTransactionAuthorizationTimeout(
  transaction: SeamlessPayTransactionFragment | undefined,
): void {
  const startOptimisticTimeout = useStore((state) => state.startOptimisticTimeout);
  const { mutate: timeOut, isPending: isTimingOut } = useSeamlessPayTimeoutTransaction();
  const endedId = useRef<string>(undefined);

  const endWhenDue = useEffectEvent(() => {
    if (!transaction || !isTooLate(transaction.requestId)) return;
    startOptimisticTimeout();
    // One call at a time, and none once the back end has agreed. A call that fails or brings no
    // result leaves endedId alone, so the next tick sends it again.
    if (isTimingOut || endedId.current === transaction.requestId) return;
    timeOut(transaction, {
      onSuccess({ timeoutSeamlessPayTransactionV2: answer }) {
        if (answer?.result) endedId.current = transaction.requestId;
      },
    });
  });
  const pendingId =
    transaction?.status === SeamlessPayTransactionStatus.Pending ? transaction.requestId : null;
  // Hangs on the id and not the transaction, so a new poll answer for the same request doesn't
  // restart the timer.
  useEffect(() => {
    if (!pendingId) return;
    startDeadline(pendingId);
    endWhenDue();
    const timer = setInterval(() => endWhenDue(), 1_000);
    return () => clearInterval(timer);
  }, [pendingId]);
}
