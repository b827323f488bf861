import { EnsignCountryCode } from '@/api/schema/enums';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useDKMPreferredStore } from '@/features/stores';

/** The lists are composed for a store: without one there are none. */
export function useStoreOfLists() {
  const { preferredStoreID, isPlaceLoading } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  return {
    variables: {
      placeId: preferredStoreID ?? '',
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
    },
    isOpen: Boolean(preferredStoreID) && !isClosed,
    isStoreLoading: isPlaceLoading && !isClosed,
  };
}
