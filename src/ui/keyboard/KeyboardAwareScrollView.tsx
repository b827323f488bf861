/*
 * Gives the scroll view that follows the focused field its defaults for forms, which a caller can
 * replace one by one.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import type {
  KeyboardAwareScrollViewProps as FollowingProps,
  KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { COLUMN } from '@/theme/column';
import { KeyboardFollowingScrollView } from './keyboardController';

export type { KeyboardAwareScrollViewRef };

export type KeyboardAwareScrollViewProps = Omit<FollowingProps, 'ref'> & {
  ref?: Ref<KeyboardAwareScrollViewRef>;
};

/** The page around a form: the field with the focus stays in sight, `bottomOffset` points above the keyboard. */
export function KeyboardAwareScrollView({
  contentContainerStyle,
  ...props
}: KeyboardAwareScrollViewProps) {
  // Order matters: the props come after the defaults and win over them, while
  // `contentContainerStyle` is taken out beforehand and merged, so a caller's style adds to the
  // column.
  return (
    <KeyboardFollowingScrollView
      bottomOffset={16}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...props}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

/**
 * `flexGrow` lets short content fill the view's height.
 */
const styles = StyleSheet.create({ content: { ...COLUMN, flexGrow: 1 } });
