import { useState } from 'react';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { getNavigator } from './createNavigators';
import type { Route } from './route';

/** Sign-in, registration, cookies and customer service: what is there without an account. */
export const AuthNavigator = getNavigator('AuthNavigator');

const SignedInStack = getNavigator('LoggedInNavigator');

/** The app itself. Offline it opens at once: the boot screen could only wait for the server. */
export function LoggedInNavigator() {
  const { internetStatus } = useInternetStatus();
  const [initialRoute] = useState<Route>(
    internetStatus === InternetStatus.Online ? 'LOGGED_IN_BOOT_SCREEN' : 'LOGGED_IN_APP_NAVIGATOR',
  );
  return <SignedInStack initialRoute={initialRoute} />;
}
