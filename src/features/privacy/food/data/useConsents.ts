import { PreferenceSets } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { PREFERENCES_KEYS } from '../../data/preferencesKeys';
import { getConsentsOfPreferenceSetDocument } from '../../operations';

const variables = { preferenceSetCode: PreferenceSets.Lifestyle };
const meta = { error: new APIError({ withUserFeedback: true }) };

/** What the customer's diet may be used for. */
export function useConsents() {
  const { data, isLoading, refetch } = useCreateQuery({
    document: getConsentsOfPreferenceSetDocument,
    queryKey: PREFERENCES_KEYS.getConsentsOfPreferenceSet(variables),
    variables,
    meta,
  });
  return {
    consents: data?.consentsOfPreferences?.consents ?? EMPTY_ARRAY,
    /** An empty list can also mean that nobody could be asked. */
    isKnown: data !== undefined,
    isLoading,
    refetch,
    /** As they are now: another phone may have changed them. Fails when nobody can tell, and the customer hears so. */
    askServer: async () => {
      const { data: newest } = await refetch({ throwOnError: true });
      return newest?.consentsOfPreferences?.consents ?? EMPTY_ARRAY;
    },
  };
}
