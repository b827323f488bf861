/*
 * Supplies the shared station button with what is particular to fuelling: the station's
 * availability, the mock switch for fuelling and the screen to open. There are two fuelling flows,
 * and a flag picks one at the press.
 */
import { useNavigation } from '@react-navigation/native';
import { EnergyType } from '@/api/schema/enums';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useIsMockFuellingV1ScenariosEnabled } from '@/app/configuration/useDebug';
import { useCurrentEnergyTransaction } from '../../state/useCurrentEnergyTransaction';
import type { Distance } from '../useDistance';
import { EnergyStationActionButton } from './EnergyStationActionButton';

type Props = {
  energyStationId: string;
  isStationAvailable: boolean;
  distance: Distance;
  onMobilityActivation?: () => void;
};

export function FuelStationActionButton({
  energyStationId,
  isStationAvailable,
  distance,
  onMobilityActivation,
}: Props) {
  const navigation = useNavigation();
  const isMocked = useIsMockFuellingV1ScenariosEnabled();
  const { currentTransaction } = useCurrentEnergyTransaction();
  // A session that is already running blocks a second one. allowsRemoteStart isn't passed, so the
  // shared button's default of true applies.
  return (
    <EnergyStationActionButton
      stationType={EnergyType.Fuel}
      distance={distance}
      isMocked={isMocked}
      isDisabled={currentTransaction !== null || !isStationAvailable}
      onMobilityActivation={onMobilityActivation}
      onAction={() => {
        // Read at the press and not while rendering, so the flag's value at that moment counts.
        if (isMobilityEnabled().hasFuellingV1Enabled) {
          navigation.navigate('FUELLING_V1_NAVIGATOR', {
            screen: 'FUELLING_SESSION_SCREEN',
            params: { energyStationId },
          });
        } else {
          // This flow isn't told the station: it only learns that fuelling shall start.
          navigation.navigate('FUELLING_NAVIGATOR', {
            screen: 'FUELLING_HOMEPAGE_SCREEN',
            params: { startFuelling: true },
          });
        }
      }}
    />
  );
}
