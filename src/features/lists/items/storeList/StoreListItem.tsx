/*
 * Renders one row: a swipe container and a sheet host around a check box and a body that depends
 * on the kind of the item. useRow supplies the swipe, the state of the box and the handler for
 * ticking. getRowKind chooses between struck-through words, a product tile and the generic body.
 * Which item is active is shared state, and the row whose id it holds shows the amount sheet.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ActionSheetHost } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import { ItemCheckbox } from '../../components/ItemCheckbox';
import { getItemName } from '../../domain/getItemName';
import type { ShoppingListItem } from '../../domain/listTypes';
import { useShoppingListsIsActiveItemId } from '../../state/activeItem';
import { useRow } from '../row/useRow';
import { CheckedListItem } from './CheckedListItem';
import { GenericListItem } from './GenericListItem';
import type { ListBrand } from './listBrands';
import { getRowKind } from './rowKind';
import { StoreItemSheet } from './StoreItemSheet';
import { StoreListItemTile } from './StoreListItemTile';
import type { StoreRowActions } from './useStoreRowActions';

export type StoreListItemProps = {
  item: ShoppingListItem;
  brand: ListBrand;
  actions: StoreRowActions;
  showPrice: boolean;
};

/** One thing on the list of a store. To the right it is ticked off, to the left it goes. */
export const StoreListItem = memo(function StoreListItem({
  showPrice,
  ...props
}: StoreListItemProps) {
  // The price switch is taken out of the props above, because only the product tile takes it. The
  // rest can be spread into the sheet and the bodies.
  const { item, actions } = props;
  const { styles } = useThemedStyles(themedStyles);
  // The box goes by isTicked and the body by the kind, which comes from the item alone. So the box
  // can change before the body does.
  const { swipe, isTicked, tick } = useRow(item, actions);
  const kind = getRowKind(item);
  // An item that is ticked off isn't active even if its id still is, so its sheet goes away. The
  // hook must stay on the left of &&: on the right it would be skipped for checked rows, and the
  // order of hooks would change once an item is ticked.
  const isActive = useShoppingListsIsActiveItemId(item.id) && kind !== 'checked';
  return (
    <SwipeListItem {...swipe}>
      <ActionSheetHost sheet={isActive && <StoreItemSheet {...props} />}>
        <View testID={makeTestID('shoppingListItem')} style={styles.row}>
          <ItemCheckbox
            itemId={item.id}
            description={getItemName(item)}
            isTicked={isTicked}
            onTick={tick}
            onRemove={() => actions.remove(item, false)}
            testID="shoppingListItemCompletedCheckbox"
          />
          <View style={styles.body}>
            {kind === 'checked' && <CheckedListItem item={item} />}
            {kind === 'product' && (
              <StoreListItemTile {...props} isActive={isActive} showPrice={showPrice} />
            )}
            {(kind === 'unavailable' || kind === 'text') && (
              <GenericListItem {...props} isUnavailable={kind === 'unavailable'} />
            )}
          </View>
        </View>
      </ActionSheetHost>
    </SwipeListItem>
  );
});

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    // As high as an open quantity sheet.
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingLeft: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  body: { flex: 1 },
}));
