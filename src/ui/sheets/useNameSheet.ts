import { type ReactElement, useRef } from 'react';
import { Platform } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { useBottomSheetActions } from './useBottomSheetActions';

/** A sheet in which something is typed. On phones the way back closes the keyboard; it must not take the words along. */
export function useNameSheet() {
  const { showBottomSheet } = useBottomSheetActions();
  const takeBack = useRef<() => void>(noop);
  return {
    /** Only this one: by the time of the answer another may be open. */
    closeNameSheet: () => takeBack.current(),
    showNameSheet(component: ReactElement) {
      takeBack.current = showBottomSheet({
        component,
        props: {
          avoidKeyboardLikeIOS: false,
          draggable: false,
          onBackButtonPress: Platform.OS === 'web' ? undefined : () => true,
          scrollViewProps: { keyboardShouldPersistTaps: 'handled' },
        },
      });
    },
  };
}
