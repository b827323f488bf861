import { useIsCookieConsentsAccepted } from '@/identity/consent/useCookies';
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { useRefreshSession } from '@/identity/session/useRefreshSession';
import { useUnregisteredUserChecks } from '@/identity/session/useUnregisteredUserChecks';
import { AuthNavigator, LoggedInNavigator } from '@/navigation/rootNavigators';

/** Decides at every moment which part of the app there is. Nobody navigates between the two. */
export function NavRoot() {
  const isLoggedIn = useIsLoggedIn();
  const hasChosenCookies = useIsCookieConsentsAccepted();
  return isLoggedIn && hasChosenCookies ? <SignedIn /> : <AuthNavigator />;
}

function SignedIn() {
  useRefreshSession();
  useUnregisteredUserChecks();
  return <LoggedInNavigator />;
}
