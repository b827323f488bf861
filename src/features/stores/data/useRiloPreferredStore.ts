import { useIsRiloRunningAgainstDKM } from '@/app/configuration/useDebug';
import { describeStore } from './describeStore';
import { useDKMPreferredStorePreference } from './useDKMPreferredStorePreference';
import { usePreferredBranchPlace } from './usePreferredBranchPlace';
import { useRiloPreferredStorePreference } from './useRiloPreferredStorePreference';

/** The second brand's store, which only the server keeps. */
export function useRiloPreferredStore() {
  const dkm = useDKMPreferredStorePreference();
  const rilo = useRiloPreferredStorePreference();
  const { branch, preferredStoreBranchID } = useIsRiloRunningAgainstDKM() ? dkm : rilo;
  const { answer, isLoading: isPlaceLoading } = usePreferredBranchPlace(branch);
  return {
    ...describeStore(answer),
    hasPreferredStore: Boolean(preferredStoreBranchID),
    isPlaceLoading,
    isLoading: dkm.isLoading || rilo.isLoading,
    isError: dkm.isError || rilo.isError,
    refetch: () => Promise.all([dkm, rilo].map(({ isError, refetch }) => isError && refetch())),
  };
}
