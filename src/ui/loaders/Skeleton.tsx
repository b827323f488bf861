import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';

export type SkeletonShape = {
  x: number;
  y: number;
  width: number;
  height: number;
  radius?: number;
};

export type SkeletonProps = {
  width: number;
  height: number;
  /** In points from the upper left corner. Pass what was worked out once: it saves redrawing. */
  shapes: readonly SkeletonShape[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Grey shapes of what is to come, with a light passing over them. The platform moves the light by itself, so it
 * stays smooth while the answer is being worked on. Screen readers skip it: say `busy` on the part around it.
 */
export const Skeleton = memo(function Skeleton({
  width,
  height,
  shapes,
  style,
  testID,
}: SkeletonProps) {
  const { styles } = useThemedStyles(themedStyles);
  const isStill = useA11yStore((device) => device.reduceMotionEnabled);
  return (
    <View {...HIDDEN_FROM_SCREEN_READERS} testID={testID} style={[{ width, height }, style]}>
      {shapes.map(({ x, y, radius = 0, ...size }) => (
        <View
          key={`${x} ${y}`}
          style={[styles.shape, { left: x, top: y, borderRadius: radius, ...size }]}
        >
          {/* As wide as the whole drawing, so that all shapes are lit by the same light. */}
          {!isStill && <Animated.View style={[styles.light, passingOver, { left: -x, width }]} />}
        </View>
      ))}
    </View>
  );
});

const passingOver = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  }),
  animationDuration: '2s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  shape: { position: 'absolute', overflow: 'hidden', backgroundColor: colors.colorNeutral200 },
  light: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    backgroundImage: `linear-gradient(90deg, ${colors.colorNeutral200}, ${colors.colorNeutral100}, ${colors.colorNeutral200})`,
  },
}));
