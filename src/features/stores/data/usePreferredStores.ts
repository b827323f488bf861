import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import type { Place } from '../domain/place';
import { useDKMPreferredStore } from './useDKMPreferredStore';
import { usePlaceDetail } from './usePlaceDetail';
import { useRiloPreferredStore } from './useRiloPreferredStore';

/** Both brands' preferred stores: the ids as they are, the stores only of brands that are open. */
export function usePreferredStores() {
  const { preferredStoreID: dkmId } = useDKMPreferredStore();
  const { preferredStoreID: riloId } = useRiloPreferredStore();
  const dkm = usePlaceDetail({ placeId: dkmId });
  const rilo = usePlaceDetail({ placeId: riloId });

  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isDkmOpen = useFeatureFlag('dkm') && !isDkmClosed;
  // The web shop's maintenance, not the brand's own, hides the second brand's store.
  const isWebShopClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const isRiloOpen = useFeatureFlag('rilo') && !isWebShopClosed;

  return {
    /** Spelled like this everywhere. */
    preferredStroreIDs: { dkm: dkmId, rilo: riloId },
    stores: [isDkmOpen && dkm.place, isRiloOpen && rilo.place].filter(
      (place): place is Place => typeof place === 'object' && Boolean(place.storeType),
    ),
    isLoading: dkm.isLoading || rilo.isLoading,
  };
}
