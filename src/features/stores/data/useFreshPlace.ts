import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useRequest } from '@/app/cache/useRequest';
import { getPlaceByPlaceIdDocument } from '../operations';
import { PLACES_KEYS } from './queryKeys';
import { placeDetailVariables } from './usePlaceDetail';

/** Asks the server for a place as it is now, for what can't rest on yesterday's answer. */
export function useFreshPlace() {
  const queryClient = useQueryClient();
  const request = useRequest(getPlaceByPlaceIdDocument);
  return useCallback(
    async (placeId: string) => {
      const variables = placeDetailVariables(placeId);
      const { placeDetailByPlace } = await queryClient.fetchQuery({
        queryKey: PLACES_KEYS.placeDetail(variables),
        queryFn: () => request(variables),
        staleTime: 0,
        networkMode: 'always',
      });
      return placeDetailByPlace;
    },
    [queryClient, request],
  );
}
