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
export function useResumePaymentRequest({ hasPollingFailed }: { hasPollingFailed: boolean }): void {
  const client = useQueryClient();
  const { isOpen } = useBottomSheetState();
  const { closeBottomSheet } = useBottomSheetActions();
  const resumeTransaction = useStore((app) => app.resumeTransaction);
  const resume = useCallback(() => {
    const isAnswering = ANSWERS.some((mutationKey) => client.isMutating({ mutationKey }) > 0);
    if (!isAnswering) resumeTransaction();
  }, [client, resumeTransaction]);

  useEffect(() => {
    resume();
    return closeBottomSheet;
  }, [closeBottomSheet, resume]);

  useEffect(() => {
    if (!hasPollingFailed) return;
    // Other sheets have nothing to do with it.
    if (useStore.getState().currentTransaction?.displayed) closeBottomSheet();
    return resume;
  }, [hasPollingFailed, closeBottomSheet, resume]);

  // An answer that didn't arrive can be sent again while the failure is told. Afterwards the customer is asked anew.
  const isFailureTold = useStore((app) => app.currentError !== null);
  const askAgain = useEffectEvent(() => {
    if (!isOpen) resume();
  });
  useEffect(() => {
    if (!isFailureTold) askAgain();
  }, [isFailureTold]);
}
