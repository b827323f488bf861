/*
 * Reads the basket through the query cache, once two other answers allow it: the service must be
 * open, and the basket context must be an initialised one. The context query therefore goes first,
 * and the basket query stays idle until then.
 */
import type { GetBasketContextQuery, GetPektoBasketQuery } from '@/api/schema';
import { allOf, toAnswer } from '@/app/cache/answer';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { getPektoBasketDocument } from '../operations';
import { getInitialisedContext } from './basketContext';
import { PEKTO_BASKET_KEYS } from './queryKeys';
import { useIsPektoOpen } from './useIsPektoOpen';
import { useSelectPektoBasketContext } from './useSelectPektoBasketContext';

const staleTime = freshInThisRun(TIME_ONE_HOUR);

/**
 * Reduces the context to a yes or no, so this hook needs nothing else of it.
 */
const selectHasShop = (context: GetBasketContextQuery) => !!getInitialisedContext(context);

/** The basket or a part of it. Whoever needs one line selects that line, and isn't drawn again for the others. */
export function useSelectPektoBasket<Selected>(select: (record: GetPektoBasketQuery) => Selected) {
  const isPektoOpen = useIsPektoOpen();
  const hasShop = toAnswer(useSelectPektoBasketContext(selectHasShop));
  // `'always'` asks again when the window regains focus, even while `staleTime` still counts the
  // basket as fresh.
  return useCreateQuery({
    document: getPektoBasketDocument,
    queryKey: PEKTO_BASKET_KEYS.pektoBasket,
    enabled: allOf(isPektoOpen, hasShop),
    staleTime,
    refetchOnWindowFocus: 'always',
    select,
  });
}
