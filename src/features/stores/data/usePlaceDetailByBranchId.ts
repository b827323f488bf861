import type {
  GetPlaceByBranchAndPlaceTypeQuery,
  GetPlaceByBranchAndPlaceTypeQueryVariables,
  PlaceTypeId,
} from '@/api/schema';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPlaceByBranchAndPlaceTypeDocument } from '../operations';
import { PLACES_KEYS } from './queryKeys';

type Options = Omit<
  CreateQueryOptions<GetPlaceByBranchAndPlaceTypeQuery, GetPlaceByBranchAndPlaceTypeQueryVariables>,
  'document' | 'variables' | 'queryKey'
>;

/** The same for a place of which only the branch is known. A branch can be a shop and a pick-up point. */
export function usePlaceDetailByBranchId({
  branchId,
  placeTypeId,
  enabled = true,
  ...options
}: Options & { branchId?: string | null; placeTypeId: PlaceTypeId }) {
  const { data, isLoading, isFetching, isError, refetch } = useCreateQuery({
    ...options,
    document: getPlaceByBranchAndPlaceTypeDocument,
    queryKey: PLACES_KEYS.placeDetailByBranchAndPlaceType,
    variables: { branchId: branchId ?? '', placeTypeId },
    enabled: enabled !== false && Boolean(branchId),
  });
  return {
    place: data?.placeDetailByBranchAndPlaceType ?? undefined,
    isLoading,
    isFetching,
    isError,
    refetch,
  };
}
