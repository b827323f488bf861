import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Options = {
  /** Undefined while it isn't known. What the device remembers can be gone at the server. */
  hasSelectedHandoverPoint: boolean | undefined;
};

/** Asks for a handover point as soon as the screen is seen. Who comes back without one leaves the screen as well. */
export function usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint }: Options) {
  const navigation = useNavigation();
  const { openWelcome } = useOnboardingNavigation();
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasSelectedHandoverPoint) hasAsked.current = false;
  }, [hasSelectedHandoverPoint]);
  useFrontEffect(hasSelectedHandoverPoint === false, () => {
    if (hasAsked.current) {
      navigation.goBack();
      return;
    }
    hasAsked.current = true;
    openWelcome();
  });
}
