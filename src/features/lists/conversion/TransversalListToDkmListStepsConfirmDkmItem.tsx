/*
 * Shows a converted product with the tile and quantity sheet of the brand's own list, but wired to
 * the actions of the conversion. Editing passes through shared state: the tile gets the actions,
 * the active id changes, and the row with that id shows its sheet. A swipe to the right removes
 * the item from the conversion.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ActionSheetHost } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import type { ShoppingListItem } from '../domain/listTypes';
import { LIST_BRANDS } from '../items/storeList/listBrands';
import { StoreItemSheet } from '../items/storeList/StoreItemSheet';
import { StoreListItemTile } from '../items/storeList/StoreListItemTile';
import { useShoppingListsIsActiveItemId } from '../state/activeItem';
import { getEditorId } from './convertedItem';
import type { ConversionRowActions } from './ConvertedItems';

/**
 * Handed on whole to the tile and the sheet, so a prop added here reaches both of them.
 */
type Props = { item: ShoppingListItem; actions: ConversionRowActions };

/** A product that the store has, as its list will show it. */
export const TransversalListToDkmListStepsConfirmDkmItem = memo(
  function TransversalListToDkmListStepsConfirmDkmItem(props: Props) {
    const { item, actions } = props;
    const { styles } = useThemedStyles(themedStyles);
    // Each row asks about its own id, so no parent has to pass down which one is open. While it is
    // false, the sheet isn't rendered.
    const isActive = useShoppingListsIsActiveItemId(getEditorId(item));
    return (
      <SwipeListItem item={item.id} onSwipeRight={() => actions.remove(item)}>
        <ActionSheetHost
          sheet={isActive && <StoreItemSheet {...props} brand={LIST_BRANDS.dkm} isOnList={false} />}
        >
          <View style={styles.row}>
            <StoreListItemTile {...props} brand={LIST_BRANDS.dkm} isActive={isActive} showPrice />
          </View>
        </ActionSheetHost>
      </SwipeListItem>
    );
  },
);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // As high as an open quantity sheet.
  row: { flexGrow: 1, paddingLeft: spacing.m, backgroundColor: colors.colorNeutral000 },
}));
