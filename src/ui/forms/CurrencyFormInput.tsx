import { useState } from 'react';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { memoControl } from '../memoControl';
import { Text } from '../text/Text';
import { FormInput, type FormInputProps } from './FormInput';

export type CurrencyFormInputProps = FormInputProps & {
  /** The sign before the amount. */
  currency: string;
};

/** An amount, as it was typed. Whoever empties the field while the form keeps its amount gets that back. */
export const CurrencyFormInput = memoControl(function CurrencyFormInput({
  currency,
  value,
  onChangeText,
  onBlur,
  style,
  ...props
}: CurrencyFormInputProps) {
  const { styles } = useThemedStyles(themedStyles);
  const [text, setText] = useState(value);
  const [knownValue, setKnownValue] = useState(value);
  if (value !== knownValue) {
    setKnownValue(value);
    setText(value);
  }
  return (
    <FormInput
      keyboardType="numeric"
      // In a browser, the keyboard of "numeric" has no comma.
      inputMode="decimal"
      testID="currencyFormInput"
      leftIcon={
        <Text.Body
          medium
          accessible={false}
          aria-hidden
          style={[styles.currency, value === '' && styles.currencyOfNothing]}
        >
          {currency}
        </Text.Body>
      }
      {...props}
      value={text}
      onChangeText={(typed) => {
        setText(typed);
        onChangeText?.(typed);
      }}
      onBlur={(event) => {
        if (!text) setText(value);
        onBlur?.(event);
      }}
      style={[styles.filling, style]}
    />
  );
});

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  filling: { flex: 1 },
  currency: { marginRight: spacing.s, color: colors.colorNeutral900 },
  currencyOfNothing: { color: colors.colorNeutral500 },
}));
