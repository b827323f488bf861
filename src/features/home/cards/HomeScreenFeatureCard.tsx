/*
 * Puts a large FeatureCard into a TrackedBanner and reports a press before it hands the press on.
 * The title is the banner's id both when it is shown and when it is clicked, so the two reports
 * can be matched.
 */
import { makeTestID } from '@/app/testing/testId';
import { Analytics } from '@/identity/analytics/analytics';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import type { LiveFeatureType } from '../content/featureTypes';
import { FeatureCard } from './FeatureCard';
import type { FeatureCardLargeProps } from './FeatureCardLarge';

/**
 * The caller can't choose a test id, since every card here gets the same one.
 */
type Props = Omit<FeatureCardLargeProps, 'testID'> & {
  featureType: LiveFeatureType;
  onPress: () => void;
};

/**
 * Shared by the banner and its click event, which have to name the same place.
 */
const MBOX = 'home_carousel_cards_list';

/** A card of the carousel, and what analytics learns of it. */
export function HomeScreenFeatureCard({ title, featureType, onPress, ...card }: Props) {
  // The report goes first, so it is made before `onPress` can lead away from the screen.
  const press = () => {
    const href = getTrackingHrefForFeatureType(featureType);
    Analytics.trackEvent({
      event_name: 'banner click',
      banners: [{ name: title, id: title, href, href_type: 'internal', mbox: MBOX }],
    });
    onPress();
  };
  return (
    <TrackedBanner id={title} mbox={MBOX} style={{ flexGrow: 1 }}>
      <FeatureCard
        {...card}
        variant="large"
        title={title}
        onPress={press}
        testID={makeTestID('featureCardLarge')}
      />
    </TrackedBanner>
  );
}

/** Reports name the screen of a feature, whatever link the card holds. */
const HREFS: Partial<Record<LiveFeatureType, string>> = {
  lists: 'SHOPPING_LIST_NAVIGATOR',
  mobile_pay: 'PAYMENTS_NAVIGATOR',
  receipts: 'RECEIPTS_NAVIGATOR',
  food_preferences: 'PROFILE_FOODPREFERENCES',
  warranties: 'WARRANTIES_NAVIGATOR',
  fuelling_and_charging: 'FUELLING_NAVIGATOR',
  qr_code: 'HOME_YELTO_CODE_SCREEN',
  purchase_statistics: 'PURCHASE_STATISTICS_NAVIGATOR',
};

/**
 * A feature without an entry in the table, such as `news_blog`, is reported as `HOME_SCREEN`.
 */
const getTrackingHrefForFeatureType = (type: LiveFeatureType) => HREFS[type] ?? 'HOME_SCREEN';
