import type { GetPektoBasketQuery } from '@/api/schema';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { getPektoBasketDocument } from '../operations';
import { usePektoBasketContextHasShopSelected } from './basketContextSelectors';
import { PEKTO_BASKET_KEYS } from './queryKeys';
import { useIsPektoOpen } from './useIsPektoOpen';

const staleTime = freshInThisRun(TIME_ONE_HOUR);

/** The basket or a part of it. Whoever needs one line selects that line, and isn't drawn again for the others. */
export function useSelectPektoBasket<Selected>(
  select: (record: GetPektoBasketQuery) => Selected,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const isPektoOpen = useIsPektoOpen();
  const hasShop = usePektoBasketContextHasShopSelected();
  return useCreateQuery({
    document: getPektoBasketDocument,
    queryKey: PEKTO_BASKET_KEYS.pektoBasket,
    enabled: isPektoOpen && !!hasShop && enabled,
    staleTime,
    refetchOnWindowFocus: 'always',
    select,
  });
}
