import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Only iOS tells beforehand. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Whether the keyboard is open, and a way to close it and wait until it is gone. */
export function useKeyboardDismiss() {
  const [isKeyboardOpen, setIsKeyboardOpen] = useState(false);
  const waiting = useRef<(() => void)[]>([]);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOW, () => setIsKeyboardOpen(true)),
      Keyboard.addListener(HIDE, () => setIsKeyboardOpen(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  useEffect(() => {
    if (!isKeyboardOpen) release(waiting.current);
  }, [isKeyboardOpen]);

  // Nobody may wait forever for a keyboard that this component no longer hears of.
  useEffect(() => {
    const callers = waiting.current;
    return () => release(callers);
  }, []);

  const dismissKeyboard = useCallback(async () => {
    if (!isKeyboardOpen) return;
    await new Promise<void>((resolve) => {
      waiting.current.push(resolve);
      Keyboard.dismiss();
    });
  }, [isKeyboardOpen]);

  return { isKeyboardOpen, dismissKeyboard };
}

function release(callers: (() => void)[]) {
  for (const proceed of callers.splice(0)) proceed();
}
