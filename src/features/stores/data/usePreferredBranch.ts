import type { QueryKey } from '@tanstack/react-query';
import { toAnswer } from '@/app/cache/answer';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME, TIME_ONE_DAY, TIME_TWO_WEEKS } from '@/app/configuration/appConstants';
import { customerPreferencesDocument } from '@/features/privacy';

export const PREFERRED_STORE_CODES = {
  dkm: 'PREF_PREFSTORE_REDUZ',
  rilo: 'PREF_PREFSTORE_RILO',
} as const;

const staleTime = freshInThisRun(TIME_ONE_DAY);

type Options = { queryKey: QueryKey; code: string; enabled: boolean };

/** The branch of the store that the customer prefers, as the server knows it. */
export function usePreferredBranch({ queryKey, code, enabled }: Options) {
  const { data, isError, isLoading, isPaused, refetch } = useCreateQuery({
    document: customerPreferencesDocument,
    queryKey,
    enabled,
    staleTime,
    refetchOnWindowFocus: 'always',
    gcTime: MAX_GCTIME,
    // A list of the store can't be shown without it.
    meta: { keepFor: TIME_TWO_WEEKS },
  });
  const preference = data?.customerPreferences?.find((each) => each.code === code);
  const branch = toAnswer<string>({
    data: data && (preference?.value || null),
    isError,
    isLoading,
    isPaused,
    refetch,
  });
  return {
    branch,
    preferredStoreBranchID: preference?.value,
    isLoading,
    /** Nothing is known: the answer has failed, or waits for the connection. */
    isError: branch.is === 'failed',
    refetch,
  };
}
