import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from '@/app/store/useStore';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { useIsConfirming } from './data/useIsConfirming';

/** In milliseconds. One sheet may follow another in between. */
const PAUSE = 1_000;

/**
 * Takes the request away with the screen or the connection, and brings it back: nobody shall stand at a till with a
 * request that waits and can't be answered. What another tab shows is no help to who looks at this one.
 */
export function useResumePaymentRequest({ isCutOff }: { isCutOff: boolean }) {
  const { isOpen } = useBottomSheetState();
  const { closeBottomSheet } = useBottomSheetActions();
  const requestId = useStore((app) => app.currentTransaction?.requestId);
  const resumeTransaction = useStore((app) => app.resumeTransaction);
  const mutationKey = PAYMENTS_SEAMLESS_PAY_KEYS.rejectSeamlessPayTransaction;
  const isRefusing = useIsMutating({ mutationKey }) > 0;
  const isAnswering = useIsConfirming() || isRefusing;

  const resume = useEffectEvent(() => {
    if (!isAnswering) resumeTransaction();
  });
  useEffect(() => resume(), []);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a sheet that can't be closed by hand may not outlive its request
  useEffect(() => closeBottomSheet, [requestId, closeBottomSheet]);
  useEffect(() => {
    if (isCutOff && isShownUnfinished()) closeBottomSheet();
  }, [isCutOff, closeBottomSheet]);

  const place = useStore(({ currentTransaction: request }) => request && describe(request));
  const [shownPlace, setShownPlace] = useState<string | null>(null);
  // An answer that didn't arrive can be sent again while the failure is told.
  const isFailureTold = useStore((app) => app.currentError !== null);
  const isLeftAlone = !isOpen && !isAnswering && !isFailureTold;
  useEffect(() => {
    if (!isLeftAlone || shownPlace === null) return;
    const timer = setTimeout(() => isShownUnfinished() && setShownPlace(null), PAUSE);
    return () => clearTimeout(timer);
  }, [isLeftAlone, shownPlace]);

  return {
    /** This page shows nothing of the request, or how it was before. */
    isMissing: !isAnswering && place !== shownPlace,
    noteShown() {
      const request = useStore.getState().currentTransaction;
      setShownPlace(request && describe(request));
    },
  };
}

const describe = ({ requestId, status }: { requestId: string; status: string }) =>
  `${requestId} ${status}`;

/** A result stays until it has been read: it needs no connection any more. */
function isShownUnfinished(): boolean {
  const current = useStore.getState().currentTransaction;
  return current !== null && current.displayed && current.status !== 'RESULT_FROM_HARVEL';
}
