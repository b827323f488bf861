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
  const lastTransactions = data?.paymentTransactions?.dataTotal?.lastTransactions ?? NONE;
  return {
    // “Nothing paid yet” was true before the first payment: the new answer tells.
    isLoading: query.isFetching && lastTransactions.length === 0,
    isFailed: query.isError && !data,
    refetch: query.refetch,
    lastTransactions,
  };
}
