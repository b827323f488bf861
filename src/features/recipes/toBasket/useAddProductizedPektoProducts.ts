import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  type ConversionResult,
  type HandoverWindowChoice,
  type OrderMethod,
  useItemsToBasketConversion,
} from '@/features/ecommerce/toBasket';
import { PektoYeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useFavoriteRecipeActions } from '../favorites/useFavoriteRecipeActions';
import { useFavoriteRecipeIds } from '../favorites/useFavoriteRecipeIds';
import type { IngredientsList, PektoProposal } from '../productize/productizedIngredients';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';
import { useAddRecipeMealForProductisation } from '../useAddRecipeMealForProductisation';

type Wanted = {
  orderMethod: OrderMethod;
  handoverWindow: HandoverWindowChoice | null;
  ingredientsList: IngredientsList<PektoProposal>;
};

/** Orders the chosen products, remembers the recipe, and shows what became of it. */
export function useAddProductizedPektoProducts(onConversionError: (error: unknown) => boolean) {
  const navigation = useNavigation();
  const rememberRecipe = useRememberRecipe();

  const showResult = (result: ConversionResult) => {
    rememberRecipe();
    const { orderMethod, amendableUntil, unprocessedProducts, productList } = result;
    const outcome = {
      orderMethod,
      amendableUntil,
      orderHandoverPoint: result.handoverPoint,
      orderDeliveryAddress: result.deliveryAddress,
      totalPrice: result.totalPrice ?? 0,
    };
    const failedProducts = unprocessedProducts.flatMap(
      ({ productId }) =>
        productList.find(({ product }) => product.id === productId)?.product.name ?? [],
    );
    if (unprocessedProducts.length > 0)
      navigation.navigate('INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN', {
        ...outcome,
        failedProducts,
      });
    else navigation.navigate('INGREDIENTS_CONVERSION_SUCCESS_SCREEN', outcome);
  };

  const { handleItemsToBasketConversion, isLoading } = useItemsToBasketConversion({
    onConversionSuccess: showResult,
    onConversionError,
  });
  return {
    isAddingProductizedPektoProducts: isLoading,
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

/** On the weekly plan, or among the favourites where there is none. */
function useRememberRecipe() {
  const { t } = useTranslation();
  const isPlanned = useFeatureFlag('mealplanner');
  const { selectedRecipeForProductisation: recipe } = useSelectedRecipeForProductisation();
  const { favoriteRecipeIds = [] } = useFavoriteRecipeIds();
  const { handleAddRecipeToFavorites } = useFavoriteRecipeActions();
  const { addRecipeMeal } = useAddRecipeMealForProductisation({
    errorMessage: t('Recipe.Detail.Tabs.Ingredients.AddToList.SuccessScreen.AddMealErrorMessage'),
  });
  return () => {
    if (!recipe) return;
    if (isPlanned) addRecipeMeal();
    else
      handleAddRecipeToFavorites({
        recipe,
        isFavorite: favoriteRecipeIds.includes(recipe.id),
        automaticEvent: true,
      });
  };
}
