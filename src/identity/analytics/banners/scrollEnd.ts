import { Platform, type ScrollViewProps } from 'react-native';

export type ScrollHandlers = Pick<
  ScrollViewProps,
  'onScroll' | 'onScrollEndDrag' | 'scrollEventThrottle'
>;

/**
 * Tells of the end of each drag. A mouse wheel doesn't drag, so in a browser every movement counts: what
 * listens waits for the last one anyway.
 */
export const onScrollEnd = (
  tell: () => void,
  { onScroll, scrollEventThrottle = 100 }: ScrollHandlers,
): ScrollHandlers => ({
  onScrollEndDrag: tell,
  ...(Platform.OS === 'web' && {
    scrollEventThrottle,
    onScroll: (event) => {
      onScroll?.(event);
      tell();
    },
  }),
});
