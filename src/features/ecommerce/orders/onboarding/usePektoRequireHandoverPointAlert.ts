import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useKeptState } from '@/navigation/useKeptState';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Options = {
  /** Undefined while it isn't known. What the device remembers can be gone at the server. */
  hasSelectedHandoverPoint: boolean | undefined;
};

/** Asks for a handover point as soon as the screen is seen. Who comes back without one leaves the screen as well. */
export function usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint }: Options) {
  const navigation = useNavigation();
  const { openWelcome } = useOnboardingNavigation();
  const [hasAsked, setHasAsked] = useKeptState('hasAskedForHandoverPoint', false);
  useEffect(() => {
    if (hasSelectedHandoverPoint) setHasAsked(false);
  }, [hasSelectedHandoverPoint, setHasAsked]);
  useFrontEffect(hasSelectedHandoverPoint === false, () => {
    if (hasAsked) {
      navigation.goBack();
      return;
    }
    setHasAsked(true);
    openWelcome();
  });
}
