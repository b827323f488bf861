/*
 * Keeps a count of its own and reports each accepted step to the caller. A press runs `step`,
 * which asks `updateCount` for the new number, tells the caller and then stores it. The number
 * itself is never drawn: the middle shows `formattedCount` alone, so the caller has to word it
 * anew after each `onCountChange`.
 */
import { useState } from 'react';
import { Platform, View, type StyleProp, type ViewStyle } from 'react-native';
import { OperationType, updateCount } from '@/app/numbers/updateCount';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionIconButton } from '../buttons/ActionIconButton';
import { Text } from '../text/Text';

export type AmountPickerProps = {
  /** Where the count starts; later changes aren't followed. */
  defaultCount: number;
  /**
   * Gets the new count, not the difference, and isn't called for a step that was refused.
   */
  onCountChange: (count: number, operation: OperationType) => void;
  /** The caller words the count: "4 servings". */
  formattedCount?: string;
  /**
   * Handed to `updateCount` together with `maximum`, which has no default.
   */
  minimum?: number;
  maximum?: number;
  /**
   * Sets both buttons and the height of the box between them, so that the three line up.
   */
  size?: number;
  accessibilityLabelSubtract?: string;
  accessibilityLabelAdd?: string;
  /**
   * Both buttons share this hint; only their labels tell them apart.
   */
  accessibilityHint?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Steps a whole number by one: minus, the amount, plus. */
export function AmountPicker({
  defaultCount,
  onCountChange,
  formattedCount,
  minimum = 1,
  maximum,
  size = 40,
  accessibilityLabelSubtract,
  accessibilityLabelAdd,
  accessibilityHint,
  containerStyle,
}: AmountPickerProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // `useState` reads its argument on the first render only. To start again from another
  // `defaultCount`, the picker needs a new `key`.
  const [count, setCount] = useState(defaultCount);

  const step = (operation: OperationType) => {
    const newCount = updateCount(count, operation, minimum, maximum);
    // Zero ends the step just as undefined does, so a press can never bring the count to 0,
    // whatever `minimum` is.
    if (!newCount) return;
    // Both updates happen in one press, so React batches them: a caller that keeps the count in
    // state shows its new wording together with the new `count`.
    onCountChange(newCount, operation);
    setCount(newCount);
  };
  return (
    <View accessibilityViewIsModal={Platform.OS === 'ios'} style={[styles.row, containerStyle]}>
      <ActionIconButton
        iconSource="FunctionalMin"
        iconColor={theme.colors.colorPrimary500}
        buttonSize={size}
        buttonStyle={styles.subtract}
        disabled={count <= 1}
        onPress={() => step(OperationType.Subtract)}
        accessibilityRole="imagebutton"
        accessibilityLabel={accessibilityLabelSubtract}
        accessibilityHint={accessibilityHint}
        testID={makeTestID('substractButton')}
      />
      <View style={[styles.amount, { height: size }]}>
        <Text.Body medium accessibilityLiveRegion="polite">
          {formattedCount}
        </Text.Body>
      </View>
      <ActionIconButton
        iconSource="FunctionalPlus"
        buttonSize={size}
        onPress={() => step(OperationType.Add)}
        accessibilityRole="imagebutton"
        accessibilityLabel={accessibilityLabelAdd}
        accessibilityHint={accessibilityHint}
        testID={makeTestID('addButton')}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  subtract: { backgroundColor: colors.colorPrimary050 },
  amount: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: spacing.xs,
    paddingHorizontal: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorNeutral300,
    borderRadius: spacing.s,
  },
}));
