/*
 * Draws a bar that tracks a value against a maximum, a bar that fills by animation and a checkmark
 * that can be switched. Every example keeps its own state, so a press in one leaves the others
 * alone. The styles and the label renderer stand below their first use, which works because they
 * are read at render, after the module has loaded.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { AnimatedCheckmark } from '@/ui/steps/AnimatedCheckmark';
import { ProgressBar } from '@/ui/steps/ProgressBar';
import { TrackedProgressBar } from '@/ui/steps/TrackedProgressBar';
import { useProgressBarAnimation } from '@/ui/steps/useProgressBarAnimation';
import { Text } from '@/ui/text/Text';

/**
 * Both bars share one value, against a maximum of 5 and of 0. From 3, two presses reach 5 of 5 and
 * a third goes on to 6, since nothing here caps the value.
 */
export function TrackedProgressBars() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const [value, setValue] = useState(3);
  return (
    <View style={styles.list}>
      {[5, 0].map((maximum) => (
        <TrackedProgressBar
          key={maximum}
          value={value}
          maximum={maximum}
          color={theme.colors.colorPrimary500}
          valueToText={String}
          label={renderLabel}
        />
      ))}
      <Button.Secondary title="One more" onPress={() => setValue(value + 1)} />
      <Button.Tertiary title="Start again" onPress={() => setValue(0)} />
    </View>
  );
}

const renderLabel = ({ isComplete }: { isComplete: boolean }) => (
  <Text.Body>{isComplete ? 'Promotion reached' : 'Add more to save'}</Text.Body>
);

export function ProgressBars() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const loaded = useSharedValue(0);
  useEffect(() => {
    // Set after the first render, so the bar starts at 0 and has a change to animate. The shared
    // value stays the same object, so later renders don't run this again.
    loaded.value = 0.7;
  }, [loaded]);
  // The animation hook is called inside this JSX, so no early return may come before it.
  return (
    <View style={styles.list}>
      <ProgressBar
        width={theme.metrics.width / 2}
        height={8}
        progressPercentage={useProgressBarAnimation(loaded, 3000)}
      />
    </View>
  );
}

export function AnimatedCheckmarks() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const [checked, setChecked] = useState(true);
  return (
    <View style={styles.list}>
      <AnimatedCheckmark checked={checked} color={theme.colors.colorPrimary500} />
      <Button.Secondary title="Switch" onPress={() => setChecked(!checked)} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
}));
