/*
 * Gives other screens one way into the registration, either as an ordinary screen or inside the
 * modal navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Analytics } from '@/identity/analytics/analytics';
import { useAuthActions } from '@/identity/session/authAccessors';

type Options = {
  /** Over whatever is on screen, for a customer who tries the app and reaches what is for registered ones. */
  navigateViaModal?: boolean;
};

export function useRegisterNavigation() {
  const navigation = useNavigation();
  const { setRegisterViaTryTheApp } = useAuthActions();
  // Without arguments it takes the ordinary way. The click is tracked on both ways, under the same
  // name as the submit in useRegisterCardForm.
  const handleRegisterNavigation = useCallback(
    ({ navigateViaModal = false }: Options = {}) => {
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: register button',
      });
      if (navigateViaModal) {
        // Comes before the navigation, so that the store is told before the registration opens.
        setRegisterViaTryTheApp();
        navigation.navigate('MODAL_NAVIGATOR', { screen: 'REGISTER_NAVIGATOR' });
      } else {
        navigation.navigate('REGISTER_NAVIGATOR');
      }
    },
    [navigation, setRegisterViaTryTheApp],
  );
  return { handleRegisterNavigation };
}
