/*
 * Reads one yes-or-no wish out of the customer's preferences. The query shares its cache key with
 * the other users of these preferences and runs only for registered customers. Its selector
 * reduces the list to a boolean, which is handed on as an answer, so that "not known yet" stays
 * distinct from "no".
 */
import type { CustomerPreferencesQuery } from '@/api/schema';
import { toAnswer } from '@/app/cache/answer';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { customerPreferencesDocument } from '../operations';
import { PREFERENCES_KEYS } from './preferencesKeys';

/** Whether the customer wants to hear of promotions. */
export function useCustomerPreferenceHasPromotionAction() {
  const query = useCreateQuery({
    document: customerPreferencesDocument,
    queryKey: PREFERENCES_KEYS.customerPreferences,
    staleTime: freshInThisRun(TIME_ONE_DAY),
    enabled: useIsUserRegistered(),
    select: selectHasPromotionAction,
  });
  return { isLoading: query.isLoading, hasPromotionAction: toAnswer(query) };
}

/**
 * Values are strings, so only exactly 'true' counts. A missing list or entry gives false.
 */
const selectHasPromotionAction = ({ customerPreferences }: CustomerPreferencesQuery) =>
  (customerPreferences ?? []).some(
    ({ code, value }) => code === 'PREF_ACTION_PROMOTION' && value === 'true',
  );
