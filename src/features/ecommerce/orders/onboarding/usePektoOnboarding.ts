import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { usePektoOnboardingCompleted } from '../state/accessors';
import { useHandoverPointId } from './useHandoverPointId';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Action = (handoverPointId: string) => void;

/** For actions that need a handover point: whoever has none is asked for one first, and the action follows. */
export function usePektoOnboarding() {
  const { openWelcome } = useOnboardingNavigation();
  const handoverPointId = useHandoverPointId();
  const { isPektoOnboardingCompleted: isCompleted } = usePektoOnboardingCompleted();
  const heldAction = useRef<Action>(undefined);
  const wasCompleted = useRef(isCompleted);

  useFocusEffect(
    useCallback(() => {
      if (!isCompleted) wasCompleted.current = false;
      if (wasCompleted.current || !isCompleted || !handoverPointId) return;
      wasCompleted.current = true;
      heldAction.current?.(handoverPointId);
    }, [handoverPointId, isCompleted]),
  );

  const ensurePektoOnboarding = useCallback(
    (action: Action) => {
      if (handoverPointId) {
        action(handoverPointId);
        return;
      }
      heldAction.current = action;
      openWelcome();
    },
    [handoverPointId, openWelcome],
  );
  return { ensurePektoOnboarding };
}
