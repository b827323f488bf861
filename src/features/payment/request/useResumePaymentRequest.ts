import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useStore } from '@/app/store/useStore';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';

const ANSWERS = [
  PAYMENTS_SEAMLESS_PAY_KEYS.authorizeSeamlessPayTransaction,
  PAYMENTS_SEAMLESS_PAY_KEYS.rejectSeamlessPayTransaction,
];

/**
 * Takes the request away with the screen or the connection, and brings it back with them: nobody shall stand at a
 * till with a request that waits and can't be answered.
 */
export function useResumePaymentRequest({ isCutOff }: { isCutOff: boolean }): void {
  const client = useQueryClient();
  const { isOpen } = useBottomSheetState();
  const { closeBottomSheet } = useBottomSheetActions();
  const requestId = useStore((app) => app.currentTransaction?.requestId);
  const resumeTransaction = useStore((app) => app.resumeTransaction);
  const resume = useCallback(() => {
    const isAnswering = ANSWERS.some((mutationKey) => client.isMutating({ mutationKey }) > 0);
    if (!isAnswering) resumeTransaction();
  }, [client, resumeTransaction]);
  const resumeUnfinished = useCallback(() => {
    if (isShownUnfinished()) resume();
  }, [resume]);

  useEffect(resume, [resume]);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a sheet that can't be closed by hand may not outlive its request
  useEffect(() => closeBottomSheet, [requestId, closeBottomSheet]);

  useEffect(() => {
    if (!isCutOff) return;
    if (isShownUnfinished()) closeBottomSheet();
    return resumeUnfinished;
  }, [isCutOff, closeBottomSheet, resumeUnfinished]);

  // An answer that didn't arrive can be sent again while the failure is told. Afterwards the customer is asked anew.
  const isFailureTold = useStore((app) => app.currentError !== null);
  const askAgain = useEffectEvent(() => {
    if (!isOpen) resumeUnfinished();
  });
  useEffect(() => {
    if (!isFailureTold) askAgain();
  }, [isFailureTold]);
}

/** A result stays until it has been read: it needs no connection any more. */
function isShownUnfinished(): boolean {
  const current = useStore.getState().currentTransaction;
  return current !== null && current.displayed && current.status !== 'RESULT_FROM_HARVEL';
}
