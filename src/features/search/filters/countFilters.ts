import type { ProductFilter } from '../state/productFilterSlice';

/** The badge on the filter button. A switch that was turned off again doesn't count. */
export const countFilters = ({ filter, includePreferenceFilter }: ProductFilter): number =>
  [...Object.values(filter), includePreferenceFilter].filter(Boolean).length;
