import { useCallback } from 'react';
import type { GetFuellingTransactionStatusQuery } from '@/api/schema';
import { EnergyTransactionStatus, EnergyType } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getFuellingTransactionStatusDocument } from '../operations';
import { isUnknownSession, useFollowedTransaction } from '../session/useFollowedTransaction';
import { takeStatusHeaders } from './fuellingMockScenarios';
import { MOBILITY_FUELLING_V1_KEYS } from './queryKeys';

const POLLING_INTERVAL = 5_000;

const isOver = (answer?: GetFuellingTransactionStatusQuery) => {
  const status = answer?.fuellingTransactionStatus?.transactionStatus;
  return (
    status === EnergyTransactionStatus.Completed || status === EnergyTransactionStatus.Canceled
  );
};

/** What the server says about the fuelling of this device, asked for until it has ended. */
export function useFuellingTransactionStatus() {
  const { transactionId, isOpen, close } = useFollowedTransaction(EnergyType.Fuel);
  const { data, error } = useCreateQuery({
    document: getFuellingTransactionStatusDocument,
    queryKey: MOBILITY_FUELLING_V1_KEYS.getFuellingTransactionStatus,
    variables: { transactionId },
    getHeaders: useCallback(() => takeStatusHeaders(transactionId), [transactionId]),
    enabled: ({ state }) => isOpen && !isOver(state.data),
    refetchInterval: POLLING_INTERVAL,
    staleTime: 0,
    meta: { isPassing: true },
  });
  const isUnknown = isUnknownSession(error);
  return {
    fuellingTransactionStatus: isUnknown
      ? undefined
      : (data?.fuellingTransactionStatus ?? undefined),
    isUnknown,
    close,
  };
}
