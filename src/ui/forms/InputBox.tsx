import { useId, useState, type ReactNode } from 'react';
import {
  Platform,
  type StyleProp,
  type TextInputSubmitEditingEvent,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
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
  /** The id of another line that belongs to the field. */
  describedBy?: string;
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
  submitBehavior = 'blurAndSubmit',
  onSubmitEditing,
  onFocus,
  onBlur,
  describedBy,
  ...props
}: InputBoxProps) {
  const { styles } = useThemedStyles(themedStyles);
  const errorId = useId();
  const [isFocused, setIsFocused] = useState(autoFocus);
  return (
    <>
      <FieldBox isFocused={isFocused} isError={isError} style={[styles.box, inputContainerStyle]}>
        {leftIcon}
        <Input
          accessible
          accessibilityState={{ disabled }}
          aria-invalid={isError || undefined}
          aria-describedby={errorMessage ? errorId : describedBy}
          submitBehavior={submitBehavior}
          {...(IS_BROWSER
            ? { blurOnSubmit: multiline && submitBehavior !== 'newline', numberOfLines: 1 }
            : { accessibilityValue: { text: props.value } })}
          {...props}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen asks for it
          autoFocus={autoFocus}
          editable={editable && !disabled}
          multiline={multiline}
          onSubmitEditing={(event) => {
            // First: a submit that fails may lead right back to this field.
            if (IS_BROWSER && submitBehavior === 'blurAndSubmit') leave(event);
            onSubmitEditing?.(event);
          }}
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
      <SubLabel isError text={errorMessage} nativeID={errorId} testID={props.testID} />
    </>
  );
}

/** There the field reads its text aloud by itself, and `submitBehavior` is left to us. */
const IS_BROWSER = Platform.OS === 'web';

const leave = ({ target }: TextInputSubmitEditingEvent) =>
  (target as unknown as HTMLElement).blur();

/** The box shows the focus. */
const NO_OUTLINE = IS_BROWSER && ({ outlineStyle: 'none' } as object);

/** Phones let a field of several lines grow with its text; a browser has to be asked. */
const GROWING = IS_BROWSER && ({ fieldSizing: 'content' } as TextStyle);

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
