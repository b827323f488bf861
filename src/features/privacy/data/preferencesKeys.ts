/*
 * Builds the cache keys under which the queries of this feature keep their answers. Each key
 * carries the type of its answer, so that reading or writing the cache through it is type-checked.
 */
import type {
  CommunicationPreferencesQuery,
  CustomerPreferencesQuery,
  GetConsentsOfPreferenceSetQuery,
  GetPreferencesQuery,
  PreferenceSets,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

type SetVariables = { preferenceSetCode: PreferenceSets };

/**
 * Keys that depend on a preference set are functions, because each set has an entry of its own.
 */
export const PREFERENCES_KEYS = {
  getPreferences: (variables: SetVariables) =>
    createQueryKey<GetPreferencesQuery>({ name: 'getPreferences', languageAware: true, variables }),
  getConsentsOfPreferenceSet: (variables: SetVariables) =>
    createQueryKey<GetConsentsOfPreferenceSetQuery>({
      name: 'getConsentsOfPreferenceSet',
      languageAware: true,
      variables,
    }),
  communicationPreferences: createQueryKey<CommunicationPreferencesQuery>({
    name: 'communicationPreferences',
    languageAware: true,
  }),
  customerPreferences: createQueryKey<CustomerPreferencesQuery>({ name: 'customerPreferences' }),
};
