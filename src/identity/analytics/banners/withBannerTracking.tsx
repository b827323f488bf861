/*
 * Wraps a scrollable component so that its scrolling asks the surrounding context to measure
 * banners, while its own scroll handlers keep working.
 */
import type { ComponentType } from 'react';
import { useBannerTrackingContext } from './BannerTrackingContext';
import { onScrollEnd, type ScrollHandlers } from './scrollEnd';

/** For what scrolls inside a `BannerTrackingProvider`, such as a carousel: its movements count too. */
export function withBannerTracking<Props extends ScrollHandlers>(Component: ComponentType<Props>) {
  return function ScrollableWithBannerTracking(props: Props) {
    const { invokeImpression } = useBannerTrackingContext();
    const handlers = onScrollEnd(invokeImpression, props);
    return (
      <Component
        {...props}
        {...handlers}
        onScrollEndDrag={(event) => {
          // onScrollEnd takes no onScrollEndDrag from the props, so this one replaces its handler
          // and calls both.
          props.onScrollEndDrag?.(event);
          invokeImpression();
        }}
      />
    );
  };
}
