import { Keyboard, Platform } from 'react-native';

/** iOS tells before the keyboard moves, so that other things can move along with it. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Tells how much of the screen the keyboard takes, 0 when it is closed. Returns how to stop. */
export function followKeyboardHeight(tell: (height: number) => void): () => void {
  const listeners = [
    Keyboard.addListener(SHOW, ({ endCoordinates }) => tell(endCoordinates.height)),
    Keyboard.addListener(HIDE, () => tell(0)),
  ];
  // It may be open already.
  if (Keyboard.isVisible()) tell(Keyboard.metrics()?.height ?? 0);
  return () => listeners.forEach((listener) => listener.remove());
}
