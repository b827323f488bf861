/*
 * Reads the basket context through the query cache and hands the caller the part that `select`
 * takes. `useSelectPektoBasket` waits for this answer, so holding it back holds back the basket
 * too.
 */
import type { GetBasketContextQuery } from '@/api/schema';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { getBasketContextDocument } from '../operations';
import { PEKTO_BASKET_CONTEXT_KEYS } from './queryKeys';
import { useIsPektoOpen } from './useIsPektoOpen';

const staleTime = freshInThisRun(TIME_ONE_MINUTE);

/** The server's summary of the customer's shop, handover and basket, or a part of it. */
export function useSelectPektoBasketContext<Selected>(
  select: (data: GetBasketContextQuery) => Selected,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const isPektoOpen = useIsPektoOpen();
  // A caller can switch the query off with `enabled`, but can't force it while `isPektoOpen` is
  // false.
  return useCreateQuery({
    document: getBasketContextDocument,
    queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
    enabled: isPektoOpen && enabled,
    staleTime,
    refetchOnWindowFocus: 'always',
    select,
  });
}
