/*
 * Polls for the request that waits for this phone and passes on what comes back. Answers go to the
 * store, failures to the customer or the trace, and the times of both to the watch on a silent
 * back end. The request id in the store goes into the next query, so poll and store feed each
 * other. Callers get the transaction only while the poll works and the request is meant for this
 * phone.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { isClientError, isNotFoundClientError } from '@/app/server/clientError';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { takeBackUserError, useSetUserError } from '@/app/store/useUserError';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { useSeamlessPayActiveTransaction } from './data/useSeamlessPayActiveTransaction';
import { useSeamlessPayPollingStatus } from './useSeamlessPayPollingStatus';

type Options = { enabled: boolean; errorMessage: string };

/** Follows what tills ask of this phone, and reports each change to the flow. */
export function useSeamlessPayPollingTransaction({ enabled, errorMessage }: Options) {
  const setUserError = useSetUserError();
  const { requestId, updateByNewTransactionPoll, markTransactionAsHandled } = useStore((app) => ({
    requestId: app.currentTransaction?.requestId,
    updateByNewTransactionPoll: app.updateByNewTransactionPoll,
    markTransactionAsHandled: app.markTransactionAsHandled,
  }));
  const { data, dataUpdatedAt, error, errorUpdateCount, isError, isFetching, isPaused } =
    useSeamlessPayActiveTransaction({ requestId }, { enabled });

  // A failed or paused query can still hold its last data. Without this, an old request would pass
  // for a current one.
  const isCutOff = isError || isPaused;
  const answer = isCutOff ? null : data?.seamlessPayTransactionV2;
  // A request for the customer's other phone would never be answered here, and keep all others away.
  const transaction = answer?.appInstanceId === getAppInstanceID() ? answer : undefined;

  /** The customer hears only of the first failure in a row. */
  const hasReported = useRef(false);
  const reportFailure = useEffectEvent(() => {
    if (!isClientError(error)) return;
    // The request is gone, which is an end and not a failure to tell: the customer sees no
    // message, and hasReported stays as it is.
    if (isNotFoundClientError(error)) return markTransactionAsHandled();
    if (hasReported.current) return traceRequestError(error);
    hasReported.current = true;
    setUserError({
      error,
      message: errorMessage,
      tracking: { topic: 'failed to retrieve seamless pay transactions' },
    });
  });
  // The count rises with each failure, so this runs for the second of two like errors too. At 0
  // nothing has failed yet.
  useEffect(() => {
    if (errorUpdateCount > 0) reportFailure();
  }, [errorUpdateCount]);

  const takeBackReport = useEffectEvent(() => takeBackUserError(errorMessage));
  useEffect(() => {
    if (!isError) takeBackReport();
  }, [isError]);

  // A request for another phone reaches the store as undefined, like no request. After failure,
  // failure, answer, failure the customer has heard of the first and the last failure.
  useEffect(() => {
    if (!answer) return;
    hasReported.current = false;
    updateByNewTransactionPoll(transaction?.status, transaction?.requestId);
  }, [answer, transaction, updateByNewTransactionPoll]);

  const isPollingUnresponsive = useSeamlessPayPollingStatus({
    lastUpdated: dataUpdatedAt,
    isFetching,
    isPollingEnabled: enabled,
  });
  return { isCutOff, seamlessPayTransaction: transaction, isPollingUnresponsive };
}
