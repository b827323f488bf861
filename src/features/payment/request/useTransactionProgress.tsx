import { useCallback, useEffect, useRef } from 'react';
import { noop } from '@/app/helpers/functions';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useIsConfirming } from './data/useIsConfirming';
import { TransactionInProgressSheet } from './TransactionInProgressSheet';

/**
 * Shows that a payment is on its way, by itself from the moment the customer confirms: who saw nothing happen on a
 * slow connection would pay once more, in cash.
 */
export function useTransactionProgress({ isCutOff }: { isCutOff: boolean }) {
  const { showBottomSheet } = useBottomSheetActions();
  const closeLatest = useRef<() => void>(noop);
  const showProgress = useCallback(() => {
    const close = showBottomSheet({
      component: <TransactionInProgressSheet onFailed={() => close()} />,
      props: { draggable: false, closeOnOverlayTap: false, onBackButtonPress: () => true },
    });
    closeLatest.current = close;
  }, [showBottomSheet]);
  // Nobody looks for the end of a payment on other screens.
  useEffect(() => () => closeLatest.current(), []);

  const isConfirming = useIsConfirming();
  useEffect(() => {
    // Also one that is still to come: offline nobody could close it.
    if (isCutOff) closeLatest.current();
    else if (isConfirming) showProgress();
  }, [isConfirming, isCutOff, showProgress]);

  return { isConfirming, showProgress };
}
