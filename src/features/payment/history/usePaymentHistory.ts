/*
 * Fetches the payments and derives the brands from them, for the history screen and its filter
 * screen alike.
 */
import { useMemo } from 'react';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { getPaymentDataPerMonthDocument } from '../operations';
import { getCommerceIds } from './filterHistory';

/** All payments, by month, and the brands among them. */
export function usePaymentHistory() {
  const query = useCreateQuery({
    document: getPaymentDataPerMonthDocument,
    queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentDataPerMonth,
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  const months = data?.paymentTransactions?.dataPerMonth;
  // A bare fallback would be a new array at each render without data, and rerun the memos that
  // depend on it.
  const history = useMemo(() => months ?? [], [months]);
  const filters = useMemo(() => getCommerceIds(history), [history]);
  // A failed refetch leaves payments that are already there on the screen.
  return { history, filters, isLoading, isFailed: isError && !data, refetch };
}
