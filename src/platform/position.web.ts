import type { Position, PositionAccuracy } from './position';

export type { Position, PositionAccuracy } from './position';

/** A computer without a receiver may never answer by itself. */
const LONGEST_WAIT = 10_000;

export const getPosition = (accuracy: PositionAccuracy): Promise<Position> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      {
        enableHighAccuracy: accuracy === 'highest',
        maximumAge: 60_000,
        timeout: LONGEST_WAIT,
      },
    ),
  );

export const isEmulator = () => false;
