import { useMemo } from 'react';
import { allOf } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PROMOTIONS_KEYS,
  useBasketCatalogue,
  useHasCatalogue,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { useProductPages } from '../data/useProductPages';
import { pektoFreeProductsForYouDocument } from '../operations';
import { groupFreeProducts } from './groupFreeProducts';
import { getSearchPage } from './productSearchPage';

/** What the web shop gives away. */
export function usePektoFreeProductsForYou() {
  const { isRefetching } = usePektoBasketContext();
  const catalogue = useBasketCatalogue();
  const pages = useProductPages({
    document: pektoFreeProductsForYouDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoFreeProductsForYou,
    variables: { size: DEFAULT_PAGE_SIZE, ...catalogue },
    enabled: allOf(!isRefetching, useHasCatalogue()),
    getPage: getSearchPage,
  });
  const groups = useMemo(() => groupFreeProducts(pages.products), [pages.products]);
  return { ...pages, groups };
}
