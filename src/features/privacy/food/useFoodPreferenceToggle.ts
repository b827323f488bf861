import { useRef } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import { getCustomer } from '@/app/cache/changes/customer';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { setPreference } from '../data/preferenceChanges';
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
  consents: Pick<ReturnType<typeof useConsents>, 'askServer' | 'consents' | 'refetch'>;
  sheets: ReturnType<typeof useFoodPreferenceConsentSheets>;
  /** The customer comes from this consent, and gives it together with a preference. */
  externalCheckedConsentCode: string | undefined;
  reset: () => void;
};

/** Longer than a consent takes. */
const UNTIL_AGREED = { holdFor: 60_000 };

/**
 * Nobody's diet is kept without a consent to use it: a first preference asks for one, and the last of the ones takes the
 * others along. `toggle` answers whether the preference has changed. What another phone has said meanwhile counts: before
 * anything is deleted the server is asked, and it fails when that can't be.
 */
export function useFoodPreferenceToggle({
  set: { preferences: categories, refetch },
  consents: { askServer, consents: known, refetch: renew },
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
    const ticked = { id, title, value: true };
    if (choices.length > 0) {
      // An app that is closed meanwhile sends it at its next start.
      const kept = setPreference(
        { preferenceSetCode: PreferenceSets.Lifestyle, ...ticked },
        UNTIL_AGREED,
      );
      try {
        await setFoodConsents({ choices }).answer;
      } catch {
        // The customer has been told. The next preference asks again.
        kept.undo();
        hasChosen.current = false;
        return false;
      }
    }
    updatePreference(ticked);
    return true;
  }

  async function check(preference: Preference) {
    // The question comes at the press, and what needs none is kept at once: the customer may leave before the server has
    // answered. Whether it may still be used is asked when it is sent.
    if (known.length > 0) void renew();
    const consents = known.length > 0 ? known : await askServer();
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
    // Without a consent the server keeps nothing, so what still shows as ticked may be gone as well.
    const others = chosen && (await refetch({ throwOnError: true })).data?.preferences;
    if (!chosen || !areAnyOtherPreferencesChecked(others, preference.id)) {
      hasChosen.current = false;
      return false;
    }
    const customer = getCustomer();
    const isAgreed = await askQuestion('deletePreferences');
    // Signing out closes the question too, and whoever comes next has another diet.
    if (getCustomer() !== customer) return false;
    return isAgreed ? startOver() : tick(preference);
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

  // Who presses twice has the second one go by what the first has come to.
  const change = useLatestCallback((preference: Preference) =>
    preference.checked ? uncheck(preference) : check(preference),
  );

  return {
    toggle: (preference: Preference) => inTurn(() => change(preference)),
    /** The customer goes to the consents, and may change them there. */
    askAgain: () => {
      hasChosen.current = false;
    },
  };
}
