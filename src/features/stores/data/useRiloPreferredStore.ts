import { useIsRiloRunningAgainstDKM } from '@/app/configuration/useDebug';
import { useDKMPreferredStorePreference } from './useDKMPreferredStorePreference';
import { usePreferredBranchPlace } from './usePreferredBranchPlace';
import { useRiloPreferredStorePreference } from './useRiloPreferredStorePreference';

/** The second brand's store, which only the server keeps. */
export function useRiloPreferredStore() {
  const dkm = useDKMPreferredStorePreference();
  const rilo = useRiloPreferredStorePreference();
  const { preferredStoreBranchID, refetch } = useIsRiloRunningAgainstDKM() ? dkm : rilo;
  const { place, isLoading: isPlaceLoading } = usePreferredBranchPlace(preferredStoreBranchID);
  return {
    hasPreferredStore: Boolean(preferredStoreBranchID),
    preferredStorePlace: place,
    preferredStoreName: place?.commercialName ?? undefined,
    preferredStoreID: place?.placeId,
    isPlaceLoading,
    isLoading: dkm.isLoading || rilo.isLoading,
    isError: dkm.isError || rilo.isError,
    refetch,
  };
}
