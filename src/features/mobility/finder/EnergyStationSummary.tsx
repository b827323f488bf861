import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FailureState } from '@/ui/states/FailureState';
import { getEnergyStationIdentification, type Station } from '../stations/station';
import type { Distance } from '../stations/useDistance';
import { useEnergyStation } from '../stations/useEnergyStation';
import { ChargingLocationSummary } from './ChargingLocationSummary';
import { EnergyStationSummaryLoader } from './EnergyStationSummaryLoader';
import { FuelStationSummary } from './FuelStationSummary';

type Props = {
  energyStation: Station;
  distance: Distance;
  onCloseEnergyStationBottomSheet: () => void;
};

/** What can be had at a station, and the button that starts it. */
export function EnergyStationSummary({
  energyStation,
  distance,
  onCloseEnergyStationBottomSheet,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const { id, energyType } = getEnergyStationIdentification(energyStation);
  const { energyStationDetails, isError, refetch } = useEnergyStation({
    energyStationId: id,
    energyType,
  });
  const station = {
    energyStation,
    distance,
    onMobilityActivation: onCloseEnergyStationBottomSheet,
  };
  switch (energyStationDetails?.__typename) {
    case 'ChargingLocationDetails':
      return <ChargingLocationSummary {...station} details={energyStationDetails} />;
    case 'FuelLocationDetails':
      return <FuelStationSummary {...station} details={energyStationDetails} />;
    default:
      return isError ? (
        <View style={styles.failure}>
          <FailureState isPage={false} onRetry={refetch} contentStyle={styles.ground} />
        </View>
      ) : (
        <EnergyStationSummaryLoader energyType={energyType} />
      );
  }
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  /** The sheet is as high as its content, which here would take whatever there is. */
  failure: { height: 240 },
  ground: { backgroundColor: colors.colorNeutral000 },
}));
