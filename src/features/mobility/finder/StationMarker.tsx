import { memo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate } from '@/platform/map/mapTypes';
import { getStationName, type Station } from '../stations/station';
import { PetravaMarker } from './PetravaMarker';

type Props = {
  /** The map sorts its markers by it. */
  coordinate: Coordinate;
  station: Station;
  isSelected: boolean;
  onPress: (station: Station) => void;
};

/** The operator's own charging points bear its logo. */
const OWN_OPERATOR = 'PETRAVA 24';

export const StationMarker = memo(function StationMarker({
  coordinate,
  station,
  isSelected,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const isFuel = station.__typename === 'FuelStation';
  // A screen reader would spell what stands in capitals.
  const address = station.address?.toLowerCase();
  const description =
    address &&
    t(
      `accessibility:EnergyStationFinder.MapMarker.${isFuel ? 'Fueling' : 'Charging'}.Description`,
      {
        address,
      },
    );
  return (
    <PetravaMarker
      coordinate={coordinate}
      identifier={station.id}
      title={getStationName(station).toLowerCase()}
      description={description || undefined}
      icon={
        isFuel || station.operatorName === OWN_OPERATOR ? 'LogoMinimalPetrava24' : 'FuelCharging'
      }
      isAvailable={isFuel || station.isAvailable !== false}
      isSelected={isSelected}
      onPress={() => onPress(station)}
    />
  );
});
