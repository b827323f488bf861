/*
 * Reads both codes through the query cache and flattens them beside the loading and error state.
 * savePromoCode changes the same cache entry, so a requested code appears here too.
 */
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { formatDate } from '@/app/dates/formatDate';
import { mobilityPromoCodeDocument } from '../operations';
import { MOBILITY_PROMOCODE_KEYS } from './queryKeys';

/** The code that makes each fuelling cheaper, and the one that was asked for in its place. */
export function useMobilityPromoCode() {
  const query = useCreateQuery({
    document: mobilityPromoCodeDocument,
    queryKey: MOBILITY_PROMOCODE_KEYS.mobilityPromoCode,
    meta: { error: new APIError({ withUserFeedback: true }) },
  });
  // The empty object keeps the destructuring from failing before there is an answer, or when the
  // answer is null.
  const { promoCode, pendingPromoCodeInfo } = query.data?.mobilityPromoCode ?? {};
  // `||` turns null and an empty string alike into undefined, so callers can simply test whether a
  // code is there.
  return {
    ...getAnswerState(query),
    activePromoCode: promoCode || undefined,
    pendingPromoCode: pendingPromoCodeInfo?.promoCode || undefined,
    pendingPromoCodeDate: formatDate(pendingPromoCodeInfo?.requestedDate, { format: 'dd/MM/yyyy' }),
  };
}
