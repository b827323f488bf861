import type { RecipesProductizeShoppingListIngredientsQuery } from '@/api/schema';
import { EnsignCountryCode } from '@/api/schema/enums';
import { whenKnown } from '@/app/cache/answer';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useDKMPreferredStore } from '@/features/stores';
import { recipesProductizeShoppingListIngredientsDocument } from '../operations';
import {
  type ProductizedIngredient,
  readIngredients,
  type StoreProposal,
} from './productizedIngredients';

/** The main brand's list, or one of the customer's own, for all brands together. */
export type ShoppingListType = 'dkm' | 'transversal';

const { HarvelBelgium, HarvelLuxembourg, TerraviBelgium, TerraviLuxembourg } = EnsignCountryCode;
const SOLD_BY = {
  dkm: [HarvelBelgium],
  transversal: [HarvelBelgium, HarvelLuxembourg, TerraviBelgium, TerraviLuxembourg],
} satisfies Record<ShoppingListType, EnsignCountryCode[]>;

type Wanted = {
  ingredients: string[];
  shoppingListType: ShoppingListType;
  /** Proposals for each. */
  articleLimit: number;
};

const selectIngredients = (data: RecipesProductizeShoppingListIngredientsQuery) =>
  readIngredients(data.recipesProductizeShoppingListIngredients);

/** What the stores have for the ingredients of a recipe. */
export function useRecipesProductizeShoppingListIngredients({
  ingredients,
  shoppingListType,
  articleLimit,
}: Wanted) {
  const { preferredStoreID, preferredStorePlace } = useDKMPreferredStore();
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: recipesProductizeShoppingListIngredientsDocument,
    queryKey: (variables) =>
      createQueryKey<RecipesProductizeShoppingListIngredientsQuery>({
        name: 'productizeShoppingListIngredients',
        languageAware: true,
        variables,
      }),
    // The customer's choice is made from the first answer, so it had better be that of the right store.
    variables: whenKnown(preferredStoreID, (placeId) => ({
      placeId,
      branchId: preferredStorePlace?.branchId,
      ingredients,
      ensignCountryCodes: SOLD_BY[shoppingListType],
      articleLimit,
    })),
    enabled: ingredients.length > 0,
    select: selectIngredients,
  });
  return {
    productizedIngredients: data ?? NONE,
    isLoading,
    isError,
    refetch,
  };
}

const NONE: ProductizedIngredient<StoreProposal>[] = [];
