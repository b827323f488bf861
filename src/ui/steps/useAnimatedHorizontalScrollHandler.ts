import { useCallback, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { debounce } from '@/app/helpers/debounce';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { pageProgress } from './pageProgress';

type Paging = {
  /** Of one page. */
  width: number;
  /** Counted from 1. */
  initialStep?: number;
  /** How many pages there are, so that nobody is led past the last one. */
  count?: number;
};

const IS_BROWSER = Platform.OS === 'web';

/**
 * Pages side by side in an `Animated.ScrollView`. The active page is counted from 1, the pages to go to from 0.
 */
export function useAnimatedHorizontalScrollHandler({
  width,
  initialStep = 1,
  count = Infinity,
}: Paging) {
  const scrollViewRef = useAnimatedRef<Animated.ScrollView>();
  const [contentOffset] = useState({ x: width * (initialStep - 1), y: 0 });
  const scrollXPosition = useSharedValue(contentOffset.x);
  const pageAtDragStart = useSharedValue(initialStep - 1);
  const [lastChosen, setActiveElement] = useState(initialStep);
  const activeElement = Math.min(lastChosen, count);

  const settle = useLatestCallback((x: number) => {
    const page = Math.round(pageProgress(x, width));
    if (Math.abs(x - page * width) < 2) setActiveElement(page + 1);
  });
  // Browsers tell neither when a finger nor when a wheel is done: the pages have come to rest when one fits. One pause for
  // all widths, since a window that grows begins at the first page until the active one is shown again.
  const settleInBrowser = useMemo(() => debounce(settle, 100), [settle]);

  const scrollHandler = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      scrollXPosition.value = contentOffset.x;
      if (IS_BROWSER) scheduleOnRN(settleInBrowser, contentOffset.x);
    },
    onBeginDrag: () => {
      pageAtDragStart.value = Math.round(pageProgress(scrollXPosition.value, width));
    },
    onEndDrag: ({ contentOffset }) => {
      const page = Math.round(pageProgress(contentOffset.x, width));
      if (page !== pageAtDragStart.value) scheduleOnRN(setActiveElement, page + 1);
    },
  });

  const showActivePage = () => {
    const x = width * (activeElement - 1);
    const isThere = x === 0 || (!IS_BROWSER && scrollXPosition.value === x);
    if (!isThere) scrollViewRef.current?.scrollTo({ x, animated: false });
  };
  const showAtOnce = useEffectEvent(showActivePage);
  // Once the device has been turned, the pages stand elsewhere.
  useLayoutEffect(() => showAtOnce(), [width]);

  const onPressElement = useCallback(
    (index: number) => {
      if (!scrollViewRef.current) return;
      const page = Math.max(0, Math.min(index, count - 1));
      scrollViewRef.current.scrollTo({ x: width * page, animated: true });
      setActiveElement(page + 1);
    },
    [scrollViewRef, width, count],
  );
  const onPressNextElement = useCallback(
    () => onPressElement(activeElement),
    [onPressElement, activeElement],
  );

  return {
    scrollViewRef,
    activeElement,
    scrollHandler,
    /** Where the container begins. A browser ignores that: the hook does it there. */
    contentOffset,
    /** A screen that opens below another one has no room to scroll in before it is uncovered. */
    onLayout: IS_BROWSER ? showActivePage : undefined,
    scrollXPosition,
    onPressElement,
    onPressNextElement,
  };
}
