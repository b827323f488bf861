import type { SliceCreator } from '@/app/store/slice';

type CheckoutState = {
  /** Products that were near their second price when the customer came to the missed promotions. */
  missedPrice2ProductIds: string[];
};

export type PektoCheckoutSlice = CheckoutState & {
  setMissedPrice2ProductIds(ids: string[]): void;
  resetPektoCheckoutSlice(): void;
};

const INITIAL_STATE: CheckoutState = { missedPrice2ProductIds: [] };

export const pektoCheckoutSlice: SliceCreator<PektoCheckoutSlice> = (set) => ({
  ...INITIAL_STATE,
  setMissedPrice2ProductIds: (missedPrice2ProductIds) => set({ missedPrice2ProductIds }),
  resetPektoCheckoutSlice: () => set(INITIAL_STATE),
});
