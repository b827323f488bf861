/*
 * Draws one feature as a medium card inside a tracked banner and handles its press. The banner and
 * the press handler are given the same mbox name, so that showing and pressing are tracked under
 * one name.
 */
import { memo } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { trackBannerClickEvent } from '@/identity/analytics/banners/bannerEvents';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import { linkTo } from '@/navigation/links/linkTo';
import { FeatureCard } from '../cards/FeatureCard';
import type { HomeContentItem } from '../content/dynamicContent';

type Props = { feature: HomeContentItem; place: 1 | 2 };

/** One feature of the app that stands out. */
export const HighlightedFeature = memo(function HighlightedFeature({ feature, place }: Props) {
  // Place 1 gives home_highlighted_feature_1 and place 2 ends in 2, which tells the two cards
  // apart in tracking.
  const mbox = `home_highlighted_feature_${place}`;
  return (
    <TrackedBanner id={feature.id ?? ''} mbox={mbox}>
      <FeatureCard
        variant="medium"
        image={feature.imageUrl}
        title={feature.title}
        description={feature.subtitle}
        isExternalLink={feature.external}
        onPress={() => handleFeatureCard(feature, mbox)}
        testID={makeTestID(`homeHighlightedFeatureCard${place}`)}
      />
    </TrackedBanner>
  );
});

function handleFeatureCard({ title, id, link }: HomeContentItem, MboxName: string) {
  // The click is tracked before the link is opened, and nothing waits for openUrl to finish.
  trackBannerClickEvent({ name: title, id, link, MboxName });
  void openUrl(link, { linkTo });
}
