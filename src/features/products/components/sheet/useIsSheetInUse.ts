import type { ViewProps } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useKeyboardDismiss } from '@/ui/keyboard/useKeyboardDismiss';

type SheetInUse = { isInUse: boolean; sheetProps: ViewProps };

/** While the customer types, or finds the controls by ear, a sheet must not close by itself. */
export function useIsSheetInUse(): SheetInUse {
  const { isKeyboardOpen } = useKeyboardDismiss();
  const hasScreenReader = useA11yStore((device) => device.screenReaderEnabled);
  return { isInUse: isKeyboardOpen || Boolean(hasScreenReader), sheetProps: NONE };
}

const NONE = {};
