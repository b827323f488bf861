/*
 * Loads a set of preferences and reports trouble to the customer. A failed load is reported
 * through the error in the query's meta, an empty result through an effect that sets the user
 * error itself. The set code decides which texts and tracking topics both use. The caller gets the
 * whole list and, if it named a category, that category's preferences.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { usePreferences } from './usePreferences';

const FOOD = {
  failed: 'errors:Profile.ManageProfile.FoodPreferences.LoadFailed',
  empty: 'errors:Profile.ManageProfile.FoodPreferences.NoData',
  failedTopic: 'something went wrong when loading your food preferences',
  emptyTopic: 'no food preferences data available',
} as const;

const NOTIFICATIONS = {
  failed: 'errors:Profile.ManageProfile.NotificationPreferences.LoadFailed',
  empty: 'errors:Profile.ManageProfile.NotificationPreferences.NoData',
  failedTopic: 'something went wrong when loading your notification preferences',
  emptyTopic: 'no notification preferences data available',
} as const;

/** For screens that live by a set of preferences: the customer is told when it doesn't come, or comes empty. */
export function usePreferenceSet(preferenceSetCode: PreferenceSets, categoryCode?: string) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  // Lifestyle is the only set with food texts. Any other set gets those about notifications.
  const texts = preferenceSetCode === PreferenceSets.Lifestyle ? FOOD : NOTIFICATIONS;
  const message = t(texts.failed);
  // Kept between renders, so that a new error object is made only when the text changes, for
  // instance with the language.
  const meta = useMemo(
    () => ({
      error: new APIError({
        withUserFeedback: true,
        message,
        tracking: { topic: texts.failedTopic },
      }),
    }),
    [message, texts],
  );
  const { preferences, isLoading, isFetching, refetch } = usePreferences({
    preferenceSetCode,
    meta,
  });

  // As an effect event it sees the latest translation and refetch without being a dependency, so a
  // change of those doesn't report the empty list again.
  const tellEmpty = useEffectEvent(() =>
    setUserError({
      error: new Error('No entries'),
      message: t(texts.empty),
      retryAction: () => void refetch(),
      tracking: { topic: texts.emptyTopic },
    }),
  );
  // Undefined preferences, as before the first answer, don't count as empty. Only a list of length
  // zero does.
  useEffect(() => {
    if (preferences?.length === 0) tellEmpty();
  }, [preferences]);

  return {
    preferences,
    preferenceSetCategory: preferences?.find((category) => category.categoryCode === categoryCode)
      ?.preferences,
    isLoading,
    isFetching,
    refetch,
  };
}
