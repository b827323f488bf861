import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { isParticipantLimitReachedDocument } from '../operations';

/** Whether there is room for one more in the list that an invitation leads to. */
export function useIsParticipantLimitReached({ code }: { code?: string }) {
  const { data, isLoading } = useCreateQuery({
    document: isParticipantLimitReachedDocument,
    queryKey: SHOPPINGLISTS_KEYS.isParticipantLimitReached,
    variables: code ? { code } : { is: 'none' },
  });
  return {
    isLoading,
    isParticipantlimitReached: data?.listSharePreview?.isParticipantLimitReached,
  };
}
