import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { useBottomSheetActions } from './useBottomSheetActions';

/** A sheet in which something is typed. On phones the way back closes the keyboard; it must not take the words along. */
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
          onBackButtonPress: Platform.OS === 'web' ? undefined : () => true,
          scrollViewProps: { keyboardShouldPersistTaps: 'handled' },
        },
      }),
  };
}
