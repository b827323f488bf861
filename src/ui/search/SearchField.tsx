import { useState, type ReactNode } from 'react';
import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Input, type InputProps } from '../text/Input';
import { SearchBox, type SearchBoxProps } from './SearchBox';

export type SearchFieldProps = Omit<InputProps, 'style' | 'children'> &
  Omit<SearchBoxProps, 'children'> & {
    disabled?: boolean;
    inputStyle?: StyleProp<TextStyle>;
    /** Inside the box, before and after the text. */
    leading?: ReactNode;
    trailing?: ReactNode;
  };

/** What both search bars type into. It shows `value` and nothing else. */
export function SearchField({
  value = '',
  disabled = false,
  containerStyle,
  inputContainerStyle,
  inputStyle,
  leading,
  trailing,
  onFocus,
  onBlur,
  ...props
}: SearchFieldProps) {
  const { styles } = useThemedStyles(themedStyles);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <SearchBox
      containerStyle={containerStyle}
      inputContainerStyle={[inputContainerStyle, isFocused && styles.focused]}
    >
      {leading}
      <Input
        // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- this is an input
        role="searchbox"
        accessibilityState={{ disabled }}
        returnKeyType="search"
        {...(STAYS_ON_SUBMIT && { blurOnSubmit: false })}
        editable={!disabled}
        {...props}
        value={value}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.text, disabled && styles.disabledText, inputStyle]}
      />
      {trailing}
    </SearchBox>
  );
}

const IS_BROWSER = Platform.OS === 'web';
/** On a screen that is touched the keyboard makes way for what was found. Elsewhere one has to see where one is. */
const STAYS_ON_SUBMIT = IS_BROWSER && !globalThis.matchMedia?.('(pointer: coarse)').matches;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  text: {
    flex: 1,
    // A browser's text field has a width of its own below which it wouldn't shrink.
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: spacing.s,
    paddingVertical: 0,
    ...(IS_BROWSER && ({ outlineStyle: 'none', textOverflow: 'ellipsis' } as object)),
  },
  disabledText: { color: colors.colorNeutral500 },
  /** With a keyboard one has to see where one is; on phones the keyboard that comes up says it. */
  focused: IS_BROWSER
    ? {
        outlineWidth: 2,
        outlineStyle: 'solid',
        outlineColor: colors.colorPrimary500,
        // Inside, or a button beside the field would cover its end.
        outlineOffset: -2,
      }
    : {},
}));
