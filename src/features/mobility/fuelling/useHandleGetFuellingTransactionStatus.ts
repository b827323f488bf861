import { useEffect, useEffectEvent } from 'react';
import type { GetFuellingTransactionStatusQuery } from '@/api/schema';
import { EnergyTransactionStatus, EnergyType } from '@/api/schema/enums';
import { getFuellingTransactionStatusDocument } from '../operations';
import { useTransactionStatus } from '../session/useTransactionStatus';
import type { CompletedFuelling } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { takeStatusHeaders } from './fuellingMockScenarios';
import { MOBILITY_FUELLING_V1_KEYS } from './queryKeys';

const POLLING_INTERVAL = 5_000;
const { Canceled, Completed } = EnergyTransactionStatus;

const readStatus = (answer?: GetFuellingTransactionStatusQuery) =>
  answer?.fuellingTransactionStatus?.transactionStatus;

/**
 * Follows the fuelling of this device, and notes what it came to for the confirmation. The last status stays after the
 * session has been closed: only with a `currentTransaction` is it about one that customers can return to.
 */
export function useHandleGetFuellingTransactionStatus() {
  const { answer, isVoid } = useTransactionStatus({
    energyType: EnergyType.Fuel,
    document: getFuellingTransactionStatusDocument,
    queryKey: MOBILITY_FUELLING_V1_KEYS.getFuellingTransactionStatus,
    getHeaders: takeStatusHeaders,
    getPollingInterval: (given) =>
      [Canceled, Completed].some((end) => end === readStatus(given)) ? 0 : POLLING_INTERVAL,
    isCanceled: (given) => readStatus(given) === Canceled,
  });
  const fuellingTransactionStatus = answer?.fuellingTransactionStatus ?? undefined;
  const completed =
    fuellingTransactionStatus?.__typename === 'FuelCompletedTransactionStatus'
      ? fuellingTransactionStatus
      : undefined;

  const { currentTransaction, setCurrentCompletedTransactionStatus } =
    useCurrentEnergyTransaction();
  const note = useEffectEvent((status: CompletedFuelling) => {
    // A late look must not bring back what the customer has closed.
    if (status.transactionId === currentTransaction?.transactionId)
      setCurrentCompletedTransactionStatus(status);
  });
  useEffect(() => {
    if (completed) note(completed);
  }, [completed]);

  return { fuellingTransactionStatus, isFuellingSessionActive: !isVoid };
}
