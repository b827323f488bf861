import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SPINNER_TURN_MS } from './spinnerTurn';

/** The browser turns the content by itself, also while scripts are busy. */
export function IconSpinnerAnimation({ children }: { children?: ReactNode }) {
  return <View style={styles.spinning}>{children}</View>;
}

// Only a created style sheet writes key frames; React Native's types don't know them.
const styles = StyleSheet.create({
  spinning: {
    alignSelf: 'center',
    animationKeyframes: {
      from: { transform: 'rotate(0deg)' },
      to: { transform: 'rotate(360deg)' },
    },
    animationDuration: `${SPINNER_TURN_MS}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
