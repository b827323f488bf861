/*
 * Remembers in the store which of two prompts about orders have been shown, so that a caller can
 * check before showing one again. Both flags start as false and go back to it together on reset.
 */
import type { SliceCreator } from '@/app/store/slice';

type OrderManagementState = {
  /** The customer has chosen between the basket and an open reservation. */
  isSelectBasketOrAmendShown: boolean;
  isOrderDeadlineAlertShown: boolean;
};

export type PektoOrderManagementSlice = OrderManagementState & {
  setIsSelectBasketOrAmendShown(isShown: boolean): void;
  setIsOrderDeadlineAlertShown(isShown: boolean): void;
  resetPektoOrderManagementSlice(): void;
};

/**
 * Serves as start and as reset. Its type makes a new flag without a start value fail to compile.
 */
const INITIAL_STATE: OrderManagementState = {
  isSelectBasketOrAmendShown: false,
  isOrderDeadlineAlertShown: false,
};

export const pektoOrderManagementSlice: SliceCreator<PektoOrderManagementSlice> = (set) => ({
  ...INITIAL_STATE,
  setIsSelectBasketOrAmendShown: (isSelectBasketOrAmendShown) =>
    set({ isSelectBasketOrAmendShown }),
  setIsOrderDeadlineAlertShown: (isOrderDeadlineAlertShown) => set({ isOrderDeadlineAlertShown }),
  resetPektoOrderManagementSlice: () => set(INITIAL_STATE),
});
