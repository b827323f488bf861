import { useMemo } from 'react';
import { mapAnswer } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PROMOTIONS_KEYS,
  useBasketCatalogue,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { useProductPages } from '../data/useProductPages';
import { pektoFreeProductsForYouDocument } from '../operations';
import { groupFreeProducts } from './groupFreeProducts';
import { getSearchPage } from './productSearchPage';

/** What the web shop gives away. */
export function usePektoFreeProductsForYou() {
  const { isRefetching } = usePektoBasketContext();
  const pages = useProductPages({
    document: pektoFreeProductsForYouDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoFreeProductsForYou,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      size: DEFAULT_PAGE_SIZE,
      ...catalogue,
    })),
    enabled: !isRefetching,
    getPage: getSearchPage,
  });
  const groups = useMemo(() => groupFreeProducts(pages.products), [pages.products]);
  return { ...pages, groups };
}
