import { getStringAsync } from 'expo-clipboard';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View, type TextInputInstance } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { PressableArea } from '../buttons/PressableArea';
import { memoControl } from '../memoControl';
import { Input } from '../text/Input';
import { Text } from '../text/Text';
import { isPastedCode } from './isPastedCode';

export type BoxedDigitsFormInputProps = {
  codeLength: number;
  /** The code as far as it has been typed. */
  value: string;
  onChangeText?: (text: string) => void;
  isError?: boolean;
  /** Typing can begin as soon as it shows. */
  opensKeyboard?: boolean;
  accessibilityLabel?: string;
};

/**
 * A short code, one box for each digit. A text field behind the boxes takes the typing; a long press pastes. Keyboard
 * and screen reader know the field only.
 */
export const BoxedDigitsFormInput = memoControl(function BoxedDigitsFormInput({
  codeLength,
  value,
  onChangeText,
  isError = false,
  opensKeyboard = false,
  accessibilityLabel,
}: BoxedDigitsFormInputProps) {
  const { styles } = useThemedStyles(themedStyles);
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const nextBox = Math.min(value.length, codeLength - 1);

  useEffect(() => {
    if (opensKeyboard) field.current?.focus();
  }, [opensKeyboard]);
  const startTyping = () => {
    // Android only raises the keyboard again for a field that it thinks closed.
    Keyboard.dismiss();
    field.current?.focus();
  };
  const paste = async () => {
    const text = await getStringAsync().catch(() => '');
    if (isPastedCode(text, codeLength)) onChangeText?.(text);
  };
  return (
    <View style={styles.frame}>
      <Input
        ref={field}
        accessibilityLabel={accessibilityLabel}
        autoComplete="one-time-code"
        keyboardType="number-pad"
        maxLength={codeLength}
        caretHidden
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.field}
      />
      <PressableArea
        {...HIDDEN_FROM_SCREEN_READERS}
        accessible={false}
        tabIndex={-1}
        onPress={startTyping}
        onLongPress={() => void paste()}
        style={styles.row}
      >
        {Array.from({ length: codeLength }, (_, index) => (
          <View
            key={index}
            style={[
              styles.box,
              isFocused && index === nextBox && styles.nextBox,
              isError && styles.wrongBox,
            ]}
          >
            <Text.Body bold style={styles.digit}>
              {value[index] ?? ' '}
            </Text.Body>
          </View>
        ))}
      </PressableArea>
    </View>
  );
});

const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize }, spacing }) => ({
    frame: { marginHorizontal: spacing.m },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs },
    box: {
      // On the smallest phones six boxes don't fit at their full width.
      flexShrink: 1,
      width: gridSize * 6,
      height: gridSize * 6,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: borderRadius.l,
      borderColor: colors.colorNeutral100,
      backgroundColor: colors.colorNeutral100,
    },
    nextBox: { borderColor: colors.colorPrimary500 },
    wrongBox: { borderColor: colors.errorForeground },
    digit: { lineHeight: gridSize * 6 },
    // As large as the boxes, so that the page scrolls to them. They show its digits and the focus.
    field: {
      position: 'absolute',
      inset: 0,
      minHeight: 0,
      padding: 0,
      color: 'transparent',
      ...(Platform.OS === 'web' && ({ outlineStyle: 'none' } as object)),
    },
  }),
);
