/*
 * Joins the search term to one shopping list. TermOnList looks up a text item with the term as its
 * description, and the item found, or its absence, decides what the button shows and does. Changes
 * go through the list actions, while ProductGenericTermListItem draws the row around the button
 * and the sheet it is handed.
 */
import { memo, useState } from 'react';
import type { ListSubTypeV2 } from '@/api/schema';
import { useShoppingListItemsActions, useShoppingListTextItem } from '@/features/lists';
import {
  mapOrderUnitToUnit,
  mapUnitToOrderUnit,
  ProductButton,
  ShopsProductActionSheet,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ProductGenericTermListItem } from './ProductGenericTermListItem';

type GenericTermListItemProps = {
  searchValue: string;
  /** Absent while it is on its way: nothing can be added yet. */
  listId?: string;
  listSubType: ListSubTypeV2;
};

/**
 * Goes along with all four list actions, so that each is tracked under the same list name.
 */
const TRACKING = { list: 'search results' };

/** The term as an item of one list: how much of it is there, or a way to put it there. */
export const GenericTermListItem = memo(function GenericTermListItem(
  props: GenericTermListItemProps,
) {
  // Who types on has left the amount of the last word.
  return <TermOnList key={props.searchValue} {...props} />;
});

function TermOnList({ searchValue, listId, listSubType }: GenericTermListItemProps) {
  const { t } = useTranslation();
  // Starts closed again for another term, as the key above then builds a new TermOnList.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { textListItem: item } = useShoppingListTextItem({ description: searchValue, listId });
  const { createTextListItem, uncheckListItem, updateListItem, deleteListItem } =
    useShoppingListItemsActions({ listId, listSubType });
  const { quantity, unitCode } = item?.product ?? {};
  const pressed = { item, isSwipeAction: false };

  // An item that is already there is unchecked, not created a second time: if 'melk' was ticked
  // off, a press brings that same item back. The button gets this only with a listId.
  const add = () =>
    item
      ? uncheckListItem({ variables: pressed, tracking: TRACKING })
      : createTextListItem({ variables: { name: searchValue }, tracking: TRACKING });

  // The sheet needs both the open state and an item, since its update and deletion work on that
  // item.
  return (
    <ProductGenericTermListItem
      searchTerm={searchValue}
      subTitle={t('Global.ProductSearch.GenericTerm.BodyCopy', { genericTerm: searchValue.trim() })}
      renderButtonComponent={
        <ProductButton
          isExistingListItem={Boolean(item)}
          isChecked={Boolean(item?.completedAt)}
          quantity={quantity}
          unit={unitCode}
          onPressProductButton={() => setIsSheetOpen(true)}
          onCreate={listId ? add : undefined}
        />
      }
      renderActionsheetComponent={
        isSheetOpen &&
        item && (
          <ShopsProductActionSheet
            initialQuantity={quantity}
            initialOrderUnit={mapUnitToOrderUnit(unitCode)}
            onUpdate={(newQuantity, orderUnit, list_method) =>
              updateListItem({
                variables: { item, quantity: newQuantity, unit: mapOrderUnitToUnit(orderUnit) },
                tracking: { ...TRACKING, list_method },
              })
            }
            onDelete={() => deleteListItem({ variables: pressed, tracking: TRACKING })}
            onClose={() => setIsSheetOpen(false)}
          />
        )
      }
    />
  );
}
