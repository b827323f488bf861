import type { CommunicationPreferenceCategory } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { communicationPreferencesDocument } from '../operations';
import { PREFERENCES_KEYS } from './preferencesKeys';

/** Who needs them says so in their place. */
const QUIETLY = { error: new APIError() };

type Options = {
  /** Whose messages; without it everybody's. */
  preferenceCategories?: readonly CommunicationPreferenceCategory[];
};

/** Which kinds of messages the customer wants to get. */
export function useCommunicationPreferences({ preferenceCategories }: Options = {}) {
  const { data, isLoading, isFetching, refetch } = useCreateQuery({
    document: communicationPreferencesDocument,
    queryKey: PREFERENCES_KEYS.communicationPreferences,
    meta: QUIETLY,
  });
  const all = data?.communicationPreferences ?? EMPTY_ARRAY;
  const preferences = preferenceCategories
    ? all.filter(({ category }) => category && preferenceCategories.includes(category))
    : all;
  return {
    preferences,
    /** Nothing may be read from an empty list before. */
    isKnown: Boolean(data?.communicationPreferences),
    isLoading,
    isFetching,
    refetch,
  };
}
