/*
 * Reads the ids of the favourites from one cached query, for two kinds of readers: one wants all
 * ids, the other a yes or no for a single recipe. Both share the key that setFavoriteRecipe edits,
 * so a change there reaches them both.
 */
import type { FavoriteRecipesIdsQuery } from '@/api/schema';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { nameData } from '@/app/cache/nameData';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { RECIPES_FAVORITES_KEYS } from '../data/queryKeys';
import { favoriteRecipesIdsDocument } from '../operations';

function useSelectFavoriteRecipeIds<Selected>(select: (data: FavoriteRecipesIdsQuery) => Selected) {
  // The query is enabled only when the feature is on and the customer is registered.
  const isOn = useFeatureFlag('recipes');
  const isRegistered = useIsUserRegistered();
  return useCreateQuery({
    document: favoriteRecipesIdsDocument,
    queryKey: RECIPES_FAVORITES_KEYS.favoriteRecipeIds,
    select,
    enabled: isOn && isRegistered,
    staleTime: freshInThisRun(5 * TIME_ONE_MINUTE),
  });
}

/**
 * Returning an empty array inside flatMap drops nodes that are null, so the result holds plain ids
 * only.
 */
const selectIds = ({ favoriteRecipes }: FavoriteRecipesIdsQuery) =>
  (favoriteRecipes?.nodes ?? []).flatMap((node) => node?.id ?? []);

export const useFavoriteRecipeIds = () =>
  nameData(useSelectFavoriteRecipeIds(selectIds), 'favoriteRecipeIds');

/** Draws its reader again for that recipe's heart only. */
export const useIsFavoriteRecipe = ({ id }: { id: string }) =>
  nameData(
    useSelectFavoriteRecipeIds((data) => selectIds(data).includes(id)),
    'isFavorite',
  );
