/*
 * Ties a list's scroll offset to the shift of the header over it. The list reports through
 * `scrollHandler`, and `headerStyle` reads the same shared value, so scrolling draws no component
 * again. The two measurements are ordinary state, set from below through the context.
 */
import { useCallback, useMemo, useState, type ReactNode } from 'react';
import {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { StickyHeaderContext } from './stickyHeaderState';

/** Holds together one list and the header over it, whose upper part scrolls away with the list. */
export function StickyHeaderProvider({ children }: { children?: ReactNode }) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const [stickyPosition, setStickyPosition] = useState(0);
  const scrollY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler((event) => {
    scrollY.set(event.contentOffset.y);
  });
  const resetScroll = useCallback(() => scrollY.set(0), [scrollY]);
  // With a `stickyPosition` of 80, an offset of 30 lifts the header by 30 and one of 200 by 80; a
  // bounce to -20 leaves it in place.
  const headerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(scrollY.get(), 0), stickyPosition) }],
  }));
  const state = useMemo(
    () => ({
      headerHeight,
      setHeaderHeight,
      stickyPosition,
      setStickyPosition,
      resetScroll,
      scrollHandler,
      headerStyle,
    }),
    [headerHeight, stickyPosition, resetScroll, scrollHandler, headerStyle],
  );
  return <StickyHeaderContext value={state}>{children}</StickyHeaderContext>;
}
