import { useMemo } from 'react';
import type { GetPlacesQueryVariables, StoreTypeV3 as StoreType } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { cutCoordinate } from '../domain/requestCoordinate';
import { getPlacesDocument } from '../operations';
import { PLACES_KEYS } from './queryKeys';
import { useFuse } from './useFuse';

type Options = {
  storeType?: StoreType;
  filter?: GetPlacesQueryVariables['filter'];
  /** Absent while there is none; null keeps the query waiting. */
  latitude?: number | null;
  longitude?: number | null;
  /** Translated already. */
  fetchErrorMsg: string;
  enabled?: boolean;
  couldFetchLocation: boolean;
};

const SEARCHED = {
  keys: ['address.line2', 'address.line1', 'commercialName'],
  shouldSort: true,
};

/** Places around the customer, narrowed by what they type. Without a position they come at once and in order of name. */
export function usePlaces({
  storeType,
  filter,
  latitude,
  longitude,
  fetchErrorMsg,
  enabled = true,
  couldFetchLocation,
}: Options) {
  const variables = {
    storeType,
    filter,
    radius: 1_000,
    latitude: cutCoordinate(latitude),
    longitude: cutCoordinate(longitude),
  };
  const isPlaced = latitude !== null && longitude !== null;
  const meta = useMemo(
    () => ({
      error: new APIError({
        message: fetchErrorMsg,
        tracking: { topic: 'failed to load places' },
        withUserFeedback: true,
      }),
    }),
    [fetchErrorMsg],
  );
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: getPlacesDocument,
    queryKey: PLACES_KEYS.places,
    variables,
    enabled: (enabled && isPlaced) || !couldFetchLocation,
    meta,
    // When just the position has become known, the same places stay until they come with their distances.
    placeholderData: (previous, query) =>
      isSameChoice(query?.queryKey.at(-1), variables) ? previous : undefined,
  });
  const { results, searchTerm, onSearch } = useFuse(data?.places ?? undefined, SEARCHED);
  return { places: results, isLoading, isError, getPlaces: refetch, searchTerm, onSearch };
}

const isSameChoice = (previous: unknown, { storeType, filter }: GetPlacesQueryVariables) => {
  const last = previous as GetPlacesQueryVariables | undefined;
  return last?.storeType === storeType && JSON.stringify(last?.filter) === JSON.stringify(filter);
};
