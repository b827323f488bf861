import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useIsConfirming } from './data/useIsConfirming';
import { TransactionInProgressSheet } from './TransactionInProgressSheet';

/**
 * Shows that a payment is on its way, by itself from the moment the customer confirms: who saw nothing happen on a
 * slow connection would pay once more, in cash.
 */
export function useTransactionProgress() {
  const navigation = useNavigation();
  const { closeBottomSheet, showBottomSheet } = useBottomSheetActions();
  const showProgress = useCallback(
    () =>
      showBottomSheet({
        component: <TransactionInProgressSheet onFailed={closeBottomSheet} />,
        props: {
          draggable: false,
          closeOnOverlayTap: false,
          onBackButtonPress: () => true,
          // Nobody looks for the end of a payment on other screens.
          onOpened: () => {
            if (!navigation.isFocused()) closeBottomSheet();
          },
        },
      }),
    [closeBottomSheet, navigation, showBottomSheet],
  );

  const isConfirming = useIsConfirming();
  useEffect(() => {
    if (isConfirming) showProgress();
  }, [isConfirming, showProgress]);

  return { isConfirming, showProgress };
}
