import { useEffect, useState } from 'react';
import { useAppLifecycle } from '@/app/device/appLifecycle';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useReconnectionEffect } from '@/app/internet/useReconnectionEffect';
import { useAppStorageNumber } from '@/app/storage/useAppStorage';
import { hasRecovered, PATIENCE } from './pollingRecovery';

type Polling = {
  /** When the last good answer came. */
  lastUpdated: number;
  isFetching: boolean;
  isPollingEnabled: boolean;
};

/** True while the back end leaves a phone without answers that should have internet. Starts with the screen's focus. */
export function useSeamlessPayPollingStatus({
  lastUpdated,
  isFetching,
  isPollingEnabled,
}: Polling) {
  const [unresponsiveSince, setUnresponsiveSince] = useAppStorageNumber(
    'POLLING_UNRESPONSIVE_START_TIME',
  );
  const { isInternetReachable } = useInternetStatus();
  const isActive = useAppLifecycle() === 'active';
  const [focusedAt] = useState(Date.now);
  /** 0 while the internet has been there all the time. */
  const [reconnectedAt, setReconnectedAt] = useState(0);
  useReconnectionEffect(() => setReconnectedAt(Date.now()));

  const isWatching =
    isPollingEnabled && isInternetReachable && isActive && unresponsiveSince === null;
  useEffect(() => {
    if (!isWatching) return;
    const timer = setTimeout(() => setUnresponsiveSince(Date.now()), PATIENCE);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- whatever happens to the poll starts the time anew
  }, [isWatching, isFetching, lastUpdated, setUnresponsiveSince]);

  useEffect(() => {
    if (!isPollingEnabled || unresponsiveSince === null) return;
    const moments = { unresponsiveSince, lastUpdated, reconnectedAt, focusedAt, now: Date.now() };
    if (hasRecovered(moments)) setUnresponsiveSince(null);
  }, [
    isPollingEnabled,
    unresponsiveSince,
    lastUpdated,
    reconnectedAt,
    focusedAt,
    setUnresponsiveSince,
  ]);

  return isPollingEnabled && unresponsiveSince !== null;
}
