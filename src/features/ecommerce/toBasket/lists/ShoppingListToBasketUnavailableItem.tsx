/*
 * Draws one entry that can't be ordered, with its amount behind a disabled button and a way to
 * look for alternatives. A swipe to the right hands the list item's id to `onDelete`, while the
 * swap button hands over the whole entry. Being memoised, it isn't drawn again for a parent's
 * render that leaves its props the same.
 */
import { memo } from 'react';
import { defineProductTitle, HorizontalProductTile, ShopsSwapButton } from '@/features/products';
import { PektoActionProductButton } from '@/features/ecommerce/storefront';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import type { ConvertedPektoListItem } from './convertedList';

type Props = {
  item: ConvertedPektoListItem;
  onDelete: (itemId: string) => void;
  onPressFindAlternatives: (item: ConvertedPektoListItem) => void;
  /**
   * Set while a conversion runs, for the swap button.
   */
  isDisabled: boolean;
};

/**
 * The amount button is disabled for good, so its press has nothing to do.
 */
const ignore = () => {};

/** Something on the list that the shop can't supply, or that are only words to it. */
export const ShoppingListToBasketUnavailableItem = memo(
  function ShoppingListToBasketUnavailableItem({
    item,
    onDelete,
    onPressFindAlternatives,
    isDisabled,
  }: Props) {
    const { styles } = useThemedStyles(themedStyles);
    const { product, listItem, quantity, orderUnit } = item;
    // Stays undefined for an entry without a product, and the tile then shows the list item's
    // description. The `||` there also passes over an empty title, in favour of the product's
    // name.
    const title = product && defineProductTitle(product.brand, product.description, product.volume);
    return (
      // It stays, without an amount, and comes back for the new record.
      <SwipeListItem onSwipeRight={() => onDelete(listItem.id)} item={item}>
        <HorizontalProductTile
          productName={title || product?.name || listItem.description}
          imageUrl={product?.imageUrl}
          isAvailable={false}
          onPressDisabled
          style={styles.row}
          renderButtonComponent={
            <PektoActionProductButton
              disabled
              onPress={ignore}
              packSize={product?.packSize}
              productInBasketQuantity={quantity}
              productInBasketUnit={orderUnit}
            />
          }
          renderSubheaderComponent={
            <ShopsSwapButton onPress={() => onPressFindAlternatives(item)} disabled={isDisabled} />
          }
        />
      </SwipeListItem>
    );
  },
);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m },
}));
