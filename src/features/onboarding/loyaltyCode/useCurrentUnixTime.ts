import { useCallback, useState } from 'react';
import { getCurrentUnixTime } from '@/app/dates/unixTime';
import { useForegroundStateListener } from '@/app/device/useForegroundStateListener';

/**
 * The time at which the caller appeared. It moves on only when the app returns to the foreground after the interval
 * (in milliseconds): a code must not change while it is being scanned.
 */
export function useCurrentUnixTime({ refreshInterval = 0 } = {}): number {
  const [held, setHeld] = useState(getCurrentUnixTime);
  const renew = useCallback(() => {
    const now = getCurrentUnixTime();
    setHeld((before) => (now >= before + refreshInterval / 1000 ? now : before));
  }, [refreshInterval]);
  useForegroundStateListener(renew);
  return held;
}
