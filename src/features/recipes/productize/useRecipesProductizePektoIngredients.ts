import type { RecipesProductizePektoIngredientsQuery } from '@/api/schema';
import type { PektoShopInBasket } from '@/api/schema/enums';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  usePektoBasketContextCatalogId,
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

const selectIngredients = (data: RecipesProductizePektoIngredientsQuery) =>
  readIngredients(data.recipesProductizePektoIngredients);

/** What the web shop has for the ingredients of a recipe. */
export function useRecipesProductizePektoIngredients({ ingredients, articleLimit }: Wanted) {
  const catalogId = usePektoBasketContextCatalogId() ?? '';
  const handoverPointId = usePektoBasketContextHandoverPoint()?.id ?? '';
  const shopsInBasket = usePektoBasketContextShopsInBasket();
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: recipesProductizePektoIngredientsDocument,
    queryKey: (variables) =>
      createQueryKey<RecipesProductizePektoIngredientsQuery>({
        name: 'productizePektoIngredients',
        languageAware: true,
        variables,
      }),
    variables: {
      ingredients,
      articleLimit,
      catalogId,
      handoverPointId,
      // Without one the request isn't sent.
      shopsInBasket: shopsInBasket as PektoShopInBasket,
    },
    enabled: Boolean(catalogId && handoverPointId && shopsInBasket && ingredients.length > 0),
    select: selectIngredients,
  });
  return { productizedIngredients: data ?? NONE, isLoading, isError, refetch };
}

const NONE: ProductizedIngredient<PektoProposal>[] = [];
