import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { useTextMagnification } from '@/theme/useTextMagnification';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { magnifyText } from './magnifyText';

export type InputProps = ComponentProps<typeof TextInput>;

/** The bare text field: no box, label or error of its own. Forms use the fields built on it. */
export function Input({ style, ...props }: InputProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const magnification = useTextMagnification();
  return (
    <TextInput
      placeholderTextColor={theme.colors.colorNeutral500}
      selectionColor={theme.colors.colorPrimary500}
      {...accessibilityProps(props, 'textbox')}
      style={magnifyText([styles.input, style], magnification)}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  input: {
    ...FontStyles.fontStyleBody,
    color: colors.colorNeutral900,
    minHeight: spacing.xxl,
    paddingVertical: spacing.s,
    // The face sets the line; a line height would move the letters off the middle on iOS.
    lineHeight: undefined,
  },
}));
