/*
 * Puts a caption over a progress bar and derives both from `value` and `maximum`. Being complete
 * chooses between the check mark and the numbers, and the fraction fills the bar. A changed
 * fraction runs through a shared value that `ProgressBar` reads, so the bar glides to its new
 * width while the caption switches at once.
 */
import { useEffect, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';
import { AnimatedCheckmark } from './AnimatedCheckmark';
import { ProgressBar } from './ProgressBar';

type TrackedProgressBarProps = {
  value: number;
  /** The goal. */
  maximum: number;
  /**
   * Gets the bar's own verdict, so that the words can't disagree with the mark beside them.
   */
  label: (progress: { isComplete: boolean }) => ReactNode;
  valueToText: (value: number) => string;
  color: string;
  style?: StyleProp<ViewStyle>;
};

/** How far a customer is from a goal, in numbers until it is reached. As wide as there is room. */
export function TrackedProgressBar({
  value,
  maximum,
  label,
  valueToText,
  color,
  style,
}: TrackedProgressBarProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Decided before any division: 7 of 5 fills the bar to 1 and not to 1.4, and 0 of 0 is complete.
  const isComplete = value >= maximum;
  // 3 of 5 gives 0.6, and a value below 0 an empty bar. `Math.max` passes NaN on, which `|| 0`
  // turns into an empty bar too.
  const fraction = isComplete ? 1 : Math.max(0, value / maximum) || 0;
  // Takes only the first fraction as its start, so a bar that appears at 0.6 stands there at once
  // instead of growing from 0.
  const shownFraction = useSharedValue(fraction);
  useEffect(() => {
    shownFraction.value = withTiming(fraction, ARRIVING);
  }, [fraction, shownFraction]);

  return (
    <View style={style}>
      <View style={styles.caption}>
        <View style={styles.label}>{label({ isComplete })}</View>
        {isComplete ? (
          <AnimatedCheckmark checked color={color} />
        ) : (
          <Text.Body style={styles.amount}>
            {valueToText(value)}
            <Text.Body style={styles.goal}>/{valueToText(maximum)}</Text.Body>
          </Text.Body>
        )}
      </View>
      <ProgressBar
        width="100%"
        height={theme.spacing.xs}
        progressPercentage={shownFraction}
        fillColor={color}
        backgroundColor={theme.colors.colorNeutral100}
      />
    </View>
  );
}

/**
 * May stand below the component, as it is read only when the effect runs, after the module has
 * loaded.
 */
const ARRIVING = {
  duration: 250,
  easing: Easing.bezier(0, 0, 0.58, 1),
  reduceMotion: ReduceMotion.Never,
};

/**
 * The label takes the room that is left and the amount doesn't shrink, so a long label wraps
 * before the numbers do.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  caption: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: spacing.l,
    marginBottom: spacing.xs,
  },
  label: { flex: 1 },
  amount: { flexShrink: 0 },
  goal: { color: colors.colorNeutral400 },
}));
