import type { GetPlaceByPlaceIdQuery, GetPlaceByPlaceIdQueryVariables } from '@/api/schema';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPlaceByPlaceIdDocument } from '../operations';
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
export function usePlaceDetail({
  placeId,
  enabled = true,
  ...options
}: Options & { placeId?: string | null }) {
  const { data, isLoading, isFetching, isError, refetch } = useCreateQuery({
    ...options,
    document: getPlaceByPlaceIdDocument,
    queryKey: PLACES_KEYS.placeDetail,
    variables: placeDetailVariables(placeId ?? ''),
    enabled: enabled !== false && Boolean(placeId),
  });
  return { place: data?.placeDetailByPlace ?? undefined, isLoading, isFetching, isError, refetch };
}
