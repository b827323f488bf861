import { useLayoutEffect, useRef, useState } from 'react';
import type { FocusEvent } from 'react-native';
import { useThemedStyles } from '@/theme/themedStyles';
import { FormInput, type FormInputProps } from '@/ui/forms/FormInput';
import { memoControl } from '@/ui/memoControl';
import { Text } from '@/ui/text/Text';
import { groupIban, readIban } from '../domain/iban';

type Props = Omit<FormInputProps, 'leftIcon' | 'onChangeText'> & {
  /** With its "BE", which the customer sees but doesn't type. */
  value?: string;
  onChangeText: (iban: string) => void;
};

/** A Belgian account number, in groups like on the bank card once it is left. */
export const BankAccountNumberFormInput = memoControl(function BankAccountNumberFormInput({
  value = '',
  onChangeText,
  onFocus,
  onBlur,
  autoFocus = false,
  ...props
}: Props) {
  const { colors } = useThemedStyles().theme;
  const [isFocused, setIsFocused] = useState(autoFocus);
  const markAgain = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    markAgain.current?.();
    markAgain.current = undefined;
  }, [isFocused]);
  const digits = value.slice(2);
  return (
    <FormInput
      keyboardType="number-pad"
      // A browser would offer the numbers of bank cards.
      autoComplete="off"
      placeholder="00 0000 0000 0000"
      leftIcon={
        <Text.Body accessible={false} aria-hidden style={{ color: colors.colorNeutral800 }}>
          {'BE '}
        </Text.Body>
      }
      {...props}
      // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen asks for it
      autoFocus={autoFocus}
      value={isFocused ? digits : groupIban(digits)}
      onChangeText={(text) => onChangeText(readIban(text).slice(0, LONGEST))}
      onFocus={(event) => {
        markAgain.current = findMark(event);
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
    />
  );
});

/** A browser marks what the keyboard reaches, to be typed over. Without its groups the number would lose the mark. */
function findMark({ target }: FocusEvent) {
  const { selectionStart, selectionEnd, value } = target as unknown as Partial<HTMLInputElement>;
  const isMarked = Boolean(value) && selectionStart === 0 && selectionEnd === value?.length;
  return isMarked ? () => (target as unknown as HTMLInputElement).select() : undefined;
}

/** Two digits more than there are: who types one too many sees it, instead of a number that is wrong. */
const LONGEST = 18;
