import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { SPINNER_TURN_MS } from './spinnerTurn';

/** The browser turns the content by itself, also while scripts are busy. */
export function IconSpinnerAnimation({ children }: { children?: ReactNode }) {
  return <View style={spinning}>{children}</View>;
}

const spinning = {
  animationKeyframes: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: `${SPINNER_TURN_MS}ms`,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle;
