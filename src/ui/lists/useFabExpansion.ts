import { useEffect, useRef, useState } from 'react';
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Below this offset the button makes way for the list. */
const COLLAPSE_OFFSET = 20;
/** A browser doesn't tell when scrolling has ended: this long without an event means it has. */
const REST_TIME = 120;

/** The floating button of a list shrinks when the customer scrolls down, and grows once the list rests at its top. */
export function useFabExpansion() {
  const [isExpanded, setIsExpanded] = useState(true);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const rest = (offset: number) => {
    if (offset === 0) setIsExpanded(true);
  };
  return {
    isExpanded,
    onScroll({ nativeEvent }: ScrollEvent) {
      const offset = nativeEvent.contentOffset.y;
      if (offset > COLLAPSE_OFFSET) setIsExpanded(false);
      if (Platform.OS !== 'web') return;
      clearTimeout(restTimer.current);
      restTimer.current = setTimeout(() => rest(offset), REST_TIME);
    },
    onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => rest(nativeEvent.contentOffset.y),
  };
}
