import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { FuelStationActionButton } from '../stations/action/FuelStationActionButton';
import {
  type FuelDetails,
  getEnergyStationIdentification,
  type Station,
} from '../stations/station';
import type { Distance } from '../stations/useDistance';
import { EnergyStationSummaryHeader } from './EnergyStationSummaryHeader';

type Props = {
  energyStation: Station;
  details: FuelDetails;
  distance: Distance;
  onMobilityActivation: () => void;
};

export function FuelStationSummary({
  energyStation,
  details,
  distance,
  onMobilityActivation,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { id: fuelStationId } = getEnergyStationIdentification(energyStation);
  const isAvailable = details.isAvailable ?? false;
  return (
    <>
      <EnergyStationSummaryHeader
        name={details.name ?? ''}
        distance={distance}
        address={details.address}
        stationIcon="ShopPetrava24"
        onPress={() =>
          navigation.navigate('FUELLING_STATION_DETAILS', {
            fuelStationId,
            coordinates: energyStation.geoCoordinates,
            distance,
          })
        }
      >
        {!isAvailable && (
          <Text.Subtext style={styles.closed}>{t('Global.Places.TempClosed')}</Text.Subtext>
        )}
      </EnergyStationSummaryHeader>
      <FuelStationActionButton
        energyStationId={fuelStationId}
        isStationAvailable={isAvailable}
        distance={distance}
        onMobilityActivation={onMobilityActivation}
      />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  closed: { color: colors.errorForeground },
}));
