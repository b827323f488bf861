import type { SliceCreator } from '@/app/store/slice';

type PektoState = {
  /** The web shop has been seen open at least once. */
  pektoRemoteConfigFlagState: boolean;
  /** The main brand's field of this name is the same one: one onboarding counts for both. */
  isOnboardingCompleted: boolean;
};

export type PektoSlice = PektoState & {
  setPektoRemoteConfigFlagState(wasSeen: boolean): void;
  setIsPektoOnboardingCompleted(isCompleted: boolean): void;
  resetPektoSlice(): void;
};

const INITIAL_STATE: PektoState = {
  pektoRemoteConfigFlagState: false,
  isOnboardingCompleted: false,
};

export const pektoSlice: SliceCreator<PektoSlice> = (set) => ({
  ...INITIAL_STATE,
  setPektoRemoteConfigFlagState: (pektoRemoteConfigFlagState) =>
    set({ pektoRemoteConfigFlagState }),
  setIsPektoOnboardingCompleted: (isOnboardingCompleted) => set({ isOnboardingCompleted }),
  resetPektoSlice: () => set(INITIAL_STATE),
});
