import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { getPollingInterval } from './chargingStatus';
import { useChargingTransactionStatus } from './useChargingTransactionStatus';

/**
 * Follows the charging session of this device, and forgets it when it was cancelled. The last status stays after the
 * session has been closed: only with a `currentTransaction` is it about a session that customers can return to.
 */
export function useChargingTransactionStatusPolling() {
  const { currentTransaction } = useCurrentEnergyTransaction();
  const [stoppingId, setStoppingId] = useState<string>();
  const { transactionStatus, isUnknown, refetch, close } = useChargingTransactionStatus({
    pollingInterval: (status) =>
      getPollingInterval(status, status !== undefined && status.transactionId === stoppingId),
  });

  const isVoid = isUnknown || transactionStatus?.__typename === 'CanceledTransactionStatus';
  const forget = useEffectEvent(close);
  useEffect(() => {
    if (isVoid) forget();
  }, [isVoid]);

  return {
    transactionStatus,
    /** After a stop: the customer waits for it to show. */
    activateFastPolling() {
      setStoppingId(currentTransaction?.transactionId);
      void refetch();
    },
  };
}
