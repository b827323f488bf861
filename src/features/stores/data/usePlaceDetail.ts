import type { GetPlaceByPlaceIdQuery, GetPlaceByPlaceIdQueryVariables } from '@/api/schema';
import { toAnswer } from '@/app/cache/answer';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotFoundClientError } from '@/app/server/clientError';
import { getPlaceByPlaceIdDocument } from '../operations';
import type { Place } from '../domain/place';
import { PLACES_KEYS } from './queryKeys';

type Options = Omit<
  CreateQueryOptions<GetPlaceByPlaceIdQuery, GetPlaceByPlaceIdQueryVariables>,
  'document' | 'variables' | 'queryKey'
>;

/** Today and the six days after it. */
const DAYS_AHEAD = 6;

export const placeDetailVariables = (placeId: string) => ({
  placeId,
  daysOfOpenHours: DAYS_AHEAD,
});

/** All about one place. Without an id nothing is asked. */
export function usePlaceDetail({ placeId, ...options }: Options & { placeId?: string | null }) {
  const { data, error, isLoading, isFetching, isError, isPaused, refetch } = useCreateQuery({
    ...options,
    document: getPlaceByPlaceIdDocument,
    queryKey: PLACES_KEYS.placeDetail,
    variables: placeId ? placeDetailVariables(placeId) : { is: 'none' },
  });
  // A store can close for good: nobody finds it by trying again.
  const isGone = !data && isNotFoundClientError(error);
  const place = isGone ? null : data && data.placeDetailByPlace;
  return {
    place: place ?? undefined,
    answer: toAnswer<Place>({ data: place, isError, isLoading, isPaused, refetch }),
    isLoading,
    isFetching,
    isError,
    refetch,
  };
}
