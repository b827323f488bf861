import type { ChargingTransactionStatusQuery } from '@/api/schema';

/** How a charging session stands; its `__typename` tells the states apart. */
export type ChargingStatus = NonNullable<
  ChargingTransactionStatusQuery['chargingTransactionStatus']
>;

type Name = ChargingStatus['__typename'];
export type ChargingStatusOf<Wanted extends Name> = Extract<ChargingStatus, { __typename: Wanted }>;
export type InProgressCharging = ChargingStatusOf<'InProgressTransactionStatus'>;
export type CompletedCharging = ChargingStatusOf<'CompletedTransactionStatus'>;

const SOON = 5_000;
const WHILE_CHARGING = 20_000;

/** After how many milliseconds the status is asked for again; 0 once nothing changes any more. */
export function getPollingInterval(status?: ChargingStatus | null, stoppingId?: string): number {
  switch (status?.__typename) {
    case 'InProgressTransactionStatus':
      return status.transactionId === stoppingId ? SOON : WHILE_CHARGING;
    case 'CompletedTransactionStatus':
    case 'CanceledTransactionStatus':
      return 0;
    default:
      return SOON;
  }
}
