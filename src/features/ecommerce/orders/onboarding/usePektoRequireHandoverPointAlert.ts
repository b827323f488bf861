import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';

/** Asks for a handover point as soon as the screen is seen. Who comes back without one leaves the screen as well. */
export function usePektoRequireHandoverPointAlert({
  hasSelectedHandoverPoint,
}: {
  hasSelectedHandoverPoint: boolean;
}) {
  const navigation = useNavigation();
  const hasAsked = useRef(false);
  useScreenFocusEvent(() => {
    if (hasSelectedHandoverPoint) return;
    if (hasAsked.current) {
      navigation.goBack();
      return;
    }
    hasAsked.current = true;
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PEKTO_ONBOARDING_NAVIGATOR',
      params: { screen: 'PEKTO_ONBOARDING_WELCOME_SCREEN' },
    });
  });
}
