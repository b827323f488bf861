/*
 * Decides by warehouse how ingredients travel on. In the two web shop warehouses the hook returns
 * a function that opens the basket steps directly; elsewhere it returns one that first shows a
 * bottom sheet with destinations. Both take the ingredient names, so the caller needn't know which
 * one it holds.
 */
import { useNavigation } from '@react-navigation/native';
import { Warehouse } from '@/api/schema';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { IngredientsDestinationPicker } from './IngredientsDestinationPicker';

/** Brings ingredients where the customer wants them; in the web shop that is its basket. */
export function useAddIngredients() {
  const navigation = useNavigation();
  const warehouse = useRecipesActiveWarehouse();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();

  const addToBasket = (ingredients: string[]) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_INGREDIENTS_TO_BASKET_NAVIGATOR',
      params: { screen: 'INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN', params: { ingredients } },
    });

  function ask(ingredients: string[]) {
    showBottomSheet({
      component: (
        <IngredientsDestinationPicker
          ingredients={ingredients}
          onPickBasket={() => {
            // The sheet is closed before the basket steps open, or it would still be up when they
            // appear.
            closeBottomSheet();
            addToBasket(ingredients);
          }}
          onPickList={closeBottomSheet}
          onListCreated={() => ask(ingredients)}
        />
      ),
      props: { withHandle: false },
    });
  }
  // PektoDkm and PektoTerravi share one path: either value skips the question.
  const isWebShop = warehouse === Warehouse.PektoDkm || warehouse === Warehouse.PektoTerravi;
  return isWebShop ? addToBasket : ask;
}
