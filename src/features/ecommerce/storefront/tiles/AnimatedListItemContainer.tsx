import type { ReactNode } from 'react';
import Animated, { FadeInDown, useReducedMotion } from 'react-native-reanimated';

/** Rows that come into view later are simply there: nobody waits for what he scrolls to. */
const ROWS_OF_THE_FIRST_SCREEN = 10;

type AnimatedListItemContainerProps = {
  index: number;
  direction?: 'horizontal' | 'vertical';
  children: ReactNode;
};

/** The first rows of a list come one after the other. */
export function AnimatedListItemContainer({
  index,
  direction = 'horizontal',
  children,
}: AnimatedListItemContainerProps) {
  const isStill = useReducedMotion() || direction === 'vertical';
  if (isStill || index >= ROWS_OF_THE_FIRST_SCREEN) return children;
  return <Animated.View entering={FadeInDown.delay(10 * index)}>{children}</Animated.View>;
}
