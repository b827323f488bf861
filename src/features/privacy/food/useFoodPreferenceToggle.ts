import { useRef } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import type { usePreferenceSet } from '../data/usePreferenceSet';
import { useUpdatePreference } from '../data/useUpdatePreference';
import { setFoodConsents } from './data/consentChanges';
import type { useConsents } from './data/useConsents';
import {
  areAnyOtherPreferencesChecked,
  chooseConsents,
  type ConsentChoice,
  type Preference,
} from './foodRules';
import type { useFoodPreferenceConsentSheets } from './sheets/useFoodPreferenceConsentSheets';
import { useInTurn } from './useInTurn';

type Options = {
  set: Pick<ReturnType<typeof usePreferenceSet>, 'preferences' | 'refetch'>;
  consents: Pick<ReturnType<typeof useConsents>, 'askServer'>;
  sheets: ReturnType<typeof useFoodPreferenceConsentSheets>;
  /** The customer comes from this consent, and gives it together with a preference. */
  externalCheckedConsentCode: string | undefined;
  reset: () => void;
};

/**
 * Nobody's diet is kept without a consent to use it: a first preference asks for one, and the last of the ones takes the
 * others along. `toggle` answers whether the preference has changed. What another phone has said meanwhile counts, so it
 * fails when the server can't be asked.
 */
export function useFoodPreferenceToggle({
  set: { preferences: categories, refetch },
  consents: { askServer },
  sheets: { askQuestion, askForConsents },
  externalCheckedConsentCode,
  reset,
}: Options) {
  const updatePreference = useUpdatePreference(PreferenceSets.Lifestyle);
  /** During this visit, so they aren't asked with every preference. */
  const hasChosen = useRef(false);
  const inTurn = useInTurn();

  const startOver = () => {
    hasChosen.current = false;
    reset();
    return false;
  };

  async function tick({ id, title }: Preference, choices: readonly ConsentChoice[] = []) {
    try {
      if (choices.length > 0) await setFoodConsents({ choices }).answer;
    } catch {
      // The customer has been told. The next preference asks again.
      hasChosen.current = false;
      return false;
    }
    updatePreference({ id, title, value: true });
    return true;
  }

  async function check(preference: Preference) {
    // Without a consent the server keeps nothing, so what still shows as ticked may be gone as well.
    const [consents, { data }] = await Promise.all([askServer(), refetch({ throwOnError: true })]);
    if (externalCheckedConsentCode) {
      const given = consents.find(({ consentCode }) => consentCode === externalCheckedConsentCode);
      const isMissing = given && !given.acceptStatus;
      return tick(
        preference,
        isMissing ? [{ consentCode: given.consentCode, acceptStatus: true }] : [],
      );
    }
    const given = consents.filter(({ acceptStatus }) => acceptStatus);
    // Once all are taken back, an earlier choice holds no longer.
    const isChosen = hasChosen.current && given.length > 0;
    if (isChosen || given.length === consents.length) return tick(preference);

    hasChosen.current = true;
    const chosen = await askForConsents(consents);
    if (chosen?.length) return tick(preference, chooseConsents(consents, chosen));
    if (!chosen || !areAnyOtherPreferencesChecked(data?.preferences, preference.id)) {
      hasChosen.current = false;
      return false;
    }
    return (await askQuestion('deletePreferences')) ? startOver() : tick(preference);
  }

  async function uncheck({ id, title }: Preference) {
    const isLast = async () => {
      const { data } = await refetch({ throwOnError: true });
      return !areAnyOtherPreferencesChecked(data?.preferences, id);
    };
    if (!areAnyOtherPreferencesChecked(categories, id) && (await isLast())) {
      if (!(await askQuestion('deleteConsents'))) return false;
      // The question may have stood for long.
      if (await isLast()) return startOver();
    }
    updatePreference({ id, title, value: false });
    return true;
  }

  return {
    toggle: (preference: Preference) =>
      inTurn(() => (preference.checked ? uncheck(preference) : check(preference))),
    /** The customer goes to the consents, and may change them there. */
    askAgain: () => {
      hasChosen.current = false;
    },
  };
}
