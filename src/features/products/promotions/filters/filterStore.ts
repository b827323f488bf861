/*
 * Holds two sets of filters in one zustand store: the pending ones that the filter screens edit
 * and the active ones. Edits reach the active set when setActiveFilters is called with them. Small
 * hooks each select one part, and toggleFilter works out a new pending set without touching the
 * old one.
 */
import { create } from 'zustand';

export type PromotionsFilter = { brands: string[]; categories: string[] };
export type FilterType = keyof PromotionsFilter;

/**
 * Shared by both sets and by the resets, so its arrays must not be changed in place.
 */
const EMPTY: PromotionsFilter = { brands: [], categories: [] };

type Change = Partial<PromotionsFilter>;

type FilterState = {
  /** What the customer is choosing. */
  filters: PromotionsFilter;
  /** What the list of promotions shows. */
  activeFilters: PromotionsFilter;
  actions: {
    setFilters(change: Change | ((filters: PromotionsFilter) => Change)): void;
    setActiveFilters(filters: PromotionsFilter): void;
    resetFilters(): void;
    clearFiltersByType(type: FilterType): void;
    clearFilters(): void;
  };
};

/** The filters of the main brand's promotions. They live as long as the app. */
const useFilterStore = create<FilterState>((set) => ({
  filters: EMPTY,
  activeFilters: EMPTY,
  actions: {
    // Merges the change, so a type it doesn't mention stays. The function form gets the filters as
    // they are at that moment, not as they were when a row was drawn.
    setFilters: (change) =>
      set(({ filters }) => ({
        filters: { ...filters, ...(typeof change === 'function' ? change(filters) : change) },
      })),
    setActiveFilters: (activeFilters) => set({ activeFilters }),
    // Empties both sets, while clearFilters below leaves the active one.
    resetFilters: () => set({ filters: EMPTY, activeFilters: EMPTY }),
    clearFiltersByType: (type) => set(({ filters }) => ({ filters: { ...filters, [type]: [] } })),
    clearFilters: () => set({ filters: EMPTY }),
  },
}));

export const useDkmPromotionsFilters = () => useFilterStore(({ filters }) => filters);
export const useDkmPromotionsActiveFilters = () =>
  useFilterStore(({ activeFilters }) => activeFilters);
/**
 * No action replaces the actions object, so a component that reads just this isn't drawn again
 * when filters change.
 */
export const useDkmPromotionsActiveFiltersActions = () => useFilterStore(({ actions }) => actions);

export const getAmountOfFilters = ({ brands, categories }: PromotionsFilter) => ({
  brands: brands.length,
  categories: categories.length,
  total: brands.length + categories.length,
});

/** Another category has other brands. */
export function toggleFilter(
  filters: PromotionsFilter,
  type: FilterType,
  value: string,
): PromotionsFilter {
  const chosen = filters[type];
  const changed = chosen.includes(value)
    ? chosen.filter((each) => each !== value)
    : [...chosen, value];
  // Brands are dropped on any change of category, also when one is removed: brands ['B'] and
  // categories ['1'] with '1' toggled leave both empty.
  return type === 'categories'
    ? { brands: [], categories: changed }
    : { ...filters, brands: changed };
}
