import { useState } from 'react';
import { EnergyType } from '@/api/schema/enums';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { chargingTransactionStatusDocument } from '../operations';
import { useTransactionStatus } from '../session/useTransactionStatus';
import { getPollingInterval } from './chargingStatus';
import { MOBILITY_CHARGING_KEYS } from './queryKeys';

/**
 * Follows the charging session of this device. The last status stays after the session has been closed: only with a
 * `currentTransaction` is it about one that customers can return to.
 */
export function useChargingTransactionStatusPolling() {
  const [stoppingId, setStoppingId] = useState<string>();
  const { answer, refetch } = useTransactionStatus({
    energyType: EnergyType.Charge,
    document: chargingTransactionStatusDocument,
    queryKey: MOBILITY_CHARGING_KEYS.chargingTransactionStatus,
    getPollingInterval: (given) => getPollingInterval(given?.chargingTransactionStatus, stoppingId),
    isCanceled: (given) =>
      given.chargingTransactionStatus?.__typename === 'CanceledTransactionStatus',
    isEnabled: isMobilityEnabled().hasChargingStationsEnabled,
  });
  const transactionStatus = answer?.chargingTransactionStatus ?? undefined;
  return {
    transactionStatus,
    /** After a stop: the customer waits for it to show. */
    activateFastPolling() {
      setStoppingId(transactionStatus?.transactionId);
      void refetch();
    },
  };
}
