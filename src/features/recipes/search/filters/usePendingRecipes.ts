import { type RecipesSubject, useFilteredRecipes } from '../useFilteredRecipes';
import { useRecipesSearchFilters } from '../useRecipesSearchFilters';

/** Which recipes the filters would leave that are being chosen. The last answer stays until the next has come. */
export function usePendingRecipes(subject: RecipesSubject) {
  const { filters } = useRecipesSearchFilters();
  const { availableFilters, total, isPending, isPlaceholderData, isError, refetch } =
    useFilteredRecipes(subject, filters, { keepsPrevious: true });
  return {
    facets: availableFilters,
    total,
    isLoading: isPending || isPlaceholderData,
    isError,
    refetch,
  };
}
