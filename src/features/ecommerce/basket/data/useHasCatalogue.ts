import type { GetBasketContextQuery } from '@/api/schema';
import { type Answer, toAnswer } from '@/app/cache/answer';
import { getInitialisedContext } from './basketContext';
import { useSelectPektoBasketContext } from './useSelectPektoBasketContext';

const selectHasCatalogue = (context: GetBasketContextQuery) =>
  Boolean(getInitialisedContext(context)?.catalogId);

/**
 * For the `enabled` of what is asked of the customer's catalogue. Without the basket's context nobody knows that
 * catalogue: the products are on their way or have failed then, and aren't none.
 */
export const useHasCatalogue = (): Answer<boolean> =>
  toAnswer(useSelectPektoBasketContext(selectHasCatalogue));
