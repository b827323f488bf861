/*
 * Turns products and root categories into one flat list in which headers and products alternate by
 * group. Categories keep their given order, and so do the products within each; only the remainder
 * is sorted, by walking route.
 */
import type { CategoryType } from '@/api/schema';
import type { IconSource } from '@/theme/icons/iconSource';

type Category = { id?: string | null; name?: string | null; categoryType?: CategoryType | null };
type Product = { topCategoryId?: string | null; walkRouteSequenceNumber?: number | null };
export type CategoryHeader = { title: string; icon?: IconSource };

type Words = {
  unsortedTitle: string;
  getIcon: (type?: CategoryType | null) => IconSource | undefined;
};

/** Missing numbers come first. */
export const sortByWalkingRoute = (one: Product, other: Product) =>
  (one.walkRouteSequenceNumber ?? 0) - (other.walkRouteSequenceNumber ?? 0);

/** One flat list: each category that has products, with a header above them, and at last those of no category. */
export function organizeProductsWithCategoryHeaders<Of extends Product>(
  rootCategories: readonly Category[],
  products: readonly Of[],
  { unsortedTitle, getIcon }: Words,
): (Of | CategoryHeader)[] {
  // Without the first check, a product and a category that both have no id would match.
  const isOf = (category: Category) => (product: Of) =>
    Boolean(product.topCategoryId) && product.topCategoryId === category.id;
  const sorted = rootCategories.flatMap((category) => {
    const ofCategory = products.filter(isOf(category));
    if (ofCategory.length === 0) return [];
    return [{ title: category.name ?? '', icon: getIcon(category.categoryType) }, ...ofCategory];
  });
  // Also catches products whose category isn't among the root categories, so none is dropped.
  const others = products
    .filter((product) => !rootCategories.some((category) => isOf(category)(product)))
    .toSorted(sortByWalkingRoute);
  // The header for the rest appears only if there is a rest.
  return others.length === 0
    ? sorted
    : [...sorted, { title: unsortedTitle, icon: 'FunctionalOther' }, ...others];
}
