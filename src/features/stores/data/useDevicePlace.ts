import { MAX_GCTIME, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useStore } from '@/app/store/useStore';
import { usePlaceDetail } from './usePlaceDetail';

/** The main brand's store that was chosen on this device. */
export const useDevicePlace = () =>
  usePlaceDetail({
    placeId: useStore((state) => state.preferredStoreID),
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
  });
