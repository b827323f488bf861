import type { ComponentType } from 'react';
import { BannerTrackingContext } from './BannerTrackingContext';
import { onScrollEnd, type ScrollHandlers } from './scrollEnd';
import { useBannerTracking } from './useBannerTracking';

type Props<ScrollProps> = ScrollProps & { Component: ComponentType<ScrollProps> };

/** Draws a scrollable component and reports which of the `TrackedBanner`s inside the customer gets to see. */
export function BannerTrackingProvider<ScrollProps extends ScrollHandlers>({
  Component,
  ...props
}: Props<ScrollProps>) {
  const tracking = useBannerTracking();
  const scrollProps = props as unknown as ScrollProps;
  return (
    <BannerTrackingContext value={tracking}>
      <Component {...scrollProps} {...onScrollEnd(tracking.invokeImpression, scrollProps)} />
    </BannerTrackingContext>
  );
}
