import type { PektoLastOrderProductsQuery } from '@/api/schema';
import { PEKTO_LISTS_KEYS } from '@/features/ecommerce/basket';
import { pektoLastOrderProductsDocument } from '../operations';
import { PAGINATION_SIZE_LIMIT, useAllProductPages } from './useAllProductPages';

const getPage = (data: PektoLastOrderProductsQuery) => data.pektoLastOrderProducts;

export function usePektoLastOrderProducts({
  size = PAGINATION_SIZE_LIMIT,
  page = 1,
  fetchAllPages = false,
} = {}) {
  const { products: lastOrderProducts, ...query } = useAllProductPages({
    document: pektoLastOrderProductsDocument,
    queryKey: PEKTO_LISTS_KEYS.pektoLastOrderProducts,
    variables: { size, page },
    pageSize: size,
    getPage,
    fetchAllPages,
  });
  return { lastOrderProducts, ...query };
}
