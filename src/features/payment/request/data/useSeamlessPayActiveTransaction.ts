import type { SeamlessPayTransactionQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../../data/queryKeys';
import { seamlessPayTransactionDocument } from '../../operations';

const INTERVAL = 1_000;

/** Asks every second for one request, or without an id for the one that waits for the customer. */
export function useSeamlessPayActiveTransaction(
  variables: SeamlessPayTransactionQueryVariables,
  { enabled }: { enabled: boolean },
) {
  return useCreateQuery({
    document: seamlessPayTransactionDocument,
    variables,
    queryKey: PAYMENTS_SEAMLESS_PAY_KEYS.seamlessPayActiveTransaction,
    enabled,
    refetchInterval: INTERVAL,
    staleTime: 0,
    gcTime: 0,
    // After a restart it would show a request that may long be settled.
    meta: { isSecret: true },
  });
}
