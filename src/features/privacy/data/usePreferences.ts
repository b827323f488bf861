import type { GetPreferencesQuery, GetPreferencesQueryVariables } from '@/api/schema';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPreferencesDocument } from '../operations';
import { PREFERENCES_KEYS } from './preferencesKeys';

type Options = GetPreferencesQueryVariables &
  Pick<
    CreateQueryOptions<GetPreferencesQuery, GetPreferencesQueryVariables>,
    'enabled' | 'meta' | 'staleTime'
  >;

/** What the customer has ticked in one set of preferences, by category. */
export function usePreferences({ preferenceSetCode, ...options }: Options) {
  const variables = { preferenceSetCode };
  const { data, isLoading, isFetching, refetch } = useCreateQuery({
    ...options,
    document: getPreferencesDocument,
    queryKey: PREFERENCES_KEYS.getPreferences(variables),
    variables,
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
