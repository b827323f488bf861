import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { followKeyboardHeight } from '@/platform/keyboardHeight';

/** Whether the keyboard is open, and a way to close it and wait until it is gone. */
export function useKeyboardDismiss() {
  const [isKeyboardOpen, setIsKeyboardOpen] = useState(false);
  // Its height alone is no news: the lists that use this would be drawn again for it.
  useEffect(() => followKeyboardHeight((height) => setIsKeyboardOpen(height > 0)), []);
  const waiting = useRef<(() => void)[]>([]);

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
