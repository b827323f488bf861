import type { GetBasketContextQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getBasketContextDocument } from '../operations';
import { PEKTO_BASKET_CONTEXT_KEYS } from './queryKeys';
import { useIsPektoOpen } from './useIsPektoOpen';

/** What the cache holds of the basket context. */
export type PektoBasketContextRecord = GetBasketContextQuery & {
  /** A change of the handover is on its way: the server's answer may still be the old one. */
  isMutating?: boolean;
};

/** The server's summary of the customer's shop, handover and basket, or a part of it. */
export function useSelectPektoBasketContext<Selected>(
  select: (record: PektoBasketContextRecord) => Selected,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const isPektoOpen = useIsPektoOpen();
  return useCreateQuery({
    document: getBasketContextDocument,
    queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
    enabled: isPektoOpen && enabled,
    select,
  });
}
