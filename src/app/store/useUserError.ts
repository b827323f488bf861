import { useStore } from './useStore';

export const useSetUserError = () => useStore((state) => state.setUserError);
export const useClearUserErrors = () => useStore((state) => state.clearErrors);
export const useCurrentError = () => useStore((state) => state.currentError);
