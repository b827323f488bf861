/*
 * Lets the customer check the proposed products and then orders them. The proposals, and a swap if
 * there is one, go to VerifyIngredients, which calls back with a row to render and finally with
 * the list to add. The same refusal hook handles a failed conversion and supplies the limits that
 * mark the rows. While the products are being added, the rows' buttons are disabled.
 */
import { useState } from 'react';
import {
  type HandoverWindowChoice,
  isOverOrderLimit,
  type OrderMethod,
  useConversionRefusals,
} from '@/features/ecommerce/toBasket';
import { useTranslation } from '@/i18n/useTranslation';
import type { PektoProposal } from '../productize/productizedIngredients';
import { useRecipesProductizePektoIngredients } from '../productize/useRecipesProductizePektoIngredients';
import { VerifyIngredients } from '../productize/VerifyIngredients';
import { IngredientsToPektoBasketListItem } from './IngredientsToPektoBasketListItem';
import { useAddProductizedPektoProducts } from './useAddProductizedPektoProducts';

type Props = {
  /**
   * Undefined when the route has none, and then treated as an empty list.
   */
  ingredients: string[] | undefined;
  /** Both come back from the alternatives. */
  swappedIngredientName?: string;
  swappedProduct?: PektoProposal;
  orderMethod: OrderMethod | null;
  handoverWindow: HandoverWindowChoice | null;
};

/**
 * One array for all renders. A literal [] as the default would be a new value each time and upset
 * whatever compares the ingredients by identity.
 */
const NONE: string[] = [];

/** What the web shop has for a recipe, before it is in the basket. */
export function IngredientsToPektoBasketVerifyStep({
  ingredients = NONE,
  orderMethod,
  handoverWindow,
  ...swapped
}: Props) {
  const { t } = useTranslation();
  // One product per ingredient is enough here, as the alternatives are fetched on their own
  // screen.
  const products = useRecipesProductizePektoIngredients({ ingredients, articleLimit: 1 });
  // Holding one name instead of a flag per row means that opening a row closes the one before.
  const [activeIngredient, setActiveIngredient] = useState<string>();
  // handleRefusal becomes the error callback of the conversion below, so this hook has to come
  // first.
  const { orderLimitInfo, handleRefusal } = useConversionRefusals();
  const { handleAddProductizedPektoProducts, isAddingProductizedPektoProducts: isAdding } =
    useAddProductizedPektoProducts(handleRefusal);
  return (
    <VerifyIngredients
      {...products}
      {...swapped}
      ingredients={ingredients}
      orderLimitInfo={orderLimitInfo}
      renderIngredient={(row) => (
        <IngredientsToPektoBasketListItem
          {...row}
          isActive={activeIngredient === row.ingredient}
          setActiveIngredient={setActiveIngredient}
          isDisabled={isAdding}
          hasExceededOrderLimit={isOverOrderLimit(
            orderLimitInfo,
            row.selectedIngredient?.selectedProduct?.product.technicalArticleNumber,
          )}
        />
      )}
      getButtonTitle={(count) =>
        t('Recipe.Detail.Tabs.Ingredients.AddToList.Pekto.Verify.PrimaryButton', { count })
      }
      isAdding={isAdding}
      onAdd={(ingredientsList) => {
        // Without an order method a press does nothing. The handover window may be null and is
        // passed on as it is.
        if (orderMethod)
          handleAddProductizedPektoProducts({ orderMethod, handoverWindow, ingredientsList });
      }}
    />
  );
}
