import type { EnergyType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { getIsNearStation } from './action/actionButtonContent';
import { getEnergyStationIdentification } from './station';
import { useDistance, useOwnLocation } from './useDistance';
import { useEnergyStations } from './useEnergyStations';

/**
 * Whether the customer stands at the station, for the pages on which something starts there: they open again after a
 * reload or hours later, wherever the phone is by then. Undefined while we look.
 */
export function useIsNearStation(energyType: EnergyType, energyStationId: string | number) {
  const { t } = useTranslation();
  const { location } = useOwnLocation();
  const { energyStations, isLoading } = useEnergyStations({
    location: location ?? undefined,
    energyType,
    errorMessage: t('errors:EnergyStationFinder.EnergyStations.RequestFailed'),
  });
  const station = energyStations.find(
    (each) => getEnergyStationIdentification(each).id === String(energyStationId),
  );
  const distance = useDistance(location, station?.geoCoordinates);
  if (distance === undefined || isLoading) return undefined;
  return distance !== null && getIsNearStation(distance.distance);
}
