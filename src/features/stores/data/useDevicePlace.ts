import { MAX_GCTIME, TIME_ONE_DAY, TIME_TWO_WEEKS } from '@/app/configuration/appConstants';
import { useStore } from '@/app/store/useStore';
import { usePlaceDetail } from './usePlaceDetail';

/** The main brand's store that was chosen on this device. */
export const useDevicePlace = () =>
  usePlaceDetail({
    placeId: useStore((state) => state.preferredStoreID),
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
    // A list of the store can't be shown without it.
    meta: { keepFor: TIME_TWO_WEEKS },
  });
