import type { PektoCategoriesFlatQuery } from '@/api/schema';

export type FlatCategory = NonNullable<
  NonNullable<PektoCategoriesFlatQuery['pektoCategoriesFlat']>[number]
>;

export type Category = FlatCategory & { subCategories: Category[] };

/**
 * One level of the tree: the roots, or the parts of one category in the order that it gives them. Parts it doesn't
 * mention come first.
 */
export function flatCategoryListToHierarchy(
  flatList: readonly FlatCategory[],
  parentCategoryId?: string | null,
): Category[] {
  const categories = new Map<string, Category>(
    flatList.map((category) => [category.id, { ...category, subCategories: [] }]),
  );
  const all = [...categories.values()];
  for (const category of all)
    for (const parentId of category.parentIdsV2 ?? [])
      categories.get(parentId)?.subCategories.push(category);

  if (!parentCategoryId) return all.filter(({ parentIdsV2 }) => parentIdsV2?.length === 0);
  const order = categories.get(parentCategoryId)?.subCategoriesIds ?? [];
  return all
    .filter(({ parentIdsV2 }) => parentIdsV2?.includes(parentCategoryId))
    .toSorted((one, other) => order.indexOf(one.id) - order.indexOf(other.id));
}
