import { useCallback, useEffect, useRef, useState } from 'react';
import { env } from '@/app/buildSettings';
import { useLocationPermission } from '@/app/device/useLocationPermission';
import { endWithin } from '@/app/helpers/endWithin';
import {
  getPosition,
  isEmulator,
  type Position,
  type PositionAccuracy,
  type PositionOptions,
} from '@/platform/position';
import { DEFAULT_LATITUDE, DEFAULT_LONGITUDE } from '@/ui/map/regions';

type Attempt = { currentLocation: Position | null; loading: boolean; isCompleted: boolean };

const NOT_STARTED: Attempt = { currentLocation: null, loading: false, isCompleted: false };

/** Where the customer is. It is asked when the screen opens, and again with `getLocation`, which answers it too. */
export function useLocation(
  accuracy: PositionAccuracy = 'highest',
  { isFresh }: PositionOptions = {},
) {
  const { validateLocationPermission } = useLocationPermission();
  const [attempt, setAttempt] = useState(NOT_STARTED);
  const running = useRef<Promise<Position | null>>(undefined);

  const getLocation = useCallback(() => {
    const locate = async () => {
      setAttempt((last) => ({ ...last, loading: true }));
      const isPermitted = (await validateLocationPermission()) === 'granted';
      const currentLocation = isPermitted ? await findPosition(accuracy, { isFresh }) : null;
      setAttempt({ currentLocation, loading: false, isCompleted: true });
      return currentLocation;
    };
    // Map and screen may ask at the same moment.
    running.current ??= locate().finally(() => (running.current = undefined));
    return running.current;
  }, [accuracy, isFresh, validateLocationPermission]);

  useEffect(() => void getLocation(), [getLocation]);

  const hasLocation = attempt.currentLocation !== null;
  return { ...attempt, hasLocation, couldFetchLocation: hasLocation, getLocation };
}

/** In milliseconds. Under a roof a phone may never find out. */
const LONGEST_WAIT = 15_000;

/** Without a position stores are listed without their distance: no reason for an error. */
async function findPosition(
  accuracy: PositionAccuracy,
  options: PositionOptions,
): Promise<Position | null> {
  if (env.isDebugBuild && isEmulator())
    return { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE };
  return (await endWithin(LONGEST_WAIT, getPosition(accuracy, options))) ?? null;
}
