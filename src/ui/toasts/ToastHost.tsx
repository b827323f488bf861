import { useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { DEFAULT_TOAST_DURATION } from '@/app/configuration/appConstants';
import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';
import { Toast } from './Toast';
import {
  type ToastRecord,
  useAreToastsSeen,
  useToastDefaults,
  useToastState,
  useToastStore,
} from './toastStore';
import { useToast } from './useToast';
import { useToastOffset } from './useToastOffset';

/** Apart from the provider, so that a toast doesn't draw the app below again. */
export function ToastHost() {
  const toast = useToastState();
  return useAreToastsSeen() && toast.visible ? <ShownToast toast={toast} /> : null;
}

/** Its time begins once it can be seen. */
function ShownToast({ toast }: { toast: ToastRecord }) {
  // Those of the screen that the customer sees now, which may not be the one that the toast comes from.
  const defaults = useToastDefaults();
  const { hideToast } = useToast();
  const offset = useToastOffset(toast.offset ?? defaults?.offset);
  const keyboardHeight = useKeyboardHeight();

  useEffect(() => {
    const { autoClose = DEFAULT_TOAST_DURATION, onClose } = toast;
    if (autoClose === 0) return;
    const timer = setTimeout(() => {
      onClose?.();
      // Closing may have shown the next one.
      if (useToastStore.getState().toast === toast) hideToast({ delayFinished: true });
    }, autoClose);
    return () => clearTimeout(timer);
  }, [toast, hideToast]);

  return (
    <View style={styles.layer}>
      {/* The time runs here: `autoClose` would close it twice. */}
      <Toast
        {...defaults}
        {...toast}
        autoClose={undefined}
        offset={offset}
        keyboardShown={keyboardHeight > 0}
        keyboardHeight={keyboardHeight}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    // In a browser the page may scroll; this layer stays.
    ...Platform.select({ web: { position: 'fixed' } as object }),
    zIndex: 99,
    pointerEvents: 'box-none',
  },
});
