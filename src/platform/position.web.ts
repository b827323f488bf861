import type { Position, PositionAccuracy, PositionOptions } from './position';

export type { Position, PositionAccuracy, PositionOptions } from './position';

/** A computer without a receiver may never answer by itself. */
const LONGEST_WAIT = 10_000;

export const getPosition = (
  accuracy: PositionAccuracy,
  { isFresh = false }: PositionOptions = {},
): Promise<Position> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      {
        enableHighAccuracy: accuracy === 'highest',
        maximumAge: isFresh ? 0 : 60_000,
        timeout: LONGEST_WAIT,
      },
    ),
  );

export const isEmulator = () => false;
