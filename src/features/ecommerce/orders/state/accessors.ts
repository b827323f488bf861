/*
 * Gives components small hooks on the one store, so that they don't depend on how its slices are
 * cut. Each selector builds a new object whenever it runs, so a comparison by reference would find
 * a change every time; the fields inside are what counts.
 */
import { useStore } from '@/app/store/useStore';

export const usePektoMissedPrice2ProductIds = () =>
  useStore((state) => ({
    missedPrice2ProductIds: state.missedPrice2ProductIds,
    setMissedPrice2ProductIds: state.setMissedPrice2ProductIds,
  }));

/**
 * Selects the action alone, so the caller doesn't read the product ids.
 */
export const usePektoCheckoutActions = () =>
  useStore((state) => ({ resetPektoCheckoutSlice: state.resetPektoCheckoutSlice }));

/** One onboarding counts for the main brand too, so its setter serves as well. */
export const usePektoOnboardingCompleted = () =>
  useStore((state) => ({
    isPektoOnboardingCompleted: state.isOnboardingCompleted,
    setIsPektoOnboardingCompleted: state.setIsOnboardingCompleted,
  }));

/**
 * The onboarding setter here writes isOnboardingCompleted, the same field that
 * usePektoOnboardingCompleted reads.
 */
export const usePektoActions = () =>
  useStore((state) => ({
    setPektoRemoteConfigFlagState: state.setPektoRemoteConfigFlagState,
    setIsPektoOnboardingCompleted: state.setIsPektoOnboardingCompleted,
    resetPektoSlice: state.resetPektoSlice,
  }));

export const usePektoSelectBasketOrAmendShown = () =>
  useStore((state) => ({
    isSelectBasketOrAmendShown: state.isSelectBasketOrAmendShown,
    setIsSelectBasketOrAmendShown: state.setIsSelectBasketOrAmendShown,
  }));

export const usePektoOrderDeadlineAlertShown = () =>
  useStore((state) => ({
    isOrderDeadlineAlertShown: state.isOrderDeadlineAlertShown,
    setIsOrderDeadlineAlertShown: state.setIsOrderDeadlineAlertShown,
  }));
