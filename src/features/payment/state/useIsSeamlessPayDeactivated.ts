import { useStore } from '@/app/store/useStore';

/** Whether the app itself has switched mobile payment off on this device. */
export const useIsSeamlessPayDeactivated = (): boolean =>
  useStore(
    (state) => state.seamlessPayDeactivatedReason !== null && state.isSeamlessPayDeactivated,
  );
