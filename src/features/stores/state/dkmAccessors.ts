import { useStore } from '@/app/store/useStore';

/** What screens read of the main brand's choices. Each is drawn again when one of its own fields changes. */

export const useDKMOnboarding = () =>
  useStore((state) => ({
    isAEMOnboardingCompleted: state.isAEMOnboardingCompleted,
    isOnboardingCompleted: state.isOnboardingCompleted,
    onboardingCompletedCallback: state.onboardingCompletedCallback,
    setIsAEMOnboardingCompleted: state.setIsAEMOnboardingCompleted,
    setIsOnboardingCompleted: state.setIsOnboardingCompleted,
    setOnboardingCompletedCallback: state.setOnboardingCompletedCallback,
  }));

export const useDKMSortingOptionIndex = () =>
  useStore(({ sortingOptionIndex, setSortingOptionIndex }) => ({
    sortingOptionIndex,
    setSortingOptionIndex,
  }));

export const useDKMAEMNotifications = () =>
  useStore(({ shownAEMNotifications, setShownAEMNotification }) => ({
    shownAEMNotifications,
    setShownAEMNotification,
  }));

export const useDKMActions = () =>
  useStore((state) => ({
    setSortingOptionIndex: state.setSortingOptionIndex,
    setShownAEMNotification: state.setShownAEMNotification,
    setIsOnboardingCompleted: state.setIsOnboardingCompleted,
    resetDKMSlice: state.resetDKMSlice,
  }));

export const useDKMTransversalListConversion = () =>
  useStore((state) => state.transversalListConversion);

export const useDKMTransversalListConversionActions = () =>
  useStore((state) => ({
    setTransversalConversionItems: state.setTransversalConversionItems,
    swapTransversalConversionItem: state.swapTransversalConversionItem,
    deleteTransversalConversionItem: state.deleteTransversalConversionItem,
    updateTransversalConversionItem: state.updateTransversalConversionItem,
  }));

export const useDKMHasClosedRecycleBagBanner = () =>
  useStore(({ hasClosedRecycleBagBanner, setHasClosedRecycleBagBanner }) => ({
    hasClosedRecycleBagBanner,
    setHasClosedRecycleBagBanner,
  }));
