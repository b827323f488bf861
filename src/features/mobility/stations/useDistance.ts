import { useForegroundStateListener } from '@/app/device/useForegroundStateListener';
import { useLocation } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate } from '@/platform/map/mapTypes';
import { formatDistanceBetweenTwoCoordinates } from './distance';

/** From the customer to a station. Undefined while we look where the customer is, null when nobody can tell. */
export type Distance = ReturnType<typeof formatDistanceBetweenTwoCoordinates> | undefined;

/** Where the customer is at this moment. Who comes back from a navigation app has just driven up. */
export function useOwnLocation() {
  const { currentLocation, isCompleted, getLocation } = useLocation('highest', { isFresh: true });
  useForegroundStateListener(getLocation);
  return { location: isCompleted ? currentLocation : undefined, getLocation };
}

export function useDistance(from?: Coordinate | null, to?: Coordinate | null): Distance {
  const { t } = useTranslation();
  if (from === undefined) return undefined;
  return formatDistanceBetweenTwoCoordinates({
    coordinateA: from,
    coordinateB: to,
    kilometerUnit: t('Global.LengthUnits.Kilometer'),
    meterUnit: t('Global.LengthUnits.Meter'),
  });
}

/** The same on the page of a station. The map, which leads there, knows the distance already. */
export function useOwnDistance(station?: Coordinate | null, known?: Distance): Distance {
  const { location } = useOwnLocation();
  const measured = useDistance(location, station);
  return measured === undefined ? known : measured;
}
