import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useMemo } from 'react';
import { Platform } from 'react-native';
import { useKeyboardDismiss } from './useKeyboardDismiss';

/** The room that a list leaves below its last row while the keyboard is open. */
export function useKeyboardInsets(additionalBottom = 0): { bottom: number } {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const { isKeyboardOpen } = useKeyboardDismiss();
  const openBottom = headerHeight + (Platform.OS === 'ios' ? additionalBottom : 0);
  const bottom = isKeyboardOpen ? openBottom : 0;
  return useMemo(() => ({ bottom }), [bottom]);
}
