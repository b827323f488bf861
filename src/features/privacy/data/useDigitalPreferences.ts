/*
 * Tells whether the customer gets receipts digitally, and lets that be changed. The server keeps
 * the opposite, a wish for paper, so the reading is inverted on its way out. The query is enabled
 * by the feature flag and a complete profile together. Updates go through the hook for single
 * preferences, under the same set code as the query.
 */
import { useCallback } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import { allOf, type Answer, mapAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsUserProfileComplete } from '@/features/profile';
import { PREF_PAPERRECEIPT } from './preferenceChanges';
import { usePreferences } from './usePreferences';
import { useUpdatePreference } from './useUpdatePreference';

/**
 * These are built once, outside of the hook, so that the same objects are passed on every render.
 */
const tracking = { topic: 'something went wrong when loading your digital preferences' };
const quietly = { error: new APIError({ tracking }) };
const withFeedback = { error: new APIError({ tracking, withUserFeedback: true }) };

/** Receipts come digitally unless the customer has asked for paper. */
export function useDigitalPreferences({ withUserFeedback = false } = {}) {
  const hasDigitalReceipts = useFeatureFlag('digitalReceipts');
  const isProfileComplete = useIsUserProfileComplete();
  const { answer, preferences } = usePreferences({
    preferenceSetCode: PreferenceSets.DigitalReceipts,
    enabled: allOf(hasDigitalReceipts, isProfileComplete),
    staleTime: freshInThisRun(TIME_ONE_DAY),
    meta: withUserFeedback ? withFeedback : quietly,
  });
  const updatePreference = useUpdatePreference(PreferenceSets.DigitalReceipts);
  const [category] = preferences ?? [];
  // An empty list counts as unknown too, since there is no category to read from.
  const isKnown = category !== undefined;
  // Only the first preference of the first category is read. Without one, paper counts as not
  // wanted.
  const { checked: wantsPaper = false, title = '' } = category?.preferences?.[0] ?? {};

  /** Does nothing before it is known what the customer has chosen. */
  const updateDigitalPreferences = useCallback(
    (value: boolean) => {
      // The value is stored as it comes, as the wish for paper: true asks for paper, false for
      // digital receipts only.
      if (isKnown) updatePreference({ id: PREF_PAPERRECEIPT, value, title });
    },
    [isKnown, updatePreference, title],
  );
  // With no answer to be had, digital is assumed. Otherwise a ticked paper preference gives false,
  // and an empty list gives true although isKnown is false.
  const isPreferringDigital: Answer<boolean> =
    answer.is === 'none' ? { is: 'some', value: true } : mapAnswer(answer, () => !wantsPaper);
  return { isKnown, isPreferringDigital, updateDigitalPreferences };
}
