import { useMutation } from '@tanstack/react-query';
import { useSendOperation } from '@/app/cache/useRequest';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { stopChargingTransactionDocument } from '../operations';
import { sendOnce } from '../session/sendOnce';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { MOBILITY_CHARGING_KEYS } from './queryKeys';

type Options = { onSuccessStopTransaction: () => void; onErrorStopTransaction: () => void };

/** Ends the charging. It can be tried until it has worked. */
export function useChargingStopTransaction({
  onSuccessStopTransaction,
  onErrorStopTransaction,
}: Options) {
  const request = useSendOperation();
  const { currentTransaction } = useCurrentEnergyTransaction();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: MOBILITY_CHARGING_KEYS.stopChargingTransaction,
    mutationFn: (transactionId: string) =>
      sendOnce(() => request(stopChargingTransactionDocument, { transactionId })),
  });

  const stopCurrentTransaction = useOneAtATime(async () => {
    if (!currentTransaction?.transactionId) return;
    try {
      await mutateAsync(currentTransaction.transactionId);
    } catch {
      onErrorStopTransaction();
      return;
    }
    onSuccessStopTransaction();
  });
  return { stopCurrentTransaction, isTransactionStopping: isPending };
}
