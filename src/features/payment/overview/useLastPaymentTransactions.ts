import type { PaymentTransactionFragment } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { useIsPaymentEnabled } from '../data/useIsPaymentEnabled';
import { getLastPaymentTransactionsDocument } from '../operations';

const error = new APIError();
const NONE: PaymentTransactionFragment[] = [];

/** The most recent payments, as many as the server thinks useful. */
export function useLastPaymentTransactions() {
  const { data, ...query } = useCreateQuery({
    document: getLastPaymentTransactionsDocument,
    queryKey: PAYMENTS_YELTO_PAY_KEYS.lastPaymentTransactions,
    enabled: useIsPaymentEnabled(),
    meta: { error },
  });
  return {
    isLoading: query.isLoading,
    isFailed: query.isError && !data,
    refetch: query.refetch,
    lastTransactions: data?.paymentTransactions?.dataTotal?.lastTransactions ?? NONE,
  };
}
