import { useNavigation } from '@react-navigation/native';
import { getUncheckedItems } from '../domain/listItems';
import type { ShoppingList } from '../domain/listTypes';
import { useRoomOnDkmList } from './useRoomOnDkmList';

/** The way of a list of the customer's own to the main brand's list. */
export function useDkmConversion({ list }: { list: ShoppingList }) {
  const navigation = useNavigation();
  const itemsAmount = getUncheckedItems(list.items).length;
  const { hasRoom, isLoading, askToEmptyList } = useRoomOnDkmList({ itemsAmount });

  const open = (mayEmptyList: boolean) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_DKM_TRANSVERSAL_LIST_TO_DKM_LIST_NAVIGATOR',
      params: {
        screen: 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_STEPS_SCREEN',
        params: { list, mayEmptyList },
      },
    });
  return {
    handleListToDkmListConversion: () => (hasRoom ? open(false) : askToEmptyList(() => open(true))),
    disabled: isLoading || itemsAmount === 0,
  };
}
