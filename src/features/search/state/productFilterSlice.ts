import type { ProductSearchFilter } from '@/api/schema';
import type { SliceCreator } from '@/app/store/slice';

/** What narrows a search: the filter itself, and beside it the customer's food preferences. */
export type ProductFilter = {
  filter: ProductSearchFilter;
  includePreferenceFilter: boolean;
};

/** Shared by the main brand's search, its filter screens and the search for another product on its list. */
export type ProductFilterSlice = {
  /** What the results go by. */
  activeProductFilter: ProductFilter;
  /** On the filter screens, until the customer asks for the results. */
  pendingProductFilter: ProductFilter;
  /** Begins with the active one: what was left unapplied is forgotten. */
  beginProductFilter(): void;
  changeProductFilter(change: Partial<ProductFilter>): void;
  clearPendingProductFilter(): void;
  applyProductFilter(): void;
  resetProductFilter(): void;
};

const NO_FILTER: ProductFilter = {
  // In the order in which the fields are reported.
  filter: {
    allergens: undefined,
    brands: undefined,
    ecoScore: undefined,
    lifestyles: undefined,
    nutriScore: undefined,
    isBio: undefined,
    isInAction: undefined,
  },
  includePreferenceFilter: false,
};

export const productFilterSlice: SliceCreator<ProductFilterSlice> = (set) => ({
  activeProductFilter: NO_FILTER,
  pendingProductFilter: NO_FILTER,
  beginProductFilter: () =>
    set(({ activeProductFilter }) => ({ pendingProductFilter: activeProductFilter })),
  changeProductFilter: (change) =>
    set(({ pendingProductFilter }) => ({
      pendingProductFilter: { ...pendingProductFilter, ...change },
    })),
  clearPendingProductFilter: () => set({ pendingProductFilter: NO_FILTER }),
  applyProductFilter: () =>
    set(({ pendingProductFilter }) => ({ activeProductFilter: pendingProductFilter })),
  resetProductFilter: () =>
    set({ activeProductFilter: NO_FILTER, pendingProductFilter: NO_FILTER }),
});
