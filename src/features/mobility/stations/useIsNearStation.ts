import type { EnergyType } from '@/api/schema/enums';
import type { Answer } from '@/app/cache/answer';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate } from '@/platform/map/mapTypes';
import { getIsNearStation } from './action/actionButtonContent';
import { getDistance } from './distance';
import { getEnergyStationIdentification } from './station';
import { useOwnLocation } from './useDistance';
import { useEnergyStations } from './useEnergyStations';

/**
 * Whether the customer stands at the station, for the pages on which something starts there: they open again after a
 * reload or hours later, wherever the phone is by then. `lookAgain` tells it of this very moment.
 */
export function useIsNearStation(energyType: EnergyType, energyStationId: string | number) {
  const { t } = useTranslation();
  const { location, getLocation } = useOwnLocation();
  const { energyStations, isSearching, hasFailed, refetch } = useEnergyStations({
    location: location ?? undefined,
    energyType,
    errorMessage: t('errors:EnergyStationFinder.EnergyStations.RequestFailed'),
  });
  const place = energyStations.find(
    (each) => getEnergyStationIdentification(each).id === String(energyStationId),
  )?.geoCoordinates;
  const isNear = (customer: Coordinate) =>
    Boolean(place && getIsNearStation(getDistance(customer, place)));

  const tell = (): Answer<boolean> => {
    if (location === undefined) return { is: 'unknown' };
    if (location === null) return { is: 'failed', retry: getLocation };
    if (!place && isSearching) return { is: 'unknown' };
    if (!place && hasFailed) return { is: 'failed', retry: refetch };
    // A station that isn't among those around the customer is farther away than all of them.
    return { is: 'some', value: isNear(location) };
  };
  const lookAgain = async () => {
    const customer = await getLocation();
    return customer !== null && isNear(customer);
  };
  return { isNear: tell(), isLocated: location !== null, lookAgain };
}
