import { useMemo } from 'react';
import { create } from 'zustand';
import type { Warehouse } from '@/api/schema/enums';
import { getKept, keepForReload } from '@/platform/reloads';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { listFilters, type RecipeFilters } from './recipeFilters';

type ScopeFilters = {
  /** What the results go by. */
  activeFilters: RecipeFilters;
  /** On the filter screens, until the customer asks for the results. */
  filters: RecipeFilters;
};
/** Recipes stand in the home tab and in each brand's shop; a search in one leaves the others alone. */
type Scope = Warehouse | 'transversal';

const NONE: ScopeFilters = { activeFilters: {}, filters: {} };

type Scopes = Partial<Record<Scope, ScopeFilters>>;
const KEPT_AS = 'filters of recipes';

export const useRecipesSearchStore = create<Scopes>(() => (getKept(KEPT_AS) as Scopes) ?? {});
keepForReload(KEPT_AS, useRecipesSearchStore.getState);

export function createRecipesSearchActions(scope: Scope) {
  const change = (edit: (before: ScopeFilters) => Partial<ScopeFilters>) =>
    useRecipesSearchStore.setState(({ [scope]: before = NONE }) => ({
      [scope]: { ...before, ...edit(before) },
    }));
  return {
    /** Begins with the active ones: what was left unapplied is forgotten. */
    beginFilters: () => change(({ activeFilters }) => ({ filters: activeFilters })),
    /** Replaces the facets that it is given. */
    setFilters: (facets: RecipeFilters) =>
      change(({ filters }) => ({ filters: { ...filters, ...facets } })),
    clearFilters: () => change(() => ({ filters: {} })),
    applyFilters: () => change(({ filters }) => ({ activeFilters: filters })),
    resetFilters: () => change(() => NONE),
  };
}

/** The filters of the recipes that the customer is among. */
export function useRecipesSearchFilters() {
  const scope = useRecipesActiveWarehouse() ?? 'transversal';
  const { activeFilters, filters } = useRecipesSearchStore(({ [scope]: own = NONE }) => own);
  return {
    activeFilters,
    filters,
    activeNumberOfFiltersEnabled: listFilters(activeFilters).length,
    numberOfFiltersEnabled: listFilters(filters).length,
    ...useMemo(() => createRecipesSearchActions(scope), [scope]),
  };
}
