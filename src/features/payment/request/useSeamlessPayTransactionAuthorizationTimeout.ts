import { useEffect, useEffectEvent } from 'react';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { SeamlessPayTransactionStatus } from '@/api/schema/enums';
import { parseDate } from '@/app/dates/parseDate';
import { useAppStorageDate, useAppStorageString } from '@/app/storage/useAppStorage';
import { useStore } from '@/app/store/useStore';
import { useSeamlessPayTimeoutTransaction } from './data/useSeamlessPayTimeoutTransaction';

const TIME_TO_ANSWER = 90_000;

/**
 * Ends a request that the customer leaves unanswered. Its deadline stands from the moment it was first seen, also
 * when the app is closed or the connection lost meanwhile.
 */
export function useSeamlessPayTransactionAuthorizationTimeout(
  transaction: SeamlessPayTransactionFragment | undefined,
): void {
  const [deadline, setDeadline] = useAppStorageDate('SEAMLESS_PAY_AUTHORIZATION_TIMEOUT_DATE');
  const [timedId, setTimedId] = useAppStorageString('SEAMLESS_PAY_AUTHORIZATION_TRANSACTION_ID');
  const startOptimisticTimeout = useStore((state) => state.startOptimisticTimeout);
  const { mutate: timeOut, isPending: isTimingOut } = useSeamlessPayTimeoutTransaction();

  const requestId = transaction?.requestId;
  const isPending = transaction?.status === SeamlessPayTransactionStatus.Pending;
  useEffect(() => {
    if (!requestId || !isPending || requestId === timedId) return;
    setDeadline(new Date(Date.now() + TIME_TO_ANSWER));
    setTimedId(requestId);
  }, [requestId, isPending, timedId, setDeadline, setTimedId]);

  const endWhenDue = useEffectEvent(() => {
    const end = parseDate(deadline);
    if (!transaction || !end || Date.now() <= end.getTime()) return;
    startOptimisticTimeout();
    if (isTimingOut) return;
    timeOut(transaction, {
      onSuccess({ timeoutSeamlessPayTransactionV2: answer }) {
        if (answer?.result) setDeadline(null);
      },
    });
  });
  const isTimed = isPending && requestId === timedId && Boolean(deadline);
  useEffect(() => {
    if (!isTimed) return;
    const timer = setInterval(() => endWhenDue(), 1_000);
    return () => clearInterval(timer);
  }, [isTimed]);
}
