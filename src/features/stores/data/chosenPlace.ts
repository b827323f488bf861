import type { QueryClient } from '@tanstack/react-query';
import type { GetPlaceByBranchAndPlaceTypeQuery, GetPlaceByPlaceIdQuery } from '@/api/schema';
import { PlaceTypeId } from '@/api/schema/enums';
import { PLACES_KEYS } from './queryKeys';
import { placeDetailVariables } from './usePlaceDetail';

/**
 * The account names the preferred store by its branch. Customers choose a store whose detail is there already: it
 * answers for the branch as well, so that nothing waits for a second request or shows a store as it was yesterday.
 */
export function showChosenPlaceAtOnce(queryClient: QueryClient, placeId: string) {
  const place = queryClient.getQueryData<GetPlaceByPlaceIdQuery>(
    PLACES_KEYS.placeDetail(placeDetailVariables(placeId)),
  )?.placeDetailByPlace;
  if (!place || place.placeType?.id !== PlaceTypeId.Store) return;
  // Nothing was saved: it is what the server has said, under a second name.
  // eslint-disable-next-line no-restricted-properties
  queryClient.setQueryData<GetPlaceByBranchAndPlaceTypeQuery>(
    PLACES_KEYS.placeDetailByBranchAndPlaceType({
      branchId: place.branchId,
      placeTypeId: PlaceTypeId.Store,
    }),
    { placeDetailByBranchAndPlaceType: place },
  );
}
