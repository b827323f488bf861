/*
 * Returns a function that leads from ingredients to their destination through one or two bottom
 * sheets. The first asks where to; a shop's list or the basket then leads straight to the matching
 * steps. For one of the customer's own lists a second sheet may ask for text or products. The
 * ingredients travel in closures, so nothing is stored between the sheets.
 */
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { ShoppingListType } from '../productize/useRecipesProductizeShoppingListIngredients';
import { useRememberRecipe } from '../useRememberRecipe';
import { ConversionMethodPicker } from './ConversionMethodPicker';
import { IngredientsDestinationPicker } from './IngredientsDestinationPicker';
import { useAddIngredientsNavigation } from './useAddIngredientsNavigation';

/** Asks for a list or the basket, and for one of the customer's own lists also whether products are wanted. */
export function useAskForDestination() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  // With the flag off, an own list goes straight to the product steps and the second sheet never
  // opens.
  const canStayText = useFeatureFlag('transversalRecipeToText');
  const rememberRecipe = useRememberRecipe();
  const showOutcome = useShowOutcome();
  const { addIngredientsToShoppingList, addIngredientsToPekto, showAddedAsText } =
    useAddIngredientsNavigation();

  return function askForDestination(ingredients: string[]) {
    // Shared by the main brand's list and the product choice for an own list; only the type and
    // the id differ.
    const findProducts = (type: ShoppingListType, listId?: string) => {
      closeBottomSheet();
      addIngredientsToShoppingList(ingredients, type, listId);
    };
    const askForMethod = (listId: string) => {
      // By the time of the answer another sheet may be open.
      const close = showBottomSheet({
        component: (
          <ConversionMethodPicker
            listId={listId}
            ingredients={ingredients}
            onPickProducts={() => findProducts('transversal', listId)}
            onTextAdded={() => {
              // Only added text gets here. A refusal closes the sheet and neither remembers the
              // recipe nor shows an outcome.
              rememberRecipe();
              showOutcome(() => showAddedAsText(listId));
              close();
            }}
            onTextRefused={() => close()}
          />
        ),
        props: { withHandle: false },
      });
    };

    // A new list reopens this same question with the same ingredients, so the customer can then
    // pick it.
    showBottomSheet({
      component: (
        <IngredientsDestinationPicker
          onPickDkmList={(listId) => findProducts('dkm', listId)}
          onPickBasket={() => {
            closeBottomSheet();
            addIngredientsToPekto(ingredients);
          }}
          onPickList={(listId) =>
            canStayText ? askForMethod(listId) : findProducts('transversal', listId)
          }
          onNewListEnded={() => askForDestination(ingredients)}
        />
      ),
      props: { withHandle: false },
    });
  };
}
