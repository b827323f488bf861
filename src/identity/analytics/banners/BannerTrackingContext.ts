/*
 * Hands the tracking of the surrounding provider down to the banners inside it. The context is
 * null without a provider, and the hook then throws, so a misplaced banner fails at once instead
 * of going uncounted.
 */
import { createContext, useContext } from 'react';
import type { BannerTracking } from './ImpressionClock';

export const BannerTrackingContext = createContext<BannerTracking | null>(null);

export function useBannerTrackingContext(): BannerTracking {
  const tracking = useContext(BannerTrackingContext);
  if (tracking) return tracking;
  throw new Error(
    'useBannerTracking can only be used in components wrapped within BannerTrackingProvider',
  );
}
