/*
 * Calls back when the internet turns from unreachable to reachable, keeping the last state in a
 * ref. A status that isn't known yet counts as unreachable, so the first connection after it calls
 * back too.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useInternetStatus } from './InternetStatusProvider';

/** Runs the callback each time the internet is back. */
export function useReconnectionEffect(callback: () => void): void {
  const { isInternetReachable } = useInternetStatus();
  const wasReachable = useRef(isInternetReachable);
  const tell = useEffectEvent(callback);
  useEffect(() => {
    if (isInternetReachable && !wasReachable.current) tell();
    wasReachable.current = isInternetReachable;
  }, [isInternetReachable]);
}
