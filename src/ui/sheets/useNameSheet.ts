import type { ReactElement } from 'react';
import { useBottomSheetActions } from './useBottomSheetActions';

/** A sheet in which something is typed. The way back closes the keyboard; it must not take the words along. */
export function useNameSheet() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return {
    closeBottomSheet,
    showNameSheet: (component: ReactElement) =>
      showBottomSheet({
        component,
        props: {
          avoidKeyboardLikeIOS: false,
          draggable: false,
          onBackButtonPress: () => true,
          scrollViewProps: { keyboardShouldPersistTaps: 'handled' },
        },
      }),
  };
}
