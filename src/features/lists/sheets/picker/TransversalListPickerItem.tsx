/*
 * Draws one own list as a row and sends the item on its way when pressed. The order is the
 * caller's callback, the closing of the sheet, then either adding the words or opening the
 * product's screen.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { isString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useShoppingListWithoutItems } from '../../data/shoppingList';
import type { ShoppingListSummary } from '../../domain/listTypes';
import { ShoppingListPickerItem } from './ShoppingListPickerItem';
import { useAddText } from './useAddText';
import type { ShoppingListPickerOptions } from './useShoppingListPickerBottomSheet';

type TransversalListPickerItemProps = Pick<ShoppingListPickerOptions, 'item' | 'tracking'> & {
  list: ShoppingListSummary;
  onPress?: ShoppingListPickerOptions['onAddToTransversalList'];
  containerStyle?: StyleProp<ViewStyle>;
};

/** One of the customer's own lists. Words go on it at once; a product is shown first, with its amount. */
export function TransversalListPickerItem({
  list,
  item,
  tracking,
  onPress,
  containerStyle,
}: TransversalListPickerItemProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { closeBottomSheet } = useBottomSheetActions();
  // Taken at render because it is a hook; the list is named later, at the press.
  const addText = useAddText({ tracking });
  // What is on it decides whether the words are new.
  useShoppingListWithoutItems({ listId: isString(item) ? list.id : undefined });
  // A list without a known total is shown as having 0 items.
  return (
    <ShoppingListPickerItem
      title={list.name}
      subTitle={t('ProductDetail.Lists.ListItem.SubText', { count: list.totalItems ?? 0 })}
      icon="MainNavListsActive"
      containerStyle={containerStyle}
      onPress={() => {
        onPress?.({ listId: list.id });
        closeBottomSheet();
        // Words need no further screen. A product is passed on together with the list's id, and
        // addItemToList is always true here, whereas the brand's row first looks at what is
        // already on its list.
        if (isString(item)) addText(item, list);
        else
          navigation.navigate('TRANSVERSAL_PRODUCT_DETAIL_SCREEN', {
            listId: list.id,
            product: item,
            addItemToList: true,
          });
      }}
    />
  );
}
