import { useEffect, useEffectEvent } from 'react';
import { EnergyTransactionStatus } from '@/api/schema/enums';
import type { CompletedFuelling } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { useFuellingTransactionStatus } from './useFuellingTransactionStatus';

/**
 * Follows the fuelling of this device: notes what it came to, for the confirmation, and forgets it when it was
 * cancelled. The last status stays after the session has been closed: only with a `currentTransaction` is it about a
 * session that customers can return to.
 */
export function useHandleGetFuellingTransactionStatus() {
  const { currentTransaction, setCurrentCompletedTransactionStatus } =
    useCurrentEnergyTransaction();
  const { fuellingTransactionStatus, isUnknown, close } = useFuellingTransactionStatus();
  const isCanceled =
    fuellingTransactionStatus?.transactionStatus === EnergyTransactionStatus.Canceled;
  const isVoid = isUnknown || isCanceled;
  const completed =
    fuellingTransactionStatus?.__typename === 'FuelCompletedTransactionStatus'
      ? fuellingTransactionStatus
      : undefined;

  const forget = useEffectEvent(close);
  useEffect(() => {
    if (isVoid) forget();
  }, [isVoid]);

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
