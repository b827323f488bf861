import type { ReactNode } from 'react';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';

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
  return <Animated.View style={[RISE, { animationDelay: 10 * index }]}>{children}</Animated.View>;
}

/** An `entering` of the list's rows would leave them invisible in browsers: the list moves them while they come. */
const RISE = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateY: 25 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  }),
  animationDuration: 300,
  animationFillMode: 'backwards',
} as const;
