import { differenceInDays } from 'date-fns/differenceInDays';
import type { PektoWelcomeCarouselSlice } from '../state/pektoWelcomeCarouselSlice';

type Seen = Pick<
  PektoWelcomeCarouselSlice,
  'pektoGenericWelcomeCarouselSeenAt' | 'pektoFeatureWelcomeCarouselSeenIds'
>;

/** Stored once seen: never rename them. A new one is shown to everybody. */
export const WELCOME_FEATURES = [
  'homeDeliveryCarouselImage',
  'favoritesCarouselImage',
  'promoCodeCarouselImage',
] as const;
export type WelcomeFeature = (typeof WELCOME_FEATURES)[number];

const WAITING_DAYS_FOR_FEATURES_CAROUSEL = 7;

/** First comes the general welcome; a week after it, the features that the customer hasn't been told of. */
export function getDueWelcome(
  { pektoGenericWelcomeCarouselSeenAt: seenAt, pektoFeatureWelcomeCarouselSeenIds: seenIds }: Seen,
  now: Date,
): 'general' | WelcomeFeature[] {
  if (!seenAt) return 'general';
  if (differenceInDays(now, new Date(seenAt)) < WAITING_DAYS_FOR_FEATURES_CAROUSEL) return [];
  return WELCOME_FEATURES.filter((feature) => !seenIds.includes(feature));
}
