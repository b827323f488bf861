import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** iOS tells before the keyboard moves, so that other things can move along with it. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(SHOW, () => setIsShown(true)),
      Keyboard.addListener(HIDE, () => setIsShown(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isShown;
}
