import { useStore } from '@/app/store/useStore';

export const useRiloOnboarding = () =>
  useStore((state) => ({
    isRiloAEMOnboardingCompleted: state.isRiloAEMOnboardingCompleted,
    isRiloOnboardingCompleted: state.isRiloOnboardingCompleted,
    riloOnboardingCompletedCallback: state.riloOnboardingCompletedCallback,
    resetRiloSlice: state.resetRiloSlice,
    setIsRiloAEMOnboardingCompleted: state.setIsRiloAEMOnboardingCompleted,
    setIsRiloOnboardingCompleted: state.setIsRiloOnboardingCompleted,
    setRiloOnboardingCompletedCallback: state.setRiloOnboardingCompletedCallback,
  }));

/** The same choice as the main brand's. */
export { useDKMSortingOptionIndex as useRiloSortingOptionIndex } from './dkmAccessors';
