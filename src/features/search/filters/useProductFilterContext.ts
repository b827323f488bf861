import { useStore } from '@/app/store/useStore';
import { getKept, keepForReload } from '@/platform/reloads';
import type { ProductFilter } from '../state/productFilterSlice';
import { countFilters } from './countFilters';

const KEPT_AS = 'product filter';
const kept = getKept(KEPT_AS) as ProductFilter | undefined;
if (kept) useStore.setState({ activeProductFilter: kept });
keepForReload(KEPT_AS, () => useStore.getState().activeProductFilter);

/** The main brand's filter: the one that is being edited, and the active one that results go by. */
export function useProductFilterContext() {
  const { active, pending, ...actions } = useStore((app) => ({
    active: app.activeProductFilter,
    pending: app.pendingProductFilter,
    beginFilter: app.beginProductFilter,
    changeFilter: app.changeProductFilter,
    applyFilter: app.applyProductFilter,
    /** Of the one that is being edited. */
    clearFilters: app.clearPendingProductFilter,
    /** Of both. */
    resetFilters: app.resetProductFilter,
  }));
  return {
    ...actions,
    filter: pending.filter,
    includePreferenceFilter: pending.includePreferenceFilter,
    numberOfFiltersEnabled: countFilters(pending),
    activeFilter: active.filter,
    activeIncludePreferenceFilter: active.includePreferenceFilter,
    activeNumberOfFiltersEnabled: countFilters(active),
  };
}
