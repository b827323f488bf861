import { useEffect } from 'react';
import { enableFreeze } from 'react-native-screens';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useUserInteractionActions } from '@/app/store/userInteractionStore';
import { useTealiumAnalytics } from '@/identity/analytics/useTealiumAnalytics';
import { useCookieConsents } from '@/identity/consent/useCookieConsentsQuery';

/** What begins once the app has started, and goes on whatever is on screen. */
export function InitializationHooks() {
  const { appLanguage, isAppLanguageUserDefined } = useAppLanguage();
  const { increaseNumberOfAppOpens } = useUserInteractionActions();
  // Asked now, so that the choice is there when the customer gets to it.
  useCookieConsents();
  useEffect(() => {
    increaseNumberOfAppOpens();
    // Covered screens keep their state, and cost nothing.
    enableFreeze(true);
  }, [increaseNumberOfAppOpens]);
  useTealiumAnalytics(appLanguage, isAppLanguageUserDefined);
  return null;
}
