/*
 * Turns the checked ingredients into products for the conversion and sends the customer to the
 * screen that fits the result. Ingredients without a product or an amount are left out beforehand.
 * The conversion calls back when the products are added, when there is a result to show and when
 * it fails. The caller supplies the handler for failure, as it also shows the limits.
 */
import { useNavigation } from '@react-navigation/native';
import {
  type ConversionResult,
  type HandoverWindowChoice,
  type OrderMethod,
  useItemsToBasketConversion,
} from '@/features/ecommerce/toBasket';
import { PektoYeltoBasicProduct } from '@/features/products';
import type { IngredientsList, PektoProposal } from '../productize/productizedIngredients';
import { useRememberRecipe } from '../useRememberRecipe';

type Wanted = {
  orderMethod: OrderMethod;
  handoverWindow: HandoverWindowChoice | null;
  /**
   * Keyed by ingredient. Entries that the customer removed may still be in it with quantity 0.
   */
  ingredientsList: IngredientsList<PektoProposal>;
};

/** Orders the chosen products, remembers the recipe, and shows what became of it. */
export function useAddProductizedPektoProducts(onConversionError: (error: unknown) => boolean) {
  const navigation = useNavigation();
  const rememberRecipe = useRememberRecipe();

  const showResult = (result: ConversionResult) => {
    const { orderMethod, amendableUntil, unprocessedProducts, productList } = result;
    // These names are the ones that useShowOrdered reads from the route, so they have to change
    // together. A missing total becomes 0.
    const outcome = {
      orderMethod,
      amendableUntil,
      orderHandoverPoint: result.handoverPoint,
      orderDeliveryAddress: result.deliveryAddress,
      totalPrice: result.totalPrice ?? 0,
    };
    // Refusals come as ids, and the names are looked up in the ordered list. An id that isn't
    // found gives an empty array, which flatMap drops: with ids 1 and 9 and only 1 in the list,
    // one name is left.
    const failedProducts = unprocessedProducts.flatMap(
      ({ productId }) =>
        productList.find(({ product }) => product.id === productId)?.product.name ?? [],
    );
    // Tests the refusals themselves, not the names, so a refused product without a known name
    // still counts as a failure.
    if (unprocessedProducts.length > 0)
      navigation.navigate('INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN', {
        ...outcome,
        failedProducts,
      });
    else navigation.navigate('INGREDIENTS_CONVERSION_SUCCESS_SCREEN', outcome);
  };

  const { handleItemsToBasketConversion, isLoading } = useItemsToBasketConversion({
    onAdded: rememberRecipe,
    onConversionSuccess: showResult,
    onConversionError,
  });
  return {
    isAddingProductizedPektoProducts: isLoading,
    // Whatever isn't the list, meaning the order method and the handover window, is passed on
    // untouched. Of milk with quantity 2, salt with quantity 0 and saffron without a product, only
    // the milk is ordered.
    handleAddProductizedPektoProducts: ({ ingredientsList, ...where }: Wanted) =>
      handleItemsToBasketConversion({
        ...where,
        trackingList: 'recipe ingredients',
        productList: Object.values(ingredientsList).flatMap(
          ({ selectedProduct, quantity, orderUnit }) =>
            selectedProduct && quantity > 0
              ? { product: toProduct(selectedProduct), quantity, orderUnit }
              : [],
        ),
      }),
  };
}

/** It can be had in the proposed unit only. */
export const toProduct = ({ product, unit }: PektoProposal) =>
  PektoYeltoBasicProduct.fromRecipeProduct({ product, unit });
