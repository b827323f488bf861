import { useForegroundStateListener } from '@/app/device/useForegroundStateListener';
import { useLocation } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate } from '@/platform/map/mapTypes';
import { formatDistanceBetweenTwoCoordinates } from './distance';

/** From the customer to a station. Undefined while we look where the customer is, null when nobody can tell. */
export type Distance = ReturnType<typeof formatDistanceBetweenTwoCoordinates> | undefined;

/** What the page of a station gets from the map. */
export type StationPlace = {
  coordinates?: Coordinate | null;
  /** As the map knows it, until the page has looked itself. */
  distance?: Distance;
};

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

export function useOwnDistance({ coordinates, distance }: StationPlace): Distance {
  const { location } = useOwnLocation();
  const measured = useDistance(location, coordinates);
  return measured === undefined ? distance : measured;
}
