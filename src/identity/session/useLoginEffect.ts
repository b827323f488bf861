import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsUserRegistered } from './authAccessors';

/** Runs the callback when somebody signs in while the screen is shown. */
export function useLoginEffect(callback: () => void): void {
  const isRegistered = useIsUserRegistered();
  const wasRegistered = useRef(isRegistered);
  const tell = useEffectEvent(callback);
  useEffect(() => {
    if (isRegistered && !wasRegistered.current) tell();
    wasRegistered.current = isRegistered;
  }, [isRegistered]);
}
