import { useQueryClient } from '@tanstack/react-query';
import { EnergyType } from '@/api/schema/enums';
import { InDoubtError } from '@/app/cache/doOnce';
import { useSendOperation } from '@/app/cache/useRequest';
import { useIsMockFuellingV1ScenariosEnabled } from '@/app/configuration/useDebug';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { startFuellingTransactionDocument } from '../operations';
import { useStartTransaction } from '../session/useStartTransaction';
import { IN_DOUBT, useErrorTranslationValues } from './FuellingErrorBottomSheet';
import { trackStartFuellingTransactionError } from './fuellingEvents';
import { getStartHeaders, resetMockGenerators } from './fuellingMockScenarios';
import type { FuelPump } from './fuelPump';
import { MOBILITY_FUELLING_V1_KEYS } from './queryKeys';
import { fromBFFErrorToStartFuellingTransactionError } from './startErrors';
import { useFindFuelling } from './useFindFuelling';
import { useShowFuellingError } from './useShowFuellingError';

type Options = { energyStationId: string; selectedPump: FuelPump | null; onNext: () => void };

/** Activates the chosen pump. */
export function useHandleStartFuellingTransaction({
  energyStationId,
  selectedPump,
  onNext,
}: Options) {
  const client = useQueryClient();
  const isMocked = useIsMockFuellingV1ScenariosEnabled();
  const getTexts = useErrorTranslationValues();
  const showError = useShowFuellingError();
  const showOutcome = useShowOutcome();
  const pumpLabel = selectedPump?.label ?? '';

  const request = useSendOperation(() => getStartHeaders(selectedPump?.id ?? ''));
  const lookUp = useFindFuelling();
  const { startTransaction, isStartingTransaction } = useStartTransaction({
    mutationKey: MOBILITY_FUELLING_V1_KEYS.startFuellingTransaction,
    lookUp,
    async send({ outletId, ...place }, encryptedDeviceUniqueId) {
      const { startFuellingTransaction } = await request(startFuellingTransactionDocument, {
        pumpId: outletId,
        energyStationId: place.energyStationId,
        encryptedDeviceUniqueId,
        appSignature: getTechnicalContext(),
      });
      if (!isMocked) return startFuellingTransaction?.transactionId;
      // A played session has the name of what it plays, and begins from its first answer.
      resetMockGenerators();
      client.removeQueries({
        queryKey: MOBILITY_FUELLING_V1_KEYS.getFuellingTransactionStatus({
          transactionId: outletId,
        }),
      });
      return outletId;
    },
    onStarted: onNext,
    onFailed(error) {
      const reason = fromBFFErrorToStartFuellingTransactionError(
        getFirstErrorExtensions(error)?.type,
      );
      const errorType = error instanceof InDoubtError ? IN_DOUBT : reason;
      showOutcome(() => {
        trackStartFuellingTransactionError(reason, getTexts({ errorType, pumpLabel }).buttonTitle);
        showError(errorType, pumpLabel);
      });
    },
  });

  const handleStartFuellingTransaction = () => {
    if (!selectedPump) return;
    void startTransaction({
      outletId: selectedPump.id,
      activatedSocketLabel: pumpLabel,
      energyStationId,
      energyType: EnergyType.Fuel,
    });
  };
  return { handleStartFuellingTransaction, isStartingFuellingTransaction: isStartingTransaction };
}
