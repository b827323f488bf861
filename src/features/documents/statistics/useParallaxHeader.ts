import {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';

/** The chart stays behind while the rows go on over it, and grows when they are pulled down. */
export function useParallaxHeader(height: number, smallestScale: number) {
  const isStill = useA11yStore((state) => state.reduceMotionEnabled);
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  const headerStyle = useAnimatedStyle(() => {
    if (isStill) return {};
    const follow = (from: number, to: number) =>
      interpolate(offset.get(), [0, height], [from, to], Extrapolation.CLAMP);
    const scale = interpolate(
      offset.get(),
      [-height, 0, height],
      [1.7, 1, smallestScale],
      Extrapolation.CLAMP,
    );
    return {
      opacity: follow(1, 0.5),
      transform: [{ translateY: follow(0, height / 2) }, { scale }],
    };
  });
  return { onScroll, headerStyle };
}
