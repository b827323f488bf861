/*
 * Draws one basket line as a swipeable row around one of two tiles: the usual one, or a simpler
 * one for an unavailable product. Product and position come from the list, while the basket line,
 * the favourite state and earlier purchases are read here through hooks. Presses are passed to the
 * shared actions together with a row object. Removing, by swipe or by button, runs through one
 * local function that also sees to the focus and to bringing the row back.
 */
import { memo, useMemo, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { PektoProductTile } from '@/features/ecommerce/storefront';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import type { YeltoBasicProduct } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusToNextRow } from '@/ui/accessibility/leadFocusTo';
import type { SwipeableHandle } from '@/ui/swipe/Swipeable';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import { usePektoBasketContextHasPreviouslyBoughtProduct } from '../../data/basketContextSelectors';
import { usePektoBasketLine } from '../../data/usePektoBasketLine';
import { PektoBasketUnavailableProductTile } from './PektoBasketUnavailableProductTile';
import type { BasketRowActions } from './useBasketRowActions';

type PektoBasketSectionListItemProps = {
  product: YeltoBasicProduct;
  /**
   * Goes into the tracking of the actions; it has no effect on how the row looks.
   */
  position: number;
  isUnavailable: boolean;
  /**
   * Reaches the usual tile only; the tile for unavailable products doesn't take it.
   */
  hideUnavailableStatus: boolean;
  /** The picker of its amount is open. */
  isActive: boolean;
  actions: BasketRowActions;
};

/** One line of the basket. To the left it goes. */
export const PektoBasketSectionListItem = memo(function PektoBasketSectionListItem({
  product,
  position,
  isUnavailable,
  hideUnavailableStatus,
  isActive,
  actions,
}: PektoBasketSectionListItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  const swipeable = useRef<SwipeableHandle>(null);
  // Read by product id. Unless the line is of the kind "some", the tile gets null for the product
  // in the basket.
  const line = usePektoBasketLine(product.id);
  // Favourites are looked up by technical article number, while basket line and earlier purchases
  // go by product id. The two must not be swapped.
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(product.technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const hasPreviouslyBought = usePektoBasketContextHasPreviouslyBoughtProduct();
  const row = useMemo(() => ({ product, position }), [position, product]);
  const place = useRef<ViewInstance>(null);
  // The cartMethod tells analytics how the product was taken out: "swipe", "click: trashcan" or
  // "click: button".
  const remove = (cartMethod: string) => {
    // Comes before the removal, while this row is still mounted and can serve as the starting
    // point for finding the next one.
    leadFocusToNextRow(place.current);
    // The callback is for the case where an alert comes up instead of a removal: when that closes,
    // the swiped row slides back. The ref is read at that moment, and the optional chaining covers
    // a row that has gone by then.
    actions.remove(row, cartMethod, () => swipeable.current?.reset());
  };
  return (
    <SwipeListItem ref={swipeable} onSwipeRight={() => remove('swipe')}>
      <View ref={place} style={styles.row}>
        {isUnavailable ? (
          <PektoBasketUnavailableProductTile
            product={product}
            onDeleteProductFromBasket={() => remove('click: trashcan')}
            onSwapButtonPressed={() => actions.findAlternatives(row)}
          />
        ) : (
          <PektoProductTile
            product={product}
            productInBasket={line.is === 'some' ? line.value : null}
            isAddingToBasket={isActive}
            isFavorite={isFavorite}
            onFavorite={() =>
              handleToggleFavoriteProduct({
                isFavorite,
                product: { ...product, longName: product.name },
              })
            }
            hasPreviouslyBoughtProduct={hasPreviouslyBought(product.id)}
            hideUnavailableStatus={hideUnavailableStatus}
            showBasketPromotions
            onPress={() => actions.open(row)}
            onPressActionButton={() => actions.openPicker(row)}
            onAddOrUpdateItemInBasket={(quantity, orderUnit, tracking) =>
              actions.change(row, quantity, orderUnit, tracking)
            }
            onDeleteProductFromBasket={() => remove('click: button')}
            onCloseActionSheet={actions.closePicker}
            onPressFindAlternatives={() => actions.findAlternatives(row)}
          />
        )}
      </View>
    </SwipeListItem>
  );
});

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  row: { backgroundColor: colors.colorNeutral000 },
}));
