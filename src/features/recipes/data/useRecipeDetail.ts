/*
 * Loads one recipe by its id, and takes the type of a recipe from the query's answer, without its
 * null.
 */
import type { RecipeDetailQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { recipeDetailDocument } from '../operations';
import { RECIPES_DETAIL_KEYS } from './queryKeys';

export type Recipe = NonNullable<RecipeDetailQuery['recipeDetail']>;

export function useRecipeDetail({ id }: { id: string }) {
  const { data, isPending, isError, refetch } = useCreateQuery({
    document: recipeDetailDocument,
    queryKey: RECIPES_DETAIL_KEYS.recipeDetail,
    variables: { id },
  });
  // A null answer becomes undefined. With neither `isPending` nor `isError`, that means there is
  // no such recipe.
  return { recipe: data?.recipeDetail ?? undefined, isPending, isError, refetch };
}
