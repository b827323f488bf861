import type { AppState } from './appState';
import { useStore } from './useStore';

export const useShowSeamlessPayOnboarding = () =>
  useStore((state) => state.showSeamlessPayOnboarding);

export const useLastSeenHighlightedFeature = () =>
  useFields('lastSeenHighlightedFeature', 'setLastSeenHighlightedFeature');

export const useAppOpenedFeature = () => useFields('appOpenedCount', 'appOpened');

export const useSeenOnboardingModalPartner = () =>
  useFields('seenOnboardingModalPartners', 'setSeenOnboardingModalPartner');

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
  useFields('showRecipesOnboardingScreen', 'setShowRecipesOnboardingScreen');

export const useCustomerPreferencePromotionActionSeenCount = () =>
  useStore((state) => state.customerPreferencePromotionActionSeenCount);

export const useUiActions = () =>
  useFields(
    'setShowNewStoreBadge',
    'setShowNewProfileBadge',
    'setShowManageProfileBadge',
    'setShowNotificationsBadge',
    'setShowDKMOnboardingCarouselScreen',
    'setShowSeamlessPayOnboarding',
    'setLastSeenHighlightedFeature',
    'setSeenOnboardingModalPartner',
    'setIsBottomTabBarVisible',
    'addModalInQueue',
    'removeModalFromQueue',
    'incrementCustomerPreferencePromotionActionSeenCount',
    'resetUISlice',
  );

function useFields<Name extends keyof AppState>(...names: Name[]) {
  return useStore((state) => {
    const fields = {} as Pick<AppState, Name>;
    for (const name of names) fields[name] = state[name];
    return fields;
  });
}
