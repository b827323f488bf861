/*
 * Fetches the favourite recipes for the given variables, for registered customers only, and gives
 * an empty list as long as there is no data.
 */
import type { FavoriteRecipesQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { RECIPES_FAVORITES_KEYS } from '../data/queryKeys';
import { favoriteRecipesDocument } from '../operations';

/**
 * Shared by all renders, so memos and effects that depend on the list do not run again while it is
 * empty.
 */
const NONE: never[] = [];

export function useFavoriteRecipes(variables: FavoriteRecipesQueryVariables) {
  const { data, isLoading } = useCreateQuery({
    document: favoriteRecipesDocument,
    queryKey: RECIPES_FAVORITES_KEYS.favoriteRecipes,
    variables,
    enabled: useIsUserRegistered(),
  });
  return {
    isLoadingFavoriteRecipes: isLoading,
    favoriteRecipes: data?.favoriteRecipes?.nodes ?? NONE,
  };
}
