import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { useBottomSheetActions } from './useBottomSheetActions';

/** A sheet in which something is typed. On phones the way back closes the keyboard; it must not take the words along. */
export function useNameSheet() {
  const { showBottomSheet } = useBottomSheetActions();
  /** Its content gets what closes this sheet only: by the time of an answer the next one may be open. */
  return function showNameSheet(draw: (close: () => void) => ReactElement) {
    const close = showBottomSheet({
      component: draw(() => close()),
      props: {
        avoidKeyboardLikeIOS: false,
        draggable: false,
        onBackButtonPress: Platform.OS === 'web' ? undefined : () => true,
        scrollViewProps: { keyboardShouldPersistTaps: 'handled' },
      },
    });
  };
}
