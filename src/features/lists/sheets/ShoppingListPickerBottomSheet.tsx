/*
 * Shows the lists that suit the item as rows, and adds the item to the list whose row is pressed.
 * The parent loads and filters the lists, while ListRow holds the actions for its own list. A
 * press reports the choice, closes the sheet and then creates the entry, as text or as a product.
 */
import { ListSubTypeV2 } from '@/api/schema';
import { isString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import { BottomSheetMenuItem } from '@/ui/sheets/BottomSheetMenuItem';
import type { YeltoBasicProduct } from '@/features/products';
import { useShoppingListItemsActions } from '../actions/useShoppingListItemsActions';
import { useShoppingLists } from '../data/shoppingLists';
import { getItemSubTypes } from '../domain/itemSubTypes';
import type { ShoppingListSummary } from '../domain/listTypes';
import type { ShoppingListPickerOptions } from './useShoppingListPickerBottomSheet';

type Props = ShoppingListPickerOptions & { onClose: () => void };

/** For now the customer's lists, one below the other, and the thing goes on the one that is pressed. */
export function ShoppingListPickerBottomSheet(props: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Until the lists arrive this is empty, so the heading for creating a list is shown.
  const { data: lists = [] } = useShoppingLists();
  const subTypes = getItemSubTypes(props);
  // Counts all lists, also those filtered out below.
  const about = lists.length > 0 ? 'ProductDetail.Lists' : 'ProductDetail.Lists.Create';
  return (
    <>
      <BottomSheetHeader
        title={t(`${about}.Title`)}
        subtitle={t(`${about}.Body`)}
        onClose={props.onClose}
        containerStyle={styles.header}
      />
      {lists
        .filter(({ subType }) => subTypes.includes(subType))
        .map((list) => (
          <ListRow key={list.id} list={list} {...props} />
        ))}
    </>
  );
}

/**
 * A component of its own because the actions come from a hook bound to one list, and hooks must
 * not be called inside the parent's map.
 */
function ListRow({
  list: { id, name, subType },
  item,
  tracking,
  onAddToDkmList,
  onAddToTransversalList,
  onClose,
}: Props & { list: ShoppingListSummary }) {
  const { t } = useTranslation();
  const { createListItem, createTextListItem } = useShoppingListItemsActions({
    listId: id,
    listSubType: subType,
  });
  const isDkm = subType === ListSubTypeV2.Dkm;
  return (
    <BottomSheetMenuItem
      title={isDkm ? t('ShoppingList.Dkm.ListTitle') : name}
      icon={isDkm ? 'ShopHarvel' : 'MainNavListsActive'}
      onPress={() => {
        // The callback is optional and differs by the kind of list, though both get the id in the
        // same shape.
        (isDkm ? onAddToDkmList : onAddToTransversalList)?.({ listId: id });
        onClose();
        if (isString(item)) createTextListItem({ variables: { name: item }, tracking });
        else createListItem({ variables: { product: toRecord(item) }, tracking });
      }}
    />
  );
}

/**
 * Fills gaps with the empty values used for a new entry. A product with just the name 'Milk' gets
 * an empty article number, longName 'Milk', and null for brand and orderUnit.
 */
const toRecord = ({ technicalArticleNumber, name, brand, price, imageUrl }: YeltoBasicProduct) => ({
  technicalArticleNumber: technicalArticleNumber ?? '',
  longName: name ?? '',
  brand: brand ?? null,
  orderUnit: price?.unit ?? null,
  image: { thumbnail: imageUrl },
});

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  header: { paddingHorizontal: spacing.m },
}));
