import { useStore } from '@/app/store/useStore';

/** Whether terms were ever accepted on this installation, by whomever. */
export const useHasAcceptedTermsAndConditionsBefore = () =>
  useStore((state) => ({
    hasAcceptedTermsAndConditionsBefore: state.hasAcceptedTermsAndConditionsBefore,
    setHasAcceptedTermsAndConditionsBefore: state.setHasAcceptedTermsAndConditionsBefore,
    resetGdprSlice: state.resetGdprSlice,
  }));
