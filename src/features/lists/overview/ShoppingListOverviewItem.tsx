import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { ShoppingListPreview } from '../components/ShoppingListPreview';
import type { ShoppingListSummary } from '../domain/listTypes';

type Props = { item: ShoppingListSummary };

/** The overview lies under an open list and changes with each tick there: only the row of that list is drawn. */
export const ShoppingListOverviewItem = memo(function ShoppingListOverviewItem({ item }: Props) {
  const navigation = useNavigation();
  function open() {
    if (item.subType === ListSubTypeV2.Dkm) navigation.navigate('DKM_SHOPPING_LIST_ITEMS_SCREEN');
    else if (item.subType === ListSubTypeV2.Rilo)
      navigation.navigate('RILO_SHOPPING_LIST_ITEMS_SCREEN');
    else navigation.navigate('TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN', { listId: item.id });
  }
  return <ShoppingListPreview shoppingList={item} onPress={open} />;
});
