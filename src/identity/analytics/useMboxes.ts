import { useStore } from '@/app/store/useStore';

/** Targeted content by the name of its box; null until it has come. */
export const useMboxes = () => useStore((state) => state.mboxes);

const useMbox = (name: string): unknown => useStore((state) => state.mboxes?.[name]);

export const useHomeCarouselCardsListMbox = () => useMbox('home_carousel_cards_list');
export const useHomeHighlightedFeature1Mbox = () => useMbox('home_highlighted_feature_1');
export const useHomeMediaSellingBannerMbox = () => useMbox('home_mediasellingbanner_belowfold');

/** What the identity service wants to see again at the next sign-in. */
export const useB2CTrackingInfo = () => useStore((state) => state.b2cTrackingInfo);

export const useAnalyticsActions = () =>
  useStore((state) => ({
    setMboxes: state.setMboxes,
    resetMBoxes: state.resetMboxes,
    setB2CTrackingInfo: state.setB2CTrackingInfo,
    resetAnalyticsSlice: state.resetAnalyticsSlice,
  }));
