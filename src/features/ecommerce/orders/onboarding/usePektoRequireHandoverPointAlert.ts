import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Options = {
  /** Undefined while it isn't known. */
  hasSelectedHandoverPoint: boolean | undefined;
};

/** Asks for a handover point as soon as the screen is seen. Who comes back without one leaves the screen as well. */
export function usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint }: Options) {
  const navigation = useNavigation();
  const { openWelcome } = useOnboardingNavigation();
  const hasAsked = useRef(false);
  /** The screen has been seen, and the answer is still to come. */
  const isDue = useRef(false);

  const ask = useEffectEvent((hasPoint: boolean | undefined) => {
    if (!isDue.current || hasPoint === undefined) return;
    isDue.current = false;
    if (hasPoint) return;
    if (hasAsked.current) {
      navigation.goBack();
      return;
    }
    hasAsked.current = true;
    openWelcome();
  });
  useScreenFocusEvent(() => {
    isDue.current = true;
    ask(hasSelectedHandoverPoint);
  });
  useEffect(() => ask(hasSelectedHandoverPoint), [hasSelectedHandoverPoint]);
}
