import type { ProductCategory } from '../categories/useProductCategories';
import type { ProductFilter } from '../state/productFilterSlice';

/** The filter as measurements know it: categories by their name, everything else by its value. */
export const createFiltersToTrack = (
  { filter, includePreferenceFilter }: ProductFilter,
  rootCategories: readonly Pick<ProductCategory, 'id' | 'name'>[],
) => [
  ...(includePreferenceFilter ? [{ name: 'Fit lifestyle preferences' }] : []),
  ...Object.entries(filter).flatMap(([category, value]) => {
    if (value === undefined || value === null) return [];
    const text = String(value);
    const name =
      category === 'categories' ? rootCategories.find(({ id }) => id === text)?.name : text;
    return name ? [{ name, category }] : [];
  }),
];
