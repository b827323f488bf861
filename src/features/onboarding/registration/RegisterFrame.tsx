import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsCookieConsentsAccepted } from '@/identity/consent/useCookies';
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import type { Frame } from '@/navigation/registry';

/** Who signed in from here without having decided about cookies is led back to the screen that asks. */
export const RegisterFrame: Frame = ({ Stack }) => {
  const navigation = useNavigation();
  const isLoggedIn = useIsLoggedIn();
  const hasChosenCookies = useIsCookieConsentsAccepted();
  useEffect(() => {
    if (isLoggedIn && !hasChosenCookies) navigation.navigate('LOGIN');
  }, [isLoggedIn, hasChosenCookies, navigation]);
  return <Stack />;
};
