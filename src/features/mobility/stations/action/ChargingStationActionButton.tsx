/*
 * Decides whether charging can start at this location and leaves the button itself to
 * EnergyStationActionButton. It adds what is particular to charging: both feature flags, a free
 * plug, and whether the station can be started remotely. A press opens the charging session with
 * the station and, if given, the plug type.
 */
import { useNavigation } from '@react-navigation/native';
import { type ChargingConnectorType, EnergyType } from '@/api/schema/enums';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useIsChargingTransactionMocked } from '@/app/configuration/useDebug';
import { useCurrentEnergyTransaction } from '../../state/useCurrentEnergyTransaction';
import type { ChargingDetails } from '../station';
import type { Distance } from '../useDistance';
import { EnergyStationActionButton } from './EnergyStationActionButton';

type Props = {
  energyStationId: string;
  chargingDetails: ChargingDetails;
  distance: Distance;
  /** Only plugs of this type shall be offered. */
  connectorType?: ChargingConnectorType;
  onMobilityActivation?: () => void;
};

export function ChargingStationActionButton({
  energyStationId,
  chargingDetails,
  distance,
  connectorType,
  onMobilityActivation,
}: Props) {
  const navigation = useNavigation();
  const isMocked = useIsChargingTransactionMocked();
  const { currentTransaction } = useCurrentEnergyTransaction();
  const { hasMobilityOnboardingEnabled, hasChargingSessionEnabled } = isMobilityEnabled();
  // Either flag being off removes the button altogether. The return has to stay below the hooks,
  // which must run in the same order on every render.
  if (!hasMobilityOnboardingEnabled || !hasChargingSessionEnabled) return null;

  // Looks at all groups, also when connectorType is given. Without a list of connectors the result
  // is undefined, which disables the button.
  const hasFreePlug = chargingDetails.connectors?.some((group) => group.hasAvailableConnectors);
  return (
    <EnergyStationActionButton
      stationType={EnergyType.Charge}
      distance={distance}
      isMocked={isMocked}
      allowsRemoteStart={chargingDetails.allowsRemoteStart ?? false}
      isDisabled={currentTransaction !== null || !hasFreePlug}
      onMobilityActivation={onMobilityActivation}
      onAction={() =>
        navigation.navigate('CHARGING_NAVIGATOR', {
          screen: 'CHARGING_SESSION_SCREEN',
          params: { energyStationId, connectorType },
        })
      }
    />
  );
}
