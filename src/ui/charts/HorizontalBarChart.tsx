/*
 * Shows a value as a filled part of a horizontal track, with the rounded number beside it. The
 * width in pixels depends on the measured track, so a layout change moves the filling just as a
 * new value does. A screen reader gets one meter with the title, the exact value and the rounded
 * text.
 */
import { View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Text } from '../text/Text';
import { SOFT_LANDING } from './softLanding';
import { useTrackWidth } from './useTrackWidth';

type HorizontalBarChartProps = { title: string; value: number; maxValue: number };

/** Where a value lies between nothing and the most there can be. */
export function HorizontalBarChart({ title, value, maxValue }: HorizontalBarChartProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { trackWidth, onLayout } = useTrackWidth();
  // On a track of 200 with a maximum of 50, a value of 10 fills 40. A maximum of 0 or less would
  // make the division meaningless and gives an empty track, as a negative value does.
  const target = maxValue > 0 ? Math.max(0, (trackWidth / maxValue) * value) : 0;
  // Each new target starts a run of one second, also where the device asks for less motion.
  const width = useDerivedValue(
    () =>
      withTiming(target, {
        duration: 1000,
        easing: SOFT_LANDING,
        reduceMotion: ReduceMotion.Never,
      }),
    [target],
  );
  const filling = useAnimatedStyle(() => ({ width: width.value }));
  // Rounds halves away from zero, the same on both sides: -2.5 becomes -3, where Math.round alone
  // would give -2.
  const roundedValue = Math.sign(value) * Math.round(Math.abs(value));

  return (
    <View
      {...accessibilityProps({
        accessible: true,
        role: 'meter',
        accessibilityLabel: title,
        accessibilityValue: { min: 0, max: maxValue, now: value, text: `${roundedValue}` },
      })}
      style={styles.chart}
    >
      <Text.Body>{title}</Text.Body>
      <View style={styles.row}>
        <View style={styles.area} onLayout={onLayout}>
          <View style={styles.track} />
          <Animated.View style={[styles.fill, filling]} />
        </View>
        <Text.Subtext style={styles.value}>{roundedValue}</Text.Subtext>
      </View>
    </View>
  );
}

/**
 * The filling is positioned absolutely, so it lies over the track and its width never affects the
 * layout that is being measured.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  chart: { backgroundColor: colors.colorNeutral000 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  area: { ...TELLING_COLOR, flex: 1, justifyContent: 'center', height: spacing.s },
  track: { height: spacing.xs, backgroundColor: colors.colorNeutral100 },
  fill: {
    position: 'absolute',
    left: 0,
    height: spacing.s,
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorNeutral900,
  },
  value: { minWidth: spacing.l, textAlign: 'center' },
}));
