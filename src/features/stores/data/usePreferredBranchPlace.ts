import { PlaceTypeId } from '@/api/schema/enums';
import type { Answer } from '@/app/cache/answer';
import { MAX_GCTIME, TIME_ONE_DAY, TIME_TWO_WEEKS } from '@/app/configuration/appConstants';
import { usePlaceDetailByBranchId } from './usePlaceDetailByBranchId';

/** Who was told that their store is closed wants in as soon as it is open: that is asked again each time. */
export function usePreferredBranchPlace(branchId: Answer<string>) {
  const { answer, place, isLoading, isFetching } = usePlaceDetailByBranchId({
    branchId,
    placeTypeId: PlaceTypeId.Store,
    staleTime: ({ state }) =>
      state.data?.placeDetailByBranchAndPlaceType?.isActive === false ? 0 : TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
    // A list of the store can't be shown without it.
    meta: { keepFor: TIME_TWO_WEEKS },
  });
  return { answer, isLoading: isLoading || (isFetching && place?.isActive === false) };
}
