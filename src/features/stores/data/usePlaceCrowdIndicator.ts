import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPlaceCrowdIndicatorDocument } from '../operations';
import { PLACES_KEYS } from './queryKeys';

/** How busy a store will be, hour by hour. */
export function usePlaceCrowdIndicator({ placeId }: { placeId?: string | null }) {
  const { data, isLoading, refetch } = useCreateQuery({
    document: getPlaceCrowdIndicatorDocument,
    queryKey: PLACES_KEYS.placeCrowdIndicator,
    variables: placeId ? { placeId } : { is: 'none' },
  });
  return { placeCrowdIndicator: data?.placeCrowdIndicator ?? undefined, isLoading, refetch };
}
