/*
 * Offers the browser the same three names as the native side, built on plain views, so the lists
 * and the form page need no branch of their own.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type {
  KeyboardAvoidingViewProps,
  KeyboardAwareScrollViewProps,
} from 'react-native-keyboard-controller';

export const KeyboardProvider = ({ children }: { children?: ReactNode }) => children;

/**
 * Props that only the keyboard library knows are taken out here, so they don't reach the plain
 * `View`.
 */
export function KeyboardAvoidingView({
  enabled: _enabled,
  behavior: _behavior,
  automaticOffset: _automaticOffset,
  keyboardVerticalOffset: _keyboardVerticalOffset,
  contentContainerStyle: _contentContainerStyle,
  ...props
}: KeyboardAvoidingViewProps) {
  return <View {...props} />;
}

/**
 * The wrapper's default `bottomOffset` ends here too; what remains goes to the `ScrollView`.
 */
export function KeyboardFollowingScrollView({
  bottomOffset: _bottomOffset,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  enabled: _enabled,
  extraKeyboardSpace: _extraKeyboardSpace,
  mode: _mode,
  ScrollViewComponent: _ScrollViewComponent,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />;
}
