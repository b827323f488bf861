import { useState, type ReactNode } from 'react';
import { Platform, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Input, type InputProps } from '../text/Input';
import { FieldBox } from './FieldBox';
import { SubLabel } from './SubLabel';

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

/** A text in a box. Label and hint are the business of the fields around it. */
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
  const [isFocused, setIsFocused] = useState(autoFocus);
  return (
    <>
      <FieldBox isFocused={isFocused} isError={isError} style={[styles.box, inputContainerStyle]}>
        {leftIcon}
        <Input
          accessible
          accessibilityState={{ disabled }}
          aria-invalid={isError || undefined}
          submitBehavior="blurAndSubmit"
          {...(Platform.OS === 'web' ? IN_BROWSER : { accessibilityValue: { text: props.value } })}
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
            NO_OUTLINE,
            !leftIcon && styles.fromTheLeftEdge,
            !rightIcon && styles.toTheRightEdge,
            multiline && [styles.multilineText, GROWING],
            disabled && styles.disabledText,
            inputStyle,
          ]}
        />
        {rightIcon}
      </FieldBox>
      <SubLabel isError text={errorMessage} testID={props.testID} />
    </>
  );
}

/**
 * The browser's text field knows only the older name of `submitBehavior`, and writes the line feed all the same
 * when nobody listens. It reads its text aloud by itself.
 */
const IN_BROWSER = { blurOnSubmit: true, onSubmitEditing: () => {}, numberOfLines: 1 };

/** The box shows the focus. */
const NO_OUTLINE = Platform.OS === 'web' && ({ outlineStyle: 'none' } as object);

/** Phones let a field of several lines grow with its text; a browser has to be asked. */
const GROWING = Platform.OS === 'web' && ({ fieldSizing: 'content' } as TextStyle);

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  box: { paddingHorizontal: spacing.m },
  text: {
    flex: 1,
    // A browser's text field has a width of its own below which it wouldn't shrink.
    minWidth: 0,
    minHeight: gridSize * 6,
    paddingVertical: 0,
    textAlignVertical: 'center',
  },
  /** So that a touch anywhere in the box reaches the text. */
  fromTheLeftEdge: { marginLeft: -spacing.m, paddingLeft: spacing.m },
  toTheRightEdge: { marginRight: -spacing.m, paddingRight: spacing.m },
  multilineText: { paddingTop: spacing.m, paddingBottom: spacing.s, textAlignVertical: 'top' },
  disabledText: { color: colors.colorNeutral500 },
}));
