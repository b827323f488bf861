/*
 * Places its children on the screen by their distance from a shared position, which it only reads.
 * The style is worked out in a worklet, so a turn needs no React render per frame. The distance
 * picks both how the side is turned and whether it shows at all.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';

type CubeSideProps = {
  index: number;
  /** Which side is in front: 1.5 is half-way between the second and the third. */
  position: SharedValue<number>;
  width: number;
  children: ReactNode;
};

const IS_BROWSER = Platform.OS === 'web';
const IS_IOS = Platform.OS === 'ios';
const SIDES = [-1, 0, 1];

/** The screen turns like a cube from one side to the next. Who wants less motion sees them slide. */
export function CubeSide({ index, position, width, children }: CubeSideProps) {
  const wantsLessMotion = useA11yStore((device) => device.reduceMotionEnabled);
  const place = useAnimatedStyle(() => {
    // 0 is in front, negative lies to the left. Index 2 at position 1.5 gives 0.5: half-way in
    // from the right, turned by 45 degrees.
    const offset = index - position.get();
    // At exactly one step away the side is edge-on, or a whole width off, so hiding it there isn't
    // noticed.
    const isInView = Math.abs(offset) < 1;
    // In browsers, an element with opacity 0 can still take the keyboard's focus; a hidden one
    // can't.
    const visibility = IS_BROWSER
      ? ({ visibility: isInView ? 'visible' : 'hidden' } as ViewStyle)
      : { opacity: isInView ? 1 : 0 };
    if (wantsLessMotion) return { ...visibility, transform: [{ translateX: offset * width }] };

    const between = (left: number, middle: number, right: number) =>
      interpolate(offset, SIDES, [left, middle, right], Extrapolation.CLAMP);
    // Each transform works in the space left by those before it, so the order in the array below
    // matters as much as the values.
    const scale = { scale: between(0.49, 1, 0.49) };
    const shift = { translateX: between(-width, 0, width) };
    const perspective = { perspective: between(0.89 * width, 1.5 * width, 0.89 * width) };
    const turn = { rotateY: `${between(-90, 0, 90)}deg` };
    return {
      ...visibility,
      zIndex: Math.round(-1000 * Math.abs(offset)),
      transform: IS_IOS ? [scale, shift, perspective, turn] : [perspective, scale, shift, turn],
    };
  });
  return <Animated.View style={[StyleSheet.absoluteFill, place]}>{children}</Animated.View>;
}
