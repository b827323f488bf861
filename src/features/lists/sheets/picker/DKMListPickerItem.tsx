/*
 * Draws the row for the brand's list and decides what a press leads to. After the callback and the
 * closing of the sheet, the guard gets add and determines when it runs. Words are then put on the
 * list directly, while a product opens its detail screen, with a flag saying whether it should be
 * added there.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { isNotNullish } from '@/app/helpers/values';
import { isString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { findBrandList } from '../../data/findShownList';
import { useShoppingListItem } from '../../data/shoppingList';
import { useDkmListId, useDkmListTotalItems } from '../../data/shoppingLists';
import { useDKMGuard } from '../../guards/useDKMGuard';
import { ShoppingListPickerItem } from './ShoppingListPickerItem';
import { useAddText } from './useAddText';
import type { ShoppingListPickerOptions } from './useShoppingListPickerBottomSheet';

type DKMListPickerItemProps = Pick<ShoppingListPickerOptions, 'item' | 'tracking'> & {
  /**
   * May be called with an undefined listId, as the row can be pressed before there is a list.
   */
  onPress?: ShoppingListPickerOptions['onAddToDkmList'];
  containerStyle?: StyleProp<ViewStyle>;
};

const SUB_TYPE = ListSubTypeV2.Dkm;

/** The main brand's list. Whoever has none yet chooses a store first. */
export function DKMListPickerItem({
  item,
  tracking,
  onPress,
  containerStyle,
}: DKMListPickerItemProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { closeBottomSheet } = useBottomSheetActions();
  const { ensureDKMGuard } = useDKMGuard();
  const { data: listId } = useDkmListId();
  const { data: count } = useDkmListTotalItems();
  // Words have no article number, so the lookup below gets undefined for them.
  const product = isString(item) ? undefined : item;
  const line = useShoppingListItem({
    technicalArticleNumber: product?.technicalArticleNumber,
    listId,
    listSubType: SUB_TYPE,
  });
  const client = useQueryClient();
  const addText = useAddText({ tracking });

  /** Runs later for who chooses a store first, and so gets the list. */
  function add() {
    // Read from the client at the time of the call, because listId above belongs to an earlier
    // render and may still be undefined when a store has just been chosen.
    const list = findBrandList(client, SUB_TYPE);
    if (isString(item)) {
      if (list) addText(item, list);
    } else
      navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
        product: item,
        trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', item.description),
        addItemToList: line.is !== 'some' || Boolean(line.value.completedAt),
      });
  }
  // A product is to be added if it has no line on the list, or if its line is completed. A line
  // still open gives false, so the same product is not asked for twice.
  return (
    <ShoppingListPickerItem
      title={t('ShoppingList.Dkm.ListTitle')}
      subTitle={
        isNotNullish(count)
          ? t('ProductDetail.Lists.ListItem.SubText', { count })
          : t('ShoppingList.Dkm.ListSubTitle')
      }
      icon="ShopHarvel"
      containerStyle={containerStyle}
      onPress={() => {
        onPress?.({ listId });
        closeBottomSheet();
        // Passed without being called, so the guard can hold it back until its condition is met.
        ensureDKMGuard(add);
      }}
    />
  );
}
