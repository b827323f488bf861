import type {
  GetPlaceByBranchAndPlaceTypeQuery,
  GetPlaceByBranchAndPlaceTypeQueryVariables,
  PlaceTypeId,
} from '@/api/schema';
import { type Answer, mapAnswer, toAnswer } from '@/app/cache/answer';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotFoundClientError } from '@/app/server/clientError';
import { getPlaceByBranchAndPlaceTypeDocument } from '../operations';
import type { Place } from '../domain/place';
import { PLACES_KEYS } from './queryKeys';

type Options = Omit<
  CreateQueryOptions<GetPlaceByBranchAndPlaceTypeQuery, GetPlaceByBranchAndPlaceTypeQueryVariables>,
  'document' | 'variables' | 'queryKey'
>;

/** The same for a place of which only the branch is known. A branch can be a shop and a pick-up point. */
export function usePlaceDetailByBranchId({
  branchId,
  placeTypeId,
  ...options
}: Options & { branchId: Answer<string>; placeTypeId: PlaceTypeId }) {
  const { data, error, isLoading, isFetching, isError, isPaused, refetch } = useCreateQuery({
    ...options,
    document: getPlaceByBranchAndPlaceTypeDocument,
    queryKey: PLACES_KEYS.placeDetailByBranchAndPlaceType,
    variables: mapAnswer(branchId, (id) => ({ branchId: id, placeTypeId })),
  });
  // A store can close for good: nobody finds it by trying again.
  const isGone = !data && isNotFoundClientError(error);
  const place = isGone ? null : data && data.placeDetailByBranchAndPlaceType;
  return {
    place: place ?? undefined,
    answer: toAnswer<Place>({ data: place, isError, isLoading, isPaused, refetch }),
    isLoading,
    isFetching,
    isError,
    refetch,
  };
}
