import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';

/** Rings the bell: when its screen comes to the front, and when the number changes. Nothing rings for 0. */
export function useWiggle(notifications: number) {
  const isStill = useA11yStore((device) => device.reduceMotionEnabled);
  const angle = useSharedValue(0);
  useFocusEffect(
    useCallback(() => {
      if (isStill || notifications <= 0) return;
      angle.value = withSequence(turn(-10, 50), ...SWINGS.map((to) => turn(to, 100)), turn(0, 50));
      // Nobody sees it ring behind another screen.
      return () => void (angle.value = 0);
    }, [angle, isStill, notifications]),
  );
  return useAnimatedStyle(() => ({ transform: [{ rotateZ: `${angle.value}deg` }] }));
}

const SWINGS = [10, -10, 10, -10, 10, -10, 10];

const turn = (degrees: number, duration: number) =>
  withTiming(degrees, {
    duration,
    easing: Easing.elastic(1.5),
    reduceMotion: ReduceMotion.Never,
  });
