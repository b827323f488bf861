import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import { noop } from '@/app/helpers/functions';
import { PREFERENCES_KEYS } from '../../data/preferencesKeys';
import { resetFoodPreferences } from './consentChanges';

const FOOD = { preferenceSetCode: PreferenceSets.Lifestyle };

/** In milliseconds. What the server hasn't answered by then goes on waiting, and shows as done. */
const LONGEST_WAIT = 10_000;

/** Deletes everything about food. `isResetting` lasts until the server has said how things stand now. */
export function useResetPreferencesAndConsents() {
  const client = useQueryClient();
  const [isResetting, setIsResetting] = useState(false);

  const resetAllConsents = useCallback(async () => {
    setIsResetting(true);
    const { getConsentsOfPreferenceSet, getPreferences } = PREFERENCES_KEYS;
    const isDone = resetFoodPreferences(null).answer.then(() =>
      Promise.all([
        client.invalidateQueries({ queryKey: getConsentsOfPreferenceSet(FOOD) }),
        client.invalidateQueries({ queryKey: getPreferences(FOOD) }),
      ]),
    );
    const isLate = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT));
    // A refusal has been told, and what was there shows again.
    await Promise.race([isDone.catch(noop), isLate]);
    setIsResetting(false);
  }, [client]);

  return { resetAllConsents, isResetting };
}
