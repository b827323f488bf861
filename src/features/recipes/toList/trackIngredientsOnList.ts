import type { CreateOrUpdateListItemsMutation } from '@/api/schema';
import {
  mapIngredientToTrackedRecipeIngredient,
  mapProductToTrackedDkmProduct,
} from '@/features/lists';
import { Analytics } from '@/identity/analytics/analytics';
import type { IngredientsList, StoreProposal } from '../productize/productizedIngredients';
import type { ShoppingListType } from '../productize/useRecipesProductizeShoppingListIngredients';

type Added = {
  listId: string;
  chosen: IngredientsList<StoreProposal>;
  answer: NonNullable<CreateOrUpdateListItemsMutation['createOrUpdateListItems']>;
  failed: readonly string[];
};

/** Of the main brand's list what the server has added; of the customer's own what was chosen, once all of it is there. */
export function trackIngredientsOnList(type: ShoppingListType, added: Added) {
  const products = type === 'dkm' ? getAddedProducts(added) : getChosenProducts(added);
  if (!products) return;
  Analytics.trackEvent({
    event_name: 'list addition',
    list_id: added.listId,
    list_name: type === 'dkm' ? 'harvel shopping list' : 'transversal shopping list',
    list_method: 'click: complete list',
    products,
  });
}

function getAddedProducts({ chosen, answer }: Added) {
  const known = new Map(
    Object.values(chosen).map(({ selectedProduct }) => [
      selectedProduct?.product.technicalArticleNumber,
      selectedProduct?.product,
    ]),
  );
  const products = (answer.items ?? []).flatMap(({ description, product }) =>
    product?.technicalArticleNumber
      ? mapProductToTrackedDkmProduct({
          description,
          list: 'recipe ingredients',
          product: { ...product, data: known.get(product.technicalArticleNumber) },
        })
      : [],
  );
  return products.length > 0 ? products : undefined;
}

function getChosenProducts({ chosen, failed }: Added) {
  if (failed.length > 0) return undefined;
  return mapIngredientToTrackedRecipeIngredient(
    Object.fromEntries(
      Object.entries(chosen).map(([ingredient, { quantity, selectedProduct }]) => [
        ingredient,
        { quantity, selectedProduct: selectedProduct?.product },
      ]),
    ),
  );
}
