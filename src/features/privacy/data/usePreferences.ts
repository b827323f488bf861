/*
 * Fetches one set of preferences and offers it in two forms: the raw list, and an answer that
 * keeps apart whether the data is there. The question whether anything is ticked is derived from
 * that answer.
 */
import type { GetPreferencesQuery, GetPreferencesQueryVariables } from '@/api/schema';
import { mapAnswer, toAnswer } from '@/app/cache/answer';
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
  // The caller's options come first, so they can't replace the document, key or variables.
  const query = useCreateQuery({
    ...options,
    document: getPreferencesDocument,
    queryKey: PREFERENCES_KEYS.getPreferences(variables),
    variables,
  });
  const answer = toAnswer(query);
  return {
    answer,
    preferences: query.data?.preferences,
    hasSetSomePreference: mapAnswer(answer, hasTicked),
    isLoading: query.isLoading,
    isFetching: query.isFetching,
    refetch: query.refetch,
  };
}

/**
 * One tick in any category is enough: [false, false] and [true] give true. Missing lists count as
 * nothing ticked.
 */
const hasTicked = ({ preferences }: GetPreferencesQuery): boolean =>
  preferences?.some((category) => category.preferences?.some(({ checked }) => checked)) ?? false;
