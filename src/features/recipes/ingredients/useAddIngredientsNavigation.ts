/*
 * Gathers the navigation calls that end an ingredients flow, so that callers pass only data and no
 * route names. Each goes through MODAL_NAVIGATOR into a nested navigator and names the screen
 * there, which is why the parameters sit two levels deep.
 */
import { useNavigation } from '@react-navigation/native';
import type { ShoppingListType } from '../productize/useRecipesProductizeShoppingListIngredients';

/** The ways of ingredients to a list or into the basket. */
export function useAddIngredientsNavigation() {
  const navigation = useNavigation();
  return {
    // Opens the steps for a list of the given type. The id may be left out, as happens when the
    // main brand's list isn't known yet.
    addIngredientsToShoppingList: (
      ingredients: string[],
      shoppingListType: ShoppingListType,
      shoppingListId = '',
    ) =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_INGREDIENTS_TO_SHOPPING_LIST_NAVIGATOR',
        params: {
          screen: 'INGREDIENTS_TO_SHOPPING_LIST_STEPS_SCREEN',
          params: { ingredients, shoppingListType, shoppingListId },
        },
      }),
    /** They are on one of the customer's own lists already, as words. */
    showAddedAsText: (shoppingListId: string) =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_INGREDIENTS_TO_SHOPPING_LIST_NAVIGATOR',
        params: {
          screen: 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SUCCESS_SCREEN',
          params: { shoppingListType: 'transversal', shoppingListId },
        },
      }),
    // Takes the ingredients alone: the basket route needs neither a type nor an id.
    addIngredientsToPekto: (ingredients: string[]) =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_INGREDIENTS_TO_BASKET_NAVIGATOR',
        params: { screen: 'INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN', params: { ingredients } },
      }),
  };
}
