/*
 * Draws a chart bar whose upper end is animated while its foot stays on the axis. A new `y` starts
 * the movement; the other looks change at once.
 */
import { useEffect } from 'react';
import {
  createAnimatedComponent,
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Rect } from 'react-native-svg';

const AnimatedRect = createAnimatedComponent(Rect);

type MovingBarProps = {
  x: number;
  /** The upper end. */
  y: number;
  bottom: number;
  width: number;
  fill: string;
  opacity: number;
  radius: number;
};

/** It stands at its height at once, and grows or shrinks to a new one. */
export function MovingBar({ y, bottom, radius, ...look }: MovingBarProps) {
  const top = useSharedValue(y);
  useEffect(() => {
    top.value = withTiming(y, MOVING);
  }, [y, top]);
  // Both come from the same `top`, so the foot can't drift: with a bottom of 100, a top going from
  // 80 to 40 makes the height grow from 20 to 60.
  const standing = useAnimatedProps(() => ({
    y: top.value,
    height: Math.max(0, bottom - top.value),
  }));
  return <AnimatedRect {...look} rx={radius} ry={radius} animatedProps={standing} />;
}

const MOVING = {
  duration: 400,
  easing: Easing.inOut(Easing.cubic),
  reduceMotion: ReduceMotion.Never,
};
