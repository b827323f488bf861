import type { PektoFrequentlyPurchasedProductsQuery } from '@/api/schema';
import { PEKTO_LISTS_KEYS } from '@/features/ecommerce/basket';
import { pektoFrequentlyPurchasedProductsDocument } from '../operations';
import { PAGINATION_SIZE_LIMIT, useAllProductPages } from './useAllProductPages';

const getPage = (data: PektoFrequentlyPurchasedProductsQuery) =>
  data.pektoFrequentlyPurchasedProducts;

/** What the customer buys again and again. */
export function usePektoFrequentlyPurchasedProducts({
  size = PAGINATION_SIZE_LIMIT,
  page = 1,
  fetchAllPages = false,
} = {}) {
  const { products: frequentlyPurchasedProducts, ...query } = useAllProductPages({
    document: pektoFrequentlyPurchasedProductsDocument,
    queryKey: PEKTO_LISTS_KEYS.pektoFrequentlyPurchasedProducts,
    variables: { size, page },
    pageSize: size,
    getPage,
    fetchAllPages,
  });
  return { frequentlyPurchasedProducts, ...query };
}
