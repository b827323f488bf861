/*
 * Opens the onboarding navigator inside the modal navigator, at the welcome screen or directly at
 * the list of points.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

/** To the screens that find a handover point for the customer. */
export function useOnboardingNavigation() {
  const navigation = useNavigation();
  // Keeps both functions the same between renders while navigation is the same, so they can serve
  // as dependencies.
  return useMemo(() => {
    const open = (
      screen: 'PEKTO_ONBOARDING_WELCOME_SCREEN' | 'PEKTO_ONBOARDING_HOPFINDER_SCREEN',
    ) =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_ONBOARDING_NAVIGATOR',
        params: { screen },
      });
    return {
      openWelcome: () => open('PEKTO_ONBOARDING_WELCOME_SCREEN'),
      openFinder: () => open('PEKTO_ONBOARDING_HOPFINDER_SCREEN'),
    };
  }, [navigation]);
}
