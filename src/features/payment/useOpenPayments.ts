import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { getCurrentTabNavigator } from '@/navigation/navigationState';
import type { RouteParameters } from '@/navigation/routeParameters';

type Target = NonNullable<RouteParameters['PAYMENTS_NAVIGATOR']>;

/**
 * Opens the payments, at a screen or with a pile of them: `openPayments({ screen: 'PAYMENTS_OVERVIEW' })`. That is in
 * the home tab for whoever is there, otherwise in the profile, and from any place, also from above the tabs.
 */
export function useOpenPayments() {
  const navigation = useNavigation();
  return useCallback(
    (target: Target) =>
      navigation.navigate('LOGGED_IN_APP_NAVIGATOR', {
        screen:
          getCurrentTabNavigator() === 'HOME_NAVIGATOR' ? 'HOME_NAVIGATOR' : 'PROFILE_NAVIGATOR',
        params: {
          screen: 'PAYMENTS_NAVIGATOR',
          initial: false,
          disableNavigatorTransition: true,
          params: { disableNavigatorTransition: true, ...target },
        },
      }),
    [navigation],
  );
}
