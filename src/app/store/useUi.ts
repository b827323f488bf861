import type { AppState } from './appState';
import { useStore } from './useStore';

export const useShowSeamlessPayOnboarding = () =>
  useStore((state) => state.showSeamlessPayOnboarding);

export const useLastSeenHighlightedFeature = () =>
  useStore(({ lastSeenHighlightedFeature, setLastSeenHighlightedFeature }) => ({
    lastSeenHighlightedFeature,
    setLastSeenHighlightedFeature,
  }));

export const useAppOpenedFeature = () =>
  useStore(({ appOpenedCount, appOpened }) => ({ appOpenedCount, appOpened }));

export const useSeenOnboardingModalPartner = () =>
  useStore(({ seenOnboardingModalPartners, setSeenOnboardingModalPartner }) => ({
    seenOnboardingModalPartners,
    setSeenOnboardingModalPartner,
  }));

export const useSetIsBottomTabBarVisible = () =>
  useStore((state) => state.setIsBottomTabBarVisible);

export const useIsBottomTabBarVisible = () => useStore((state) => state.isBottomTabBarVisible);

/** The only modal that may show now. */
export const useCurrentModalInQueue = (): string | undefined =>
  useStore((state) => state.modalQueue[0]);

export const useTransversalSearchOnboarding = () =>
  useStore((state) => ({
    showTransversalOnboardingScreen: state.showTransversalSearchOnboardingScreen,
    setShowTransversalOnboardingScreen: state.setShowTransversalSearchOnboardingScreen,
  }));

export const useRecipesOnboarding = () =>
  useStore(({ showRecipesOnboardingScreen, setShowRecipesOnboardingScreen }) => ({
    showRecipesOnboardingScreen,
    setShowRecipesOnboardingScreen,
  }));

export const useCustomerPreferencePromotionActionSeenCount = () =>
  useStore((state) => state.customerPreferencePromotionActionSeenCount);

const selectActions = ({
  setShowNewStoreBadge,
  setShowNewProfileBadge,
  setShowManageProfileBadge,
  setShowNotificationsBadge,
  setShowDKMOnboardingCarouselScreen,
  setShowSeamlessPayOnboarding,
  setLastSeenHighlightedFeature,
  setSeenOnboardingModalPartner,
  setIsBottomTabBarVisible,
  addModalInQueue,
  removeModalFromQueue,
  incrementCustomerPreferencePromotionActionSeenCount,
  resetUISlice,
}: AppState) => ({
  setShowNewStoreBadge,
  setShowNewProfileBadge,
  setShowManageProfileBadge,
  setShowNotificationsBadge,
  setShowDKMOnboardingCarouselScreen,
  setShowSeamlessPayOnboarding,
  setLastSeenHighlightedFeature,
  setSeenOnboardingModalPartner,
  setIsBottomTabBarVisible,
  addModalInQueue,
  removeModalFromQueue,
  incrementCustomerPreferencePromotionActionSeenCount,
  resetUISlice,
});

export const useUiActions = () => useStore(selectActions);
