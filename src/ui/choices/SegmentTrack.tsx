/*
 * Lays a pill under equally wide segments and moves it to the selected one. The layout event
 * yields the width of a segment, which is kept as state and lets the pill appear. From then on a
 * new `selectedIndex` starts an effect that animates the shared `position`, and the pill follows
 * it without a render.
 */
import { useEffect, useState, type ReactNode } from 'react';
import {
  Platform,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

type SegmentTrackProps = {
  segmentCount: number;
  selectedIndex: number;
  enabled: boolean;
  /**
   * Horizontal padding here would shift the segments but not the pill, which is measured from the
   * full width of the track.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/**
 * `ReduceMotion.Never` lets the pill slide even where the system asks for less motion.
 */
const SLIDE = { duration: 300, easing: Easing.out(Easing.quad), reduceMotion: ReduceMotion.Never };

/** The ground of a segmented control, with the raised pill that slides under the chosen segment. */
export function SegmentTrack({
  segmentCount,
  selectedIndex,
  enabled,
  style,
  testID,
  children,
}: SegmentTrackProps) {
  const { styles } = useThemedStyles(themedStyles);
  const [segmentWidth, setSegmentWidth] = useState(0);
  const position = useSharedValue(0);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Three segments on 300 are 100 wide each. Without the test, a count of 0 would make the width
    // Infinity.
    const width = segmentCount === 0 ? 0 : layout.width / segmentCount;
    if (width === segmentWidth) return;
    // Set at once, without animation: with index 2 the pill appears at 200 instead of sliding in
    // from 0. The effect that follows the new width then animates to where the pill already is.
    position.set(width * selectedIndex);
    setSegmentWidth(width);
  };
  useEffect(() => {
    if (segmentWidth !== 0) position.set(withTiming(segmentWidth * selectedIndex, SLIDE));
  }, [position, segmentWidth, selectedIndex]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() }] }));
  // The pill is 4 narrower than its segment and starts at 2, so a segment of 100 leaves a gap of 2
  // on either side.
  return (
    <View
      testID={testID}
      onLayout={measure}
      style={[styles.track, style, !enabled && styles.disabled]}
    >
      {segmentWidth > 0 && (
        <Animated.View style={[styles.pill, { width: segmentWidth - 4 }, slide]} />
      )}
      {children}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral100,
  },
  disabled: { opacity: 0.4 },
  pill: {
    position: 'absolute',
    top: 2,
    bottom: 2,
    left: 2,
    borderWidth: 0.5,
    borderColor: colors.colorNeutral100,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
    ...(Platform.OS === 'android'
      ? { elevation: 3 }
      : { boxShadow: '0px 1px 2.22px rgba(0, 0, 0, 0.22)' }),
  },
}));
