import type { SliceCreator } from '@/app/store/slice';

type RiloState = {
  isRiloAEMOnboardingCompleted: boolean;
  isRiloOnboardingCompleted: boolean;
  /** What the customer wanted to do before a store had to be chosen. */
  riloOnboardingCompletedCallback: (() => void) | null;
  /** The main brand's field of this name is the same one: both brands' lists are sorted alike. */
  sortingOptionIndex: number;
};

export type RiloSlice = RiloState & {
  setIsRiloAEMOnboardingCompleted(isCompleted: boolean): void;
  setIsRiloOnboardingCompleted(isCompleted: boolean): void;
  setRiloOnboardingCompletedCallback(callback: (() => void) | null): void;
  setSortingOptionIndex(index: number): void;
  resetRiloSlice(): void;
};

const INITIAL_STATE: RiloState = {
  isRiloAEMOnboardingCompleted: false,
  isRiloOnboardingCompleted: false,
  riloOnboardingCompletedCallback: null,
  sortingOptionIndex: 2,
};

export const riloSlice: SliceCreator<RiloSlice> = (set) => ({
  ...INITIAL_STATE,
  setIsRiloAEMOnboardingCompleted: (isRiloAEMOnboardingCompleted) =>
    set({ isRiloAEMOnboardingCompleted }),
  setIsRiloOnboardingCompleted: (isRiloOnboardingCompleted) => set({ isRiloOnboardingCompleted }),
  setRiloOnboardingCompletedCallback: (riloOnboardingCompletedCallback) =>
    set({ riloOnboardingCompletedCallback }),
  setSortingOptionIndex: (sortingOptionIndex) => set({ sortingOptionIndex }),
  resetRiloSlice: () => set(INITIAL_STATE),
});
