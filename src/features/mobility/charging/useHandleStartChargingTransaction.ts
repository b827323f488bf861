import { useNavigation } from '@react-navigation/native';
import type { GetChargingPlugsOverviewQuery } from '@/api/schema';
import { EnergyType, type ChargingConnectorType } from '@/api/schema/enums';
import { InDoubtError } from '@/app/cache/doOnce';
import { useSendOperation } from '@/app/cache/useRequest';
import { useIsChargingTransactionMocked } from '@/app/configuration/useDebug';
import { createLogger } from '@/app/logging/logger';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { startChargingTransactionDocument } from '../operations';
import { useStartTransaction } from '../session/useStartTransaction';
import { mockedStartChargingTransactionIds } from '../stations/useChargingPlugsOverview';
import { MOBILITY_CHARGING_KEYS } from './queryKeys';

type Details = NonNullable<GetChargingPlugsOverviewQuery['energyStationDetails']>;
export type ChargingLocation = Extract<Details, { __typename: 'ChargingLocationDetails' }>;
export type ChargingPlug = NonNullable<ChargingLocation['plugs']>[number];

type Options = {
  energyStationId: string | number;
  selectedPlug: ChargingPlug | null;
  connectorType?: ChargingConnectorType;
  onNext: () => void;
};

const logger = createLogger('⚡️ Charging');

/** Begins to charge at the chosen plug. */
export function useHandleStartChargingTransaction({
  energyStationId,
  selectedPlug,
  connectorType,
  onNext,
}: Options) {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const request = useSendOperation();
  const isMocked = useIsChargingTransactionMocked();

  const { startTransaction, isStartingTransaction } = useStartTransaction({
    mutationKey: MOBILITY_CHARGING_KEYS.startChargingTransaction,
    async send(start, encryptedDeviceUniqueId) {
      logger.info('Starting charging transaction');
      const place = { plugId: start.outletId, energyStationId: start.energyStationId };
      const { startChargingTransaction } = await request(startChargingTransactionDocument, {
        ...(isMocked ? mockedStartChargingTransactionIds : place),
        encryptedDeviceUniqueId,
        appSignature: getTechnicalContext(),
      });
      return startChargingTransaction?.transactionId;
    },
    onStarted: onNext,
    onFailed: (error) =>
      showOutcome(() =>
        navigation.navigate('CHARGING_SESSION_ERROR_SCREEN', {
          energyStationId,
          connectorType,
          errorType: error instanceof InDoubtError ? 'startInDoubt' : 'startFailed',
        }),
      ),
  });

  const handleStartTransaction = () => {
    if (!selectedPlug?.id) return;
    void startTransaction({
      outletId: selectedPlug.id,
      activatedSocketLabel: selectedPlug.plugLabel ?? '',
      energyStationId: String(energyStationId),
      energyType: EnergyType.Charge,
    });
  };
  return { handleStartTransaction, isStartingTransaction };
}
