import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { isNotNullish } from '@/app/helpers/values';
import { isString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useShoppingListItem } from '../../data/shoppingList';
import { useDkmListId, useDkmListTotalItems } from '../../data/shoppingLists';
import { useDKMGuard } from '../../guards/useDKMGuard';
import { ShoppingListPickerItem } from './ShoppingListPickerItem';
import { useAddText } from './useAddText';
import type { ShoppingListPickerOptions } from './useShoppingListPickerBottomSheet';

type DKMListPickerItemProps = Pick<ShoppingListPickerOptions, 'item' | 'tracking'> & {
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
  const product = isString(item) ? undefined : item;
  const { shoppingListItem } = useShoppingListItem({
    technicalArticleNumber: product?.technicalArticleNumber,
    listId: product && listId,
    listSubType: SUB_TYPE,
  });
  const text = isString(item) ? item : undefined;
  const addText = useAddText({ text, listId, listSubType: SUB_TYPE, tracking });

  function add() {
    if (isString(item)) addText(item);
    else
      navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
        product: item,
        trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', item.description),
        addItemToList: !shoppingListItem || Boolean(shoppingListItem.completedAt),
      });
  }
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
        ensureDKMGuard(add);
      }}
    />
  );
}
