import { createUUID } from '@/app/helpers/createUUID';
import { isValidString } from '@/app/text/isString';
import type { SliceCreator } from '../slice';

/** After this many times the customer is not asked again. */
const MOST_PROMOTION_PROMPTS = 10;

const INITIAL_STATE = {
  showDKMOnboardingCarouselScreen: true,
  showSeamlessPayOnboarding: true,
  showNewProfileBadge: true,
  showNewStoreBadge: true,
  showManageProfileBadge: false,
  showNotificationsBadge: false,
  /** The id of the last feature splash that was shown. */
  lastSeenHighlightedFeature: '',
  /** Partners whose onboarding was seen. */
  seenOnboardingModalPartners: [] as string[],
  isBottomTabBarVisible: true,
  showRecipesOnboardingScreen: true,
  showTransversalSearchOnboardingScreen: true,
  /** Modals waiting for their turn, oldest first: only the first may show. */
  modalQueue: [] as string[],
  customerPreferencePromotionActionSeenCount: 0,
  appOpenedCount: 0,
};

type UIState = typeof INITIAL_STATE;

export type UISlice = UIState & {
  setShowDKMOnboardingCarouselScreen(isShown: boolean): void;
  setShowSeamlessPayOnboarding(isShown: boolean): void;
  setShowNewProfileBadge(isShown: boolean): void;
  setShowNewStoreBadge(isShown: boolean): void;
  setShowManageProfileBadge(isShown: boolean): void;
  setShowNotificationsBadge(isShown: boolean): void;
  setLastSeenHighlightedFeature(id: string): void;
  setShowTransversalSearchOnboardingScreen(isShown: boolean): void;
  setIsBottomTabBarVisible(isVisible: boolean): void;
  setShowRecipesOnboardingScreen(isShown: boolean): void;
  setSeenOnboardingModalPartner(partners: string[]): void;
  addModalInQueue(): string;
  removeModalFromQueue(id?: string | null): void;
  incrementCustomerPreferencePromotionActionSeenCount(): void;
  appOpened(): void;
  resetUISlice(): void;
};

export const UISlice: SliceCreator<UISlice> = (set) => ({
  ...INITIAL_STATE,
  setShowDKMOnboardingCarouselScreen: (showDKMOnboardingCarouselScreen) =>
    set({ showDKMOnboardingCarouselScreen }),
  setShowSeamlessPayOnboarding: (showSeamlessPayOnboarding) => set({ showSeamlessPayOnboarding }),
  setShowNewProfileBadge: (showNewProfileBadge) => set({ showNewProfileBadge }),
  setShowNewStoreBadge: (showNewStoreBadge) => set({ showNewStoreBadge }),
  setShowManageProfileBadge: (showManageProfileBadge) => set({ showManageProfileBadge }),
  setShowNotificationsBadge: (showNotificationsBadge) => set({ showNotificationsBadge }),
  setLastSeenHighlightedFeature: (lastSeenHighlightedFeature) =>
    set({ lastSeenHighlightedFeature }),
  setShowTransversalSearchOnboardingScreen: (showTransversalSearchOnboardingScreen) =>
    set({ showTransversalSearchOnboardingScreen }),
  setIsBottomTabBarVisible: (isBottomTabBarVisible) => set({ isBottomTabBarVisible }),
  setShowRecipesOnboardingScreen: (showRecipesOnboardingScreen) =>
    set({ showRecipesOnboardingScreen }),
  setSeenOnboardingModalPartner: (seenOnboardingModalPartners) =>
    set({ seenOnboardingModalPartners }),
  addModalInQueue() {
    const id = createUUID();
    set(({ modalQueue }) => ({ modalQueue: [...modalQueue, id] }));
    return id;
  },
  removeModalFromQueue(id) {
    if (!isValidString(id)) return;
    set(({ modalQueue }) => ({ modalQueue: modalQueue.filter((waiting) => waiting !== id) }));
  },
  incrementCustomerPreferencePromotionActionSeenCount: () =>
    set(({ customerPreferencePromotionActionSeenCount: count }) => ({
      customerPreferencePromotionActionSeenCount:
        count < MOST_PROMOTION_PROMPTS ? count + 1 : count,
    })),
  appOpened: () => set(({ appOpenedCount }) => ({ appOpenedCount: appOpenedCount + 1 })),
  resetUISlice: () => set(INITIAL_STATE),
});
