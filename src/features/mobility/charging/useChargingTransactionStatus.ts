import { EnergyType } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { chargingTransactionStatusDocument } from '../operations';
import { isUnknownSession, useFollowedTransaction } from '../session/useFollowedTransaction';
import type { ChargingStatus } from './chargingStatus';
import { MOBILITY_CHARGING_KEYS } from './queryKeys';

type Options = {
  /** In milliseconds; 0 ends it. */
  pollingInterval: (status?: ChargingStatus) => number;
};

/** What the server says about the charging session of this device, asked for again and again. */
export function useChargingTransactionStatus({ pollingInterval }: Options) {
  const { transactionId, isOpen, close } = useFollowedTransaction(EnergyType.Charge);
  const isFollowed = isOpen && isMobilityEnabled().hasChargingStationsEnabled;
  const { data, error, refetch } = useCreateQuery({
    document: chargingTransactionStatusDocument,
    queryKey: MOBILITY_CHARGING_KEYS.chargingTransactionStatus,
    variables: { transactionId },
    enabled: ({ state }) =>
      isFollowed && pollingInterval(state.data?.chargingTransactionStatus ?? undefined) > 0,
    refetchInterval: ({ state }) =>
      pollingInterval(state.data?.chargingTransactionStatus ?? undefined),
    staleTime: 0,
    meta: { isPassing: true },
  });
  const isUnknown = isUnknownSession(error);
  return {
    transactionStatus: isUnknown ? undefined : (data?.chargingTransactionStatus ?? undefined),
    isUnknown,
    refetch,
    close,
  };
}
