import { useNavigation } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { ShoppingListPreview } from '../components/ShoppingListPreview';
import type { ShoppingListSummary } from '../domain/listTypes';

export function ShoppingListOverviewItem({ item }: { item: ShoppingListSummary }) {
  const navigation = useNavigation();
  function open() {
    if (item.subType === ListSubTypeV2.Dkm) navigation.navigate('DKM_SHOPPING_LIST_ITEMS_SCREEN');
    else if (item.subType === ListSubTypeV2.Rilo)
      navigation.navigate('RILO_SHOPPING_LIST_ITEMS_SCREEN');
    else navigation.navigate('TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN', { listId: item.id });
  }
  return <ShoppingListPreview shoppingList={item} onPress={open} />;
}
