import { hashKey } from '@tanstack/react-query';
import type { RecipesSearchByKeywordQueryVariables } from '@/api/schema';
import { type RecipesSearch, useRecipesSearchByKeyword } from '../data/useRecipesSearchByKeyword';
import { useFavoriteRecipeIds } from '../favorites/useFavoriteRecipeIds';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { listFilters, type RecipeFilters } from './recipeFilters';
import type { RecipesShop } from './useRecipesShopSelector';

/** What is searched, before any filters. */
export type RecipesSubject = {
  searchTerm: string;
  selectedShop: RecipesShop;
  shouldFilterByFavoriteRecipeIds?: boolean;
};

/** Where and among which recipes is searched. */
export function useSearchedRecipes({
  selectedShop,
  shouldFilterByFavoriteRecipeIds = false,
}: Omit<RecipesSubject, 'searchTerm'>) {
  const ownWarehouse = useRecipesActiveWarehouse();
  const { favoriteRecipeIds, isLoading, isPaused, isError, refetch } = useFavoriteRecipeIds();
  // Guests have none, and aren't asked for them.
  const isUnknown = !favoriteRecipeIds && (isLoading || isPaused || isError);
  return {
    searched: {
      warehouse: selectedShop === 'all' ? ownWarehouse : selectedShop,
      recipeIds: shouldFilterByFavoriteRecipeIds ? (favoriteRecipeIds ?? NONE) : undefined,
    },
    isKnown: !shouldFilterByFavoriteRecipeIds || !isUnknown,
    /** Asks for the favourites again, once that has failed. */
    retry: shouldFilterByFavoriteRecipeIds && isUnknown && isError ? refetch : undefined,
  };
}

const NONE: string[] = [];

/** Results and filter screens ask alike, so that applied filters show their recipes at once. */
export function useFilteredRecipes(
  { searchTerm, ...subject }: RecipesSubject,
  filters: RecipeFilters,
  { keepsPrevious = false } = {},
): RecipesSearch {
  const { searched, isKnown, retry } = useSearchedRecipes(subject);
  const variables = { keyword: searchTerm, filterBy: listFilters(filters), ...searched };
  const search = useRecipesSearchByKeyword(variables, {
    enabled: isKnown,
    placeholderData: (pages, before) =>
      keepsPrevious || isSameButHearts(before?.queryKey.at(-1), variables) ? pages : undefined,
  });
  return retry ? { ...search, isPending: false, isError: true, refetch: retry } : search;
}

/** Who takes away a heart among the favourites goes on with the others. */
const isSameButHearts = (before: unknown, now: RecipesSearchByKeywordQueryVariables) =>
  hashKey([{ ...(before as object), recipeIds: [] }]) === hashKey([{ ...now, recipeIds: [] }]);
