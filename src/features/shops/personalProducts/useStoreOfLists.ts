/*
 * Gives the list queries what they share: the request variables made from the preferred store, and
 * whether the brand is out of maintenance. It stops no query itself, so callers must work isOpen
 * into their own enabled.
 */
import { EnsignCountryCode } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useDKMPreferredStore } from '@/features/stores';

/** The lists are composed for a store: without one there are none. */
export function useStoreOfLists() {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  return {
    variables: mapAnswer(preferredStoreID, (placeId) => ({
      placeId,
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
    })),
    isOpen: !isClosed,
  };
}
