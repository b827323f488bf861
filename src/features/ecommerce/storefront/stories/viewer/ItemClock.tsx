import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TIME_PER_ITEM = 5000;

type ItemClockProps = {
  /** How much of the time is over, from 0 to 1. */
  progress: SharedValue<number>;
  isRunning: boolean;
  onEnd: () => void;
};

/** Lives as long as its item is shown. Stopped and started again, it goes on with the time that was left. */
export function ItemClock({ progress, isRunning, onEnd }: ItemClockProps) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    progress.set(0);
    return () => progress.set(0);
  }, [progress]);
  useEffect(() => {
    if (!isRunning) return undefined;
    const tellEnd = () => end();
    const duration = (1 - progress.get()) * TIME_PER_ITEM;
    progress.set(
      withTiming(
        1,
        { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never },
        (isOver) => {
          'worklet';
          if (isOver) scheduleOnRN(tellEnd);
        },
      ),
    );
    return () => cancelAnimation(progress);
  }, [isRunning, progress]);
  return null;
}
