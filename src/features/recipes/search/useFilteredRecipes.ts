/*
 * Turns a search term, a shop and chosen filters into the variables of the recipe search, and
 * decides when it may run and what shows meanwhile. useSearchedRecipes works out the warehouse and
 * the favourites, and useFilteredRecipes adds the term and the flattened filters.
 */
import { hashKey } from '@tanstack/react-query';
import type { RecipesSearchByKeywordQueryVariables } from '@/api/schema';
import { toAnswer, whenKnown } from '@/app/cache/answer';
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
  const favorites = toAnswer(useFavoriteRecipeIds());
  // The empty list only fills in for favourites that aren't there. `isKnown` goes along with it,
  // so that the query can wait for them.
  const favoriteIds = favorites.is === 'some' ? favorites.value : NONE;
  return {
    searched: {
      warehouse: selectedShop === 'all' ? ownWarehouse : selectedShop,
      recipeIds: shouldFilterByFavoriteRecipeIds ? favoriteIds : undefined,
    },
    isKnown: !shouldFilterByFavoriteRecipeIds || whenKnown(favorites, () => true),
  };
}

const NONE: string[] = [];

/** Results and filter screens ask alike, so that applied filters show their recipes at once. */
export function useFilteredRecipes(
  { searchTerm, ...subject }: RecipesSubject,
  filters: RecipeFilters,
  { keepsPrevious = false } = {},
): RecipesSearch {
  const { searched, isKnown } = useSearchedRecipes(subject);
  const variables = { keyword: searchTerm, filterBy: listFilters(filters), ...searched };
  return useRecipesSearchByKeyword(variables, {
    enabled: isKnown,
    // Going from recipeIds ['a', 'b'] to ['a'] with all else equal keeps the pages. Another
    // keyword gives undefined, unless `keepsPrevious` is set. hashKey sorts the keys of objects
    // but not arrays, so the same filters in another order count as another search.
    placeholderData: (pages, before) =>
      keepsPrevious || isSameButHearts(before?.queryKey.at(-1), variables) ? pages : undefined,
  });
}

/** Who takes away a heart among the favourites goes on with the others. */
const isSameButHearts = (before: unknown, now: RecipesSearchByKeywordQueryVariables) =>
  hashKey([{ ...(before as object), recipeIds: [] }]) === hashKey([{ ...now, recipeIds: [] }]);
