import type { PektoFilterBy, PektoOrderBy, PektoProductsByCategoryIdQuery } from '@/api/schema';
import { PektoFilterByPromoType } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { PEKTO_ASSORTMENT_KEYS, useBasketCatalogue } from '@/features/ecommerce/basket';
import { useProductPages } from '../data/useProductPages';
import { pektoProductsByCategoryIdDocument } from '../operations';

type ProductsByCategoryOptions = {
  categoryId: string;
  /** It has parts of its own, whose products are wanted too. */
  isIntermediateCategory?: boolean;
  orderBy?: PektoOrderBy;
  filterBy?: PektoFilterBy[];
  showPromotionsOnly?: boolean;
  pageSize?: number;
};

const getPage = ({ pektoProductsByCategoryId }: PektoProductsByCategoryIdQuery) =>
  pektoProductsByCategoryId;

export function usePektoProductsByCategory({
  categoryId,
  isIntermediateCategory = false,
  orderBy,
  filterBy,
  showPromotionsOnly = false,
  pageSize = DEFAULT_PAGE_SIZE,
}: ProductsByCategoryOptions) {
  return useProductPages({
    document: pektoProductsByCategoryIdDocument,
    queryKey: PEKTO_ASSORTMENT_KEYS.pektoProductsByCategoryId,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      ...catalogue,
      categoryId,
      isIntermediateCategory,
      orderBy,
      filterBy,
      ...(showPromotionsOnly && { filterByPromoType: [PektoFilterByPromoType.All] }),
      size: pageSize,
    })),
    pageSize,
    getPage,
  });
}
