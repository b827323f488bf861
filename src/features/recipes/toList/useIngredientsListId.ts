import { useDkmListId } from '@/features/lists';
import type { ListForIngredients } from '../screens';

/** A new customer had no list of the main brand when the way there began. */
export function useIngredientsListId({ shoppingListId }: ListForIngredients): string {
  const { data: dkmListId = '' } = useDkmListId();
  return shoppingListId || dkmListId;
}
