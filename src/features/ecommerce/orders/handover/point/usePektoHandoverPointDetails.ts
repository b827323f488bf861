/*
 * Fetches the details of one handover point through the shared query hook and hands back the few
 * fields that callers need.
 */
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { pektoHandoverPointDetailsDocument } from '../../operations';
import { PEKTO_HANDOVER_POINT_KEYS } from '../queryKeys';

type Options = { handoverPointId?: string | null; enabled?: boolean };

/** What a pick-up point can do, and what its customers should know. */
export function usePektoHandoverPointDetails({ handoverPointId, enabled = true }: Options) {
  // An empty id is treated like a missing one. Details count as fresh for a day, so opening the
  // point again within it uses the cache.
  const { data, error, isLoading, refetch } = useCreateQuery({
    document: pektoHandoverPointDetailsDocument,
    queryKey: PEKTO_HANDOVER_POINT_KEYS.pektoHandoverPointDetails,
    variables: handoverPointId ? { handoverPointId } : { is: 'none' },
    enabled,
    staleTime: TIME_ONE_DAY,
  });
  // Null from the server becomes undefined, so callers have one case of absence to check.
  return {
    handoverPointDetails: data?.pektoHandoverPointDetails ?? undefined,
    error,
    isLoading,
    refetch,
  };
}
