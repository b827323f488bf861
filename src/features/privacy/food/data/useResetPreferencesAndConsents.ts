import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { noop } from '@/app/helpers/functions';
import { resetFoodPreferences } from './consentChanges';

/** Deletes everything about food. `isResetting` lasts until it is known what has come of it. */
export function useResetPreferencesAndConsents() {
  const [isResetting, setIsResetting] = useState(false);
  const forgetConsent = useForgetConsent();

  const resetAllConsents = useCallback(async () => {
    setIsResetting(true);
    forgetConsent();
    // A refusal has been told, and what was there shows again.
    await resetFoodPreferences(null).answer.catch(noop);
    setIsResetting(false);
  }, [forgetConsent]);

  return { resetAllConsents, isResetting };
}

/** Whoever came from a consent has just taken it back: the next preference asks for it like any other. */
function useForgetConsent() {
  const navigation = useNavigation();
  return useCallback(() => {
    for (const { key, params } of navigation.getState()?.routes ?? []) {
      if (!params || !('externalCheckedConsentCode' in params)) continue;
      const forget = CommonActions.setParams({ externalCheckedConsentCode: undefined });
      navigation.dispatch({ ...forget, source: key });
    }
  }, [navigation]);
}
