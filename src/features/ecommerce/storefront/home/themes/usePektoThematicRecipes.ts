/*
 * Fetches the themes for the shop of the basket and hands them out as a plain list, next to the
 * loading and error state of the query. Null entries are dropped in selectThemes, so callers
 * needn't check the themes themselves, only the fields in them.
 */
import type { PektoThematicRecipesQuery } from '@/api/schema';
import { PektoShopName } from '@/api/schema/enums';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotNullish } from '@/app/helpers/values';
import { usePektoBasketContextShopName } from '@/features/ecommerce/basket';
import { pektoThematicRecipesDocument } from '../../operations';

export type RecipeTheme = NonNullable<
  NonNullable<PektoThematicRecipesQuery['pektoThematicRecipes']>[number]
>;

const RECIPES_THEMATIC_KEYS = {
  pektoThematicRecipes: (variables?: object) =>
    createQueryKey({ name: 'pektoThematicRecipes', languageAware: true, variables }),
};

/**
 * One shared array, so that a missing answer gives the same reference on each render.
 */
const NONE: RecipeTheme[] = [];

const selectThemes = (data: PektoThematicRecipesQuery): RecipeTheme[] =>
  data.pektoThematicRecipes?.filter(isNotNullish) ?? NONE;

/** Recipes that editors have put together, for a barbecue for example. */
export function usePektoThematicRecipes() {
  // Without a shop in the basket the query still runs, for this one.
  const shopName = usePektoBasketContextShopName() ?? PektoShopName.Reduz;
  const query = useCreateQuery({
    document: pektoThematicRecipesDocument,
    queryKey: RECIPES_THEMATIC_KEYS.pektoThematicRecipes,
    variables: { shopName },
    select: selectThemes,
  });
  return { thematicRecipes: query.data ?? NONE, ...getAnswerState(query) };
}
