/*
 * Shows a value as a marker on a track between two ends, with the number above the marker and a
 * colour that tells its sign. The marker's offset is worked out from the measured track width,
 * then animated, so new values and new layouts both make it glide. The ends, the value and the
 * title are also given to screen readers as one meter.
 */
import { View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import type { ThemeColors } from '@/theme/theme';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Text } from '../text/Text';
import { SOFT_LANDING } from './softLanding';
import { useTrackWidth } from './useTrackWidth';

type RangeChartProps = {
  title: string;
  subTitle?: string;
  minValue: number;
  maxValue: number;
  /**
   * A missing value counts as 0: it is shown as such, in the neutral colour, and in a range from
   * -10 to 10 it stands in the middle.
   */
  value?: number;
};

const MARKER_WIDTH = 24;

/** Where a value lies between two ends, and whether it is good or bad. */
export function RangeChart({ title, subTitle, minValue, maxValue, value = 0 }: RangeChartProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { trackWidth, onLayout } = useTrackWidth();
  const color = calculateColor(value, theme.colors);
  const target = calculateMarkerOffset(value, { minValue, maxValue, trackWidth });
  // The number sits in the same group as the marker and travels with it, but it shows the new
  // value from the start of the movement.
  const offset = useDerivedValue(
    () =>
      withTiming(target, { duration: 500, easing: SOFT_LANDING, reduceMotion: ReduceMotion.Never }),
    [target],
  );
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  return (
    <View
      {...accessibilityProps({
        accessible: true,
        role: 'meter',
        accessibilityLabel: [title, subTitle].filter(Boolean).join(', '),
        accessibilityValue: { min: minValue, max: maxValue, now: value, text: `${value}` },
      })}
      style={styles.chart}
    >
      <Text.Body bold>{title}</Text.Body>
      {subTitle && <Text.Body>{subTitle}</Text.Body>}
      <View style={styles.row}>
        <Text.Subtext style={styles.end}>{minValue}</Text.Subtext>
        <View style={styles.area} onLayout={onLayout}>
          <View style={styles.track} />
          <Animated.View style={[styles.markerGroup, moving]}>
            <Text.Subtext style={[styles.value, { color }]}>{value}</Text.Subtext>
            <View style={[styles.marker, { backgroundColor: color }]} />
          </Animated.View>
        </View>
        <Text.Subtext style={styles.end}>{maxValue}</Text.Subtext>
      </View>
    </View>
  );
}

/**
 * The sign alone decides, not the place in the range: in a range from 10 to 20 even the lowest
 * value gets the colour for good.
 */
export function calculateColor(value: number, colors: ThemeColors) {
  if (value < 0) return colors.errorForeground;
  return value > 0 ? colors.colorSuccess500 : colors.colorNeutral500;
}

type Range = { minValue: number; maxValue: number; trackWidth: number };

/** How far the marker stands from the left end; a range without extent has it there. */
export function calculateMarkerOffset(value: number, { minValue, maxValue, trackWidth }: Range) {
  const extent = maxValue - minValue;
  // The marker's own width is taken off, so that at the maximum its right edge meets the track's
  // end. From -10 to 10 on a track of 224, a value of 5 gives 15 / 20 * 200 = 150. Equal ends
  // would divide by zero, hence the check.
  return extent > 0 ? ((value - minValue) / extent) * (trackWidth - MARKER_WIDTH) : 0;
}

/**
 * The two text heights are multiplied by the font scale below, to leave room for enlarged letters;
 * the marker's height is not.
 */
const VALUE_HEIGHT = 24;
const LINE_HEIGHT = 20;
const MARKER_HEIGHT = 8;

/**
 * The marker's `bottom` centres it on the track, which is itself in the middle of the area: (20 -
 * 8) / 2 = 6 at a font scale of 1, and (30 - 8) / 2 = 11 at 1.5. Changing one of the heights in
 * the area alone would break this.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, spacing }, _, { textSize }) => ({
    chart: { backgroundColor: colors.colorNeutral000 },
    row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s },
    end: { minWidth: spacing.l, textAlign: 'center' },
    /** As high as the ends' numbers, with room for the marker's own above. */
    area: {
      flex: 1,
      justifyContent: 'center',
      height: LINE_HEIGHT * textSize.fontScale,
      marginTop: VALUE_HEIGHT * textSize.fontScale,
    },
    track: { ...TELLING_COLOR, height: spacing.xs, backgroundColor: colors.colorNeutral100 },
    markerGroup: {
      position: 'absolute',
      left: 0,
      bottom: (LINE_HEIGHT * textSize.fontScale - MARKER_HEIGHT) / 2,
      alignItems: 'center',
      width: MARKER_WIDTH,
    },
    /** Reaches beyond the marker on both sides: phones would break a longer number into two lines. */
    value: { width: 4 * MARKER_WIDTH, lineHeight: VALUE_HEIGHT, textAlign: 'center' },
    marker: {
      ...TELLING_COLOR,
      width: MARKER_WIDTH,
      height: MARKER_HEIGHT,
      borderRadius: borderRadius.s,
    },
  }),
);
