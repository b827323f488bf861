import { Warehouse } from '@/api/schema';
import { useDkmListId } from '@/features/lists';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { useAddIngredientsNavigation } from './useAddIngredientsNavigation';
import { useAskForDestination } from './useAskForDestination';

/** Brings ingredients to the list or basket of the shop in which the customer is; elsewhere it asks where to. */
export function useAddIngredients() {
  const warehouse = useRecipesActiveWarehouse();
  const { addIngredientsToShoppingList, addIngredientsToPekto } = useAddIngredientsNavigation();
  const ask = useAskForDestination();
  // Who opens a recipe is about to be asked: a list that somebody else has made is there by then.
  const { data: dkmListId } = useDkmListId({ options: { refetchOnMount: 'always' } });

  if (warehouse === Warehouse.Dkm)
    return (ingredients: string[]) => addIngredientsToShoppingList(ingredients, 'dkm', dkmListId);
  const isWebShop = warehouse === Warehouse.PektoDkm || warehouse === Warehouse.PektoTerravi;
  return isWebShop ? addIngredientsToPekto : ask;
}
