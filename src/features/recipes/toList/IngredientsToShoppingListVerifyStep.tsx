import { useTranslation } from '@/i18n/useTranslation';
import type { StoreProposal } from '../productize/productizedIngredients';
import { useRecipesProductizeShoppingListIngredients } from '../productize/useRecipesProductizeShoppingListIngredients';
import { VerifyIngredients } from '../productize/VerifyIngredients';
import type { ListForIngredients } from '../screens';
import { IngredientsToShoppingListListItem } from './IngredientsToShoppingListListItem';
import { useAddProductizedShoppingListProducts } from './useAddProductizedShoppingListProducts';

type Props = ListForIngredients & {
  ingredients?: string[];
  /** Both come back from the alternatives. */
  swappedIngredientName?: string;
  swappedProduct?: StoreProposal;
};

const NONE: string[] = [];

/** What the stores have for a recipe, before it is on the list. */
export function IngredientsToShoppingListVerifyStep({
  ingredients = NONE,
  shoppingListType,
  shoppingListId,
  ...swapped
}: Props) {
  const { t } = useTranslation();
  const list = { shoppingListType, shoppingListId };
  const products = useRecipesProductizeShoppingListIngredients({
    ingredients,
    shoppingListType,
    articleLimit: 1,
  });
  const { handleAddProductizedShoppingListProducts, isAddingProductizedShoppingListProducts } =
    useAddProductizedShoppingListProducts(list);
  return (
    <VerifyIngredients
      {...products}
      {...swapped}
      ingredients={ingredients}
      takesWords
      renderIngredient={(row) => <IngredientsToShoppingListListItem {...row} {...list} />}
      getButtonTitle={(count) =>
        t('Recipe.Detail.Tabs.Ingredients.AddToList.Dkm.Verify.PrimaryButton', { count })
      }
      isAdding={isAddingProductizedShoppingListProducts}
      onAdd={handleAddProductizedShoppingListProducts}
    />
  );
}
