import { useMemo } from 'react';
import { ListSubTypeV2 as ListSubType, OrderUnit } from '@/api/schema/enums';
import { toAnswer } from '@/app/cache/answer';
import {
  countLine,
  type CountedLine,
  DkmTransversalYeltoBasicProduct,
  mapUnitToOrderUnit,
} from '@/features/products';
import { getUncheckedItems } from '../domain/listItems';
import type { ShoppingListItem } from '../domain/listTypes';
import { useShoppingListItems } from './shoppingList';
import { useDkmListId, useRiloListId } from './shoppingLists';

export type BrandListSubType = keyof typeof LIST_IDS;

const LIST_IDS = { [ListSubType.Dkm]: useDkmListId, [ListSubType.Rilo]: useRiloListId };

/** What is still to be bought from a brand's list, as promotions count it. Nothing until the list is known. */
export function useCountedItems(listSubType: BrandListSubType): CountedLine[] | undefined {
  const useListId = LIST_IDS[listSubType];
  const list = useListId();
  const listId = list.data;
  // With its kind the list comes with the prices of the customer's store.
  const { items } = useShoppingListItems({ listId, listSubType });
  const hasNone = toAnswer(list).is === 'none';
  return useMemo(
    () => (items || hasNone ? getUncheckedItems(items).flatMap(countItem) : undefined),
    [items, hasNone],
  );
}

function countItem({ product }: ShoppingListItem): CountedLine[] {
  const model = DkmTransversalYeltoBasicProduct.fromShoppingListProduct(product);
  const orderUnit = mapUnitToOrderUnit(product?.unitCode) ?? OrderUnit.Piece;
  return model && product?.quantity ? [countLine(model, product.quantity, orderUnit)] : [];
}
