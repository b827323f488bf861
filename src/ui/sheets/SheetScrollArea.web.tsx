import { useCallback, useEffect, useRef } from 'react';
import { FlatList, ScrollView } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { SheetScrollAreaProps } from './SheetScrollArea';

const CONTROLS = 'a, button, input, textarea, select, [tabindex="0"]';

/**
 * A browser decides at the first touch whether it scrolls, and then takes the finger away from the sheet.
 * So it is told at each moment which ways it may scroll: whatever is left drags the sheet.
 */
export function SheetScrollArea({
  scrollTop,
  offset,
  scrollViewProps,
  flatListProps,
  children,
}: SheetScrollAreaProps) {
  const scroller = useRef<HTMLElement>(null);

  const allowScrolling = useCallback(() => {
    const { current: element } = scroller;
    if (!element) return;
    scrollTop.set(element.scrollTop);
    const isLonger = element.scrollHeight > element.clientHeight;
    const isFixed = !isLonger || offset.get() > 1;
    const ways = isFixed ? '' : element.scrollTop <= 0 ? 'pan-down' : 'pan-y';
    element.style.touchAction = `${ways} pinch-zoom`;
    // Where there is nothing but text, the keyboard needs the area itself to scroll it.
    if (isLonger && !element.querySelector(CONTROLS)) element.tabIndex = 0;
    else element.removeAttribute('tabindex');
  }, [offset, scrollTop]);

  useAnimatedReaction(() => offset.get() > 1, allowScrolling);
  useEffect(() => {
    const { current: element } = scroller;
    if (!element) return;
    const sizes = new ResizeObserver(allowScrolling);
    [element, ...element.children].forEach((part) => sizes.observe(part));
    element.addEventListener('scroll', allowScrolling, { passive: true });
    return () => {
      sizes.disconnect();
      element.removeEventListener('scroll', allowScrolling);
    };
  }, [allowScrolling]);

  const keep = (list: { getScrollableNode(): unknown } | null) => {
    scroller.current = (list?.getScrollableNode() as HTMLElement | undefined) ?? null;
  };
  return flatListProps ? (
    <FlatList {...flatListProps} ref={keep} />
  ) : (
    <ScrollView {...(scrollViewProps as object)} ref={keep}>
      {children}
    </ScrollView>
  );
}
