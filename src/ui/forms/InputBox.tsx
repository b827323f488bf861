import { useState, type ReactNode } from 'react';
import {
  Platform,
  View,
  type StyleProp,
  type TextInputInstance,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Input, type InputProps } from '../text/Input';
import { SubLabel } from './SubLabel';
import { useBorderColor } from './useBorderColor';

/** What a screen needs to hold on to a field: `focus()`, `blur()`, `isFocused()`. */
export type { TextInputInstance };

export type InputBoxProps = Omit<InputProps, 'style'> & {
  isError?: boolean;
  disabled?: boolean;
  /** Inside the box, before and after the text. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  errorMessage?: string;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A text in a box whose border tells focus and mistakes. Label and hint are the business of the fields around it. */
export function InputBox({
  isError = false,
  disabled = false,
  editable = true,
  autoFocus = false,
  multiline = false,
  leftIcon,
  rightIcon,
  errorMessage,
  inputContainerStyle,
  inputStyle,
  onFocus,
  onBlur,
  ...props
}: InputBoxProps) {
  const { styles } = useThemedStyles(themedStyles);
  const getBorderColor = useBorderColor();
  const [isFocused, setIsFocused] = useState(autoFocus);
  return (
    <>
      <View
        style={[
          styles.box,
          inputContainerStyle,
          { borderColor: getBorderColor(isFocused, isError) },
        ]}
      >
        {leftIcon}
        <Input
          accessible
          // A browser reads the text of a field by itself, and would read it twice.
          accessibilityValue={Platform.OS === 'web' ? undefined : { text: props.value }}
          accessibilityState={{ disabled }}
          aria-invalid={isError || undefined}
          submitBehavior="blurAndSubmit"
          {...BLUR_ON_SUBMIT}
          {...props}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen asks for it
          autoFocus={autoFocus}
          editable={editable && !disabled}
          multiline={multiline}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.text,
            multiline && styles.multilineText,
            disabled && styles.disabledText,
            inputStyle,
          ]}
        />
        {rightIcon}
      </View>
      <SubLabel isError text={errorMessage} testID={props.testID} />
    </>
  );
}

/** The browser's text field only knows this older name of `submitBehavior`. */
const BLUR_ON_SUBMIT = Platform.OS === 'web' && { blurOnSubmit: true };

const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize }, spacing }) => ({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      borderWidth: 1,
      borderRadius: borderRadius.l,
      backgroundColor: colors.colorNeutral000,
      paddingHorizontal: spacing.m,
    },
    text: {
      flex: 1,
      // A browser's text field has a width of its own below which it wouldn't shrink.
      minWidth: 0,
      minHeight: gridSize * 6,
      paddingVertical: 0,
      textAlignVertical: 'center',
      // The border shows the focus.
      outlineWidth: 0,
    },
    disabledText: { color: colors.colorNeutral500 },
    multilineText: { paddingTop: spacing.m, paddingBottom: spacing.m, textAlignVertical: 'top' },
  }),
);
