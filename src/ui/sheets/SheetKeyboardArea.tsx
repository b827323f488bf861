import type { ComponentProps } from 'react';
import { KeyboardAvoidingView } from 'react-native';

/** Keeps what stands at its bottom above the keyboard. */
export function SheetKeyboardArea(props: ComponentProps<typeof KeyboardAvoidingView>) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}
