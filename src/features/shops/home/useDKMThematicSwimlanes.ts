/*
 * Fetches the themed products for the preferred store, unless the brand is in maintenance mode.
 */
import { EnsignCountryCode } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { getDKMThematicSwimlanesDocument } from '../operations';

const NONE: never[] = [];

/** Products by theme, at the prices of the customer's store. */
export function useDKMThematicSwimlanes() {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  // The store ID stays wrapped: mapAnswer builds the variables from inside the answer, so no
  // made-up ID stands in for a store that isn't known.
  const { data, isLoading, isLoadingError, refetch } = useCreateQuery({
    document: getDKMThematicSwimlanesDocument,
    queryKey: DKM_KEYS.thematicSwimlanes,
    variables: mapAnswer(preferredStoreID, (placeId) => ({
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      placeId,
    })),
    enabled: !isClosed,
  });
  // Themes are passed on unfiltered and in the order received, because DKMThematicSwimlanesScreen
  // finds its theme by position. NONE keeps the empty case the same array.
  return {
    thematicSwimlanes: data?.AEMData?.thematicProducts ?? NONE,
    isLoading,
    isError: isLoadingError,
    refetch,
  };
}
