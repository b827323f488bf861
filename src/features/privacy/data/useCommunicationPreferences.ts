import { useMemo } from 'react';
import type { CommunicationPreferenceCategory } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { communicationPreferencesDocument } from '../operations';
import { PREFERENCES_KEYS } from './preferencesKeys';

const tracking = { topic: 'something went wrong when loading your notification preferences' };

type Options = {
  /** Whose messages; without it everybody's. */
  preferenceCategories?: readonly CommunicationPreferenceCategory[];
};

/** Which kinds of messages the customer wants to get. */
export function useCommunicationPreferences({ preferenceCategories }: Options = {}) {
  const { t } = useTranslation();
  const message = t('errors:Profile.ManageProfile.NotificationPreferences.LoadFailed');
  const { data, isLoading, isFetching, refetch } = useCreateQuery({
    document: communicationPreferencesDocument,
    queryKey: PREFERENCES_KEYS.communicationPreferences,
    meta: useMemo(
      () => ({ error: new APIError({ withUserFeedback: true, message, tracking }) }),
      [message],
    ),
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
