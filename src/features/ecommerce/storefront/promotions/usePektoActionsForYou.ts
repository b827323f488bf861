import type { PektoFilterBy, PektoOrderBy } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PROMOTIONS_KEYS,
  useBasketCatalogue,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { useProductPages } from '../data/useProductPages';
import { pektoActionsForYouDocument } from '../operations';
import { getSearchPage } from './productSearchPage';

type Options = { orderBy?: PektoOrderBy; filterBy?: PektoFilterBy[] };

/** Products with a promotion of the loyalty card. */
export function usePektoActionsForYou(options: Options = {}) {
  const { isRefetching } = usePektoBasketContext();
  return useProductPages({
    document: pektoActionsForYouDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoActionsForYou,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      size: DEFAULT_PAGE_SIZE,
      ...catalogue,
      ...options,
    })),
    enabled: !isRefetching,
    getPage: getSearchPage,
  });
}
