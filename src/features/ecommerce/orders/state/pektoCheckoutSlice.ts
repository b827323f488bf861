import type { SliceCreator } from '@/app/store/slice';

/** Steps that were part of this checkout once stay part of it. */
type CheckoutState = {
  missedPrice2ProductIds: string[];
  showForgottenFavorites: boolean;
  showMissedPromos: boolean;
};

export type PektoCheckoutSlice = CheckoutState & {
  setMissedPrice2ProductIds(ids: string[]): void;
  setShowForgottenFavorites(isShown: boolean): void;
  setShowMissedPromos(isShown: boolean): void;
  resetPektoCheckoutSlice(): void;
};

const INITIAL_STATE: CheckoutState = {
  missedPrice2ProductIds: [],
  showForgottenFavorites: false,
  showMissedPromos: false,
};

export const pektoCheckoutSlice: SliceCreator<PektoCheckoutSlice> = (set) => ({
  ...INITIAL_STATE,
  setMissedPrice2ProductIds: (missedPrice2ProductIds) => set({ missedPrice2ProductIds }),
  setShowForgottenFavorites: (showForgottenFavorites) => set({ showForgottenFavorites }),
  setShowMissedPromos: (showMissedPromos) => set({ showMissedPromos }),
  resetPektoCheckoutSlice: () => set(INITIAL_STATE),
});
