import { useKeptState } from '@/navigation/useKeptState';
import type { ChargingStatus, CompletedCharging } from './chargingStatus';

/**
 * What the charging came to. Its confirmation closes the session, so that the map doesn't lead back to it; a page that
 * is loaded again still shows it.
 */
export function useCompletedCharging(status: ChargingStatus | undefined) {
  const [completed, keep] = useKeptState<CompletedCharging | null>('completed charging', null);
  if (
    status?.__typename === 'CompletedTransactionStatus' &&
    status.transactionId !== completed?.transactionId
  )
    keep(status);
  return completed;
}
