/*
 * Shows the advertisement with the large gap below it, or neither of them while the mbox hook
 * gives nothing truthy.
 */
import { useHomeMediaSellingBannerMbox } from '@/identity/analytics/useMboxes';
import { MediaSellingBanner } from '../ads/MediaSellingBanner';
import { HomeScreenDivider } from './HomeScreenDivider';

export function HomeScreenAd() {
  if (!useHomeMediaSellingBannerMbox()) return null;
  return (
    <>
      <MediaSellingBanner mboxName="home_mediasellingbanner_belowfold" />
      <HomeScreenDivider.Large />
    </>
  );
}
