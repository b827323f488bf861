import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { noop } from '@/app/helpers/functions';

/** Phones hide the app below from screen readers, and there is no keyboard to keep in. */
export function useModalFocus(_state: {
  isActive: boolean;
  isShown: boolean;
  isClosing?: boolean;
}) {
  return {
    layer: useRef<ViewInstance>(null),
    dialog: useRef<ViewInstance>(null),
    rememberFocus: noop as () => void,
  };
}
