import { create } from 'zustand';
import type { PektoFilterByPromoType } from '@/api/schema';
import { getKept, keepForReload } from '@/platform/reloads';
import { calculateNumberOfFiltersEnabled, type ProductFilters } from './productFilters';

type FilterChange = ProductFilters | ((filters: ProductFilters) => ProductFilters);

type ProductFilterStore = {
  /** How many products the chosen filters leave, for the filter screens. */
  total: number;
  isLoading: boolean;
  /** Asks for that number again; there while nobody knows it. */
  onRetry: (() => unknown) | undefined;
  /** What the results are filtered by. */
  activeFilters: ProductFilters;
  /** What is being chosen. */
  filters: ProductFilters;
  promoTypeFilter: PektoFilterByPromoType | undefined;
  actions: {
    setIsLoading: (isLoading: boolean) => void;
    setTotal: (total: number) => void;
    setOnRetry: (onRetry: (() => unknown) | undefined) => void;
    resetFilters: () => void;
    clearFilters: () => void;
    /** Forgets what was chosen but not applied. */
    clearUnactiveFilters: () => void;
    /** Replaces the groups that it is given. */
    setFilters: (change: FilterChange) => void;
    setActiveFilters: (activeFilters: ProductFilters) => void;
    setPromoTypeFilter: (promoTypeFilter: PektoFilterByPromoType | undefined) => void;
    isFilterActive: (group: string) => boolean;
  };
};

const NONE: ProductFilters = {};
const KEPT_AS = 'filters of the web shop';

/** They belong together: the filter screens can be what is loaded again. */
type Kept = Pick<ProductFilterStore, 'activeFilters' | 'filters' | 'promoTypeFilter'>;

/** The filters of the list of products that is open: results and filter screens share them. */
export const usePektoProductFilterStore = create<ProductFilterStore>((set, get) => ({
  total: 0,
  isLoading: false,
  onRetry: undefined,
  activeFilters: NONE,
  filters: NONE,
  promoTypeFilter: undefined,
  ...(getKept(KEPT_AS) as Kept | undefined),
  actions: {
    setIsLoading: (isLoading) => set({ isLoading }),
    setTotal: (total) => set({ total }),
    setOnRetry: (onRetry) => set({ onRetry }),
    resetFilters: () => set({ filters: NONE, activeFilters: NONE }),
    clearFilters: () => set({ filters: NONE }),
    clearUnactiveFilters: () => set(({ activeFilters }) => ({ filters: activeFilters })),
    setFilters: (change) =>
      set(({ filters }) => ({
        filters: { ...filters, ...(typeof change === 'function' ? change(filters) : change) },
      })),
    setActiveFilters: (activeFilters) => set({ activeFilters }),
    setPromoTypeFilter: (promoTypeFilter) => set({ promoTypeFilter }),
    isFilterActive: (group) => Boolean(get().activeFilters[group]?.length),
  },
}));
keepForReload(KEPT_AS, (): Kept => {
  const { activeFilters, filters, promoTypeFilter } = usePektoProductFilterStore.getState();
  return { activeFilters, filters, promoTypeFilter };
});

export const usePektoProductFilterActions = () =>
  usePektoProductFilterStore(({ actions }) => actions);
export const usePektoProductActiveFilters = () =>
  usePektoProductFilterStore(({ activeFilters }) => activeFilters);
export const usePektoProductFilters = () => usePektoProductFilterStore(({ filters }) => filters);
export const usePektoProductActiveNumberOfFiltersEnabled = () =>
  usePektoProductFilterStore(({ activeFilters }) => calculateNumberOfFiltersEnabled(activeFilters));
export const usePektoProductNumberOfFiltersEnabled = () =>
  usePektoProductFilterStore(({ filters }) => calculateNumberOfFiltersEnabled(filters));
export const usePektoProductPromoTypeFilter = () =>
  usePektoProductFilterStore(({ promoTypeFilter }) => promoTypeFilter);
export const useIsPektoFilterActive = (group: string) =>
  usePektoProductFilterStore(({ activeFilters }) => Boolean(activeFilters[group]?.length));
