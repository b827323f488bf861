import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { SPINNER_TURN_MS } from './spinnerTurn';

/** Turns its content for as long as it is shown. */
export function IconSpinnerAnimation({ children }: { children?: ReactNode }) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const spinning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: SPINNER_TURN_MS,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    spinning.start();
    return () => {
      spinning.stop();
      turn.setValue(0);
    };
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  // Not stretched by the layout around it, or the content would turn about a point beside it.
  return (
    <Animated.View style={{ alignSelf: 'center', transform: [{ rotate }] }}>
      {children}
    </Animated.View>
  );
}
