/*
 * Asks the web shop for products that match the ingredients, in the context of the current basket.
 * The catalogue, handover point and shops come from the basket hooks and become variables once
 * they are all there. The answer is brought into the common form by `readIngredients`, so
 * `VerifyIngredients` can work with it.
 */
import type { RecipesProductizePektoIngredientsQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  useBasketCatalogue,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextShopsInBasket,
} from '@/features/ecommerce/basket';
import { recipesProductizePektoIngredientsDocument } from '../operations';
import {
  type PektoProposal,
  type ProductizedIngredient,
  readIngredients,
} from './productizedIngredients';

type Wanted = {
  ingredients: string[];
  /** Proposals for each. */
  articleLimit: number;
};

/**
 * Stands outside the hook, so the function is the same on each render.
 */
const selectIngredients = (data: RecipesProductizePektoIngredientsQuery) =>
  readIngredients(data.recipesProductizePektoIngredients);

/** What the web shop has for the ingredients of a recipe. */
export function useRecipesProductizePektoIngredients({ ingredients, articleLimit }: Wanted) {
  const catalogue = useBasketCatalogue();
  const handoverPointId = usePektoBasketContextHandoverPoint()?.id;
  const shopsInBasket = usePektoBasketContextShopsInBasket();
  // A catalogue that isn't there yet is passed on in its own state; a missing handover point or
  // shop gives `none`.
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: recipesProductizePektoIngredientsDocument,
    // The variables are part of the key, so another basket context or set of ingredients gets its
    // own entry.
    queryKey: (variables) =>
      createQueryKey<RecipesProductizePektoIngredientsQuery>({
        name: 'productizePektoIngredients',
        languageAware: true,
        variables,
      }),
    variables:
      catalogue.is !== 'some'
        ? catalogue
        : handoverPointId && shopsInBasket
          ? {
              ingredients,
              articleLimit,
              catalogId: catalogue.value.catalogId,
              handoverPointId,
              shopsInBasket,
            }
          : { is: 'none' },
    enabled: ingredients.length > 0,
    select: selectIngredients,
  });
  // The list is also empty before an answer, so `isLoading` and `isError` are needed to tell the
  // cases apart.
  return { productizedIngredients: data ?? NONE, isLoading, isError, refetch };
}

const NONE: ProductizedIngredient<PektoProposal>[] = [];
