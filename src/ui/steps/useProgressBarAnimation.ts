import {
  Easing,
  ReduceMotion,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

/** A fraction that follows another one at an even pace, however much that one jumps. It starts empty. */
export function useProgressBarAnimation(source: SharedValue<number>, duration: number) {
  const progress = useSharedValue(0);
  useAnimatedReaction(
    () => source.value,
    (value) => {
      progress.value = withTiming(value, {
        duration,
        easing: Easing.linear,
        reduceMotion: ReduceMotion.Never,
      });
    },
  );
  return progress;
}
