/*
 * Collects what three mboxes hold for the home screen into one object. The carousel cards are
 * turned into a list and tied to the connection here, while the other two values pass through as
 * their hooks return them.
 */
import { useMemo } from 'react';
import { isObjectAndIsNotEmpty } from '@/app/helpers/values';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import {
  useHomeCarouselCardsListMbox,
  useHomeHighlightedFeature1Mbox,
  useHomeMediaSellingBannerMbox,
} from '@/identity/analytics/useMboxes';
import type { ContentItem } from './dynamicContent';

/**
 * One shared array, so that the result keeps its identity between renders while there are no
 * cards.
 */
const NO_CARDS: readonly ContentItem[] = [];

/** What the targeting service has chosen for this customer. */
export const useHomeTargetedContent = () => ({
  cards: useHomeScreenCards(),
  highlightedFeature1: useHomeHighlightedFeature1Mbox() as ContentItem | undefined,
  mediaSellingBanner: useHomeMediaSellingBannerMbox(),
});

/** Their pictures need a connection, the app's own cards don't. */
function useHomeScreenCards(): readonly ContentItem[] {
  const { isInternetReachable } = useInternetStatus();
  const box = useHomeCarouselCardsListMbox();
  return useMemo(() => {
    // Offline, a box that is already filled still yields no cards.
    const hasCards = isInternetReachable && isObjectAndIsNotEmpty(box);
    return hasCards ? (Object.values(box) as ContentItem[]) : NO_CARDS;
  }, [isInternetReachable, box]);
}
