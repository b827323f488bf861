/*
 * Runs one shared value between 0 and 1 as `checked` changes and hands it to the stroke, which
 * turns it into the drawn share of the mark.
 */
import { useEffect } from 'react';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { useThemedStyles } from '@/theme/themedStyles';
import { AnimatedStroke } from './AnimatedStroke';

/** A check mark that draws itself, also when it is checked from the start. */
export function AnimatedCheckmark({ checked, color }: { checked: boolean; color: string }) {
  const { colors } = useThemedStyles().theme;
  // Begins at 0 even when `checked` is true: starting at 1 would leave the effect nothing to
  // animate.
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(checked ? 1 : 0, DRAWING);
  }, [checked, progress]);

  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24">
      <AnimatedStroke
        progress={progress}
        d="M4,12.5L9,17.5L20,6.5"
        stroke={color}
        strokeWidth={1.5}
        strokeLinejoin="round"
        strokeLinecap="round"
        strokeOpacity={checked ? 1 : 0}
        fill={colors.colorNeutral000}
      />
    </Svg>
  );
}

/**
 * Linear, since the stroke bends the progress with its own curve already. `ReduceMotion.Never`
 * plays it also on devices set to less motion.
 */
const DRAWING = { duration: 500, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
