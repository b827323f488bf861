import { useMemo } from 'react';
import type { PektoShopName } from '@/api/schema';
import { getPektoCategoryIcon } from './categoryIcons';
import { useAssortment } from './useAssortment';

type CategoriesOptions = {
  catalogId?: string | null;
  /** Whose parts are wanted; none: the first level. */
  categoryId?: string;
  shopName?: PektoShopName | null;
};

/** One level of the web shop's categories, for a list or a strip. */
export function usePektoProductCategories({ catalogId, categoryId, shopName }: CategoriesOptions) {
  const { assortment, ...query } = useAssortment({ catalogId, parentCategoryId: categoryId });
  const categories = useMemo(
    () =>
      assortment.map(({ id, categoryName, subCategoriesIds }) => ({
        id,
        icon: getPektoCategoryIcon(id, shopName),
        name: categoryName,
        isRoot: !categoryId,
        children: subCategoriesIds,
      })),
    [assortment, categoryId, shopName],
  );
  return { categories, ...query };
}
