import type { PektoFilterBy, PektoOrderBy } from '@/api/schema';
import { allOf } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PROMOTIONS_KEYS,
  useBasketCatalogue,
  useHasCatalogue,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { useProductPages } from '../data/useProductPages';
import { pektoActionsForYouDocument } from '../operations';
import { getSearchPage } from './productSearchPage';

type Options = { orderBy?: PektoOrderBy; filterBy?: PektoFilterBy[] };

/** Products with a promotion of the loyalty card. */
export function usePektoActionsForYou(options: Options = {}) {
  const { isRefetching } = usePektoBasketContext();
  const catalogue = useBasketCatalogue();
  return useProductPages({
    document: pektoActionsForYouDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoActionsForYou,
    variables: { size: DEFAULT_PAGE_SIZE, ...catalogue, ...options },
    enabled: allOf(!isRefetching, useHasCatalogue()),
    getPage: getSearchPage,
  });
}
