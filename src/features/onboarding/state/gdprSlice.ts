/*
 * A single flag that starts as false, becomes true through its setter and goes back to false only
 * through the reset.
 */
import type { SliceCreator } from '@/app/store/slice';

export type GdprSlice = {
  /** Terms were accepted at least once on this installation. */
  hasAcceptedTermsAndConditionsBefore: boolean;
  setHasAcceptedTermsAndConditionsBefore(): void;
  resetGdprSlice(): void;
};

export const gdprSlice: SliceCreator<GdprSlice> = (set) => ({
  hasAcceptedTermsAndConditionsBefore: false,
  setHasAcceptedTermsAndConditionsBefore: () => set({ hasAcceptedTermsAndConditionsBefore: true }),
  resetGdprSlice: () => set({ hasAcceptedTermsAndConditionsBefore: false }),
});
