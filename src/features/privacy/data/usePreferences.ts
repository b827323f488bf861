import type { GetPreferencesQuery, PreferenceSets } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPreferencesDocument } from '../operations';

type Options = { preferenceSetCode: PreferenceSets; enabled?: boolean };

/** What the customer has ticked in one set of preferences, by category. */
export function usePreferences({ preferenceSetCode, enabled }: Options) {
  const variables = { preferenceSetCode };
  const { data, isLoading, isFetching, refetch } = useCreateQuery({
    document: getPreferencesDocument,
    queryKey: createQueryKey<GetPreferencesQuery>({
      name: 'getPreferences',
      languageAware: true,
      variables,
    }),
    variables,
    enabled,
  });
  const preferences = data?.preferences;
  return {
    preferences,
    /** Null until it is known. */
    hasSetSomePreference: preferences
      ? preferences.some((category) => category.preferences?.some(({ checked }) => checked))
      : null,
    isLoading,
    isFetching,
    refetch,
  };
}
