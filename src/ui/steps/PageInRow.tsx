import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { setInert } from '../accessibility/setInert';
import { useAnimatedStepContentStyle } from './useAnimatedStepContentStyle';

type PageInRowProps = {
  /** It is the active one. */
  isShown: boolean;
  /** Counted from 0. */
  index: number;
  width: number;
  scrollXPosition: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One of the pages that are swiped sideways. All stay as they were left, but only the one in front can be reached. */
export function PageInRow({ isShown, style, children, ...place }: PageInRowProps) {
  const page = useRef<ViewInstance>(null);
  const fading = useAnimatedStepContentStyle(place);
  useLayoutEffect(() => {
    // The keyboard would walk on into the pages beside it, and scroll them into view.
    setInert(page.current, !isShown);
  }, [isShown]);
  return (
    <Animated.View
      ref={page}
      {...(!isShown && HIDDEN_FROM_SCREEN_READERS)}
      style={[{ width: place.width }, style, fading]}
    >
      {children}
    </Animated.View>
  );
}
