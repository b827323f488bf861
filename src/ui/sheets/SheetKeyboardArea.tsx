import type { KeyboardAvoidingViewProps } from 'react-native-keyboard-controller';
import { KeyboardAvoidingView } from '../keyboard/keyboardController';

/** Keeps what stands at its bottom above the keyboard. */
export function SheetKeyboardArea(props: KeyboardAvoidingViewProps) {
  return <KeyboardAvoidingView {...props} />;
}
