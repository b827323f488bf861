import { useStore } from './useStore';

/** What was told is out of date. What has been told since stays. */
export function takeBackUserError(message: string): void {
  const { currentError, clearErrors } = useStore.getState();
  if (currentError?.message === message) clearErrors();
}

export const useSetUserError = () => useStore((state) => state.setUserError);
export const useClearUserErrors = () => useStore((state) => state.clearErrors);
export const useCurrentError = () => useStore((state) => state.currentError);
