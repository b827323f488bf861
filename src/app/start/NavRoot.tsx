import { useEffect } from 'react';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { LanguageOnboarding } from '@/features/onboarding/screens';
import { useIsCookieConsentsAccepted } from '@/identity/consent/useCookies';
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { useRefreshSession } from '@/identity/session/useRefreshSession';
import { useUnregisteredUserChecks } from '@/identity/session/useUnregisteredUserChecks';
import { useQuickActionEffects } from '@/navigation/links/quickActions';
import { useIncomingLinks } from '@/navigation/links/useIncomingLinks';
import { AuthNavigator, LoggedInNavigator } from '@/navigation/rootNavigators';
import { afterInteractions } from '@/ui/afterInteractions';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';

/** Decides at every moment which part of the app there is. Nobody navigates between the two. */
export function NavRoot() {
  useQuickActionEffects();
  useIncomingLinks();
  const isLoggedIn = useIsLoggedIn();
  const hasChosenCookies = useIsCookieConsentsAccepted();
  const { isAppLanguageMissing } = useAppLanguage();
  if (isAppLanguageMissing) return <LanguageOnboarding />;
  return isLoggedIn && hasChosenCookies ? <SignedIn /> : <AuthNavigator />;
}

function SignedIn() {
  useRefreshSession();
  useUnregisteredUserChecks();
  useTakeBackQuestion();
  return <LoggedInNavigator />;
}

/** A sheet lies above all screens, and would ask whoever signs in next. */
function useTakeBackQuestion() {
  const { closeBottomSheet } = useBottomSheetActions();
  // One that was asked for a moment ago opens first.
  useEffect(() => () => void afterInteractions(closeBottomSheet), [closeBottomSheet]);
}
