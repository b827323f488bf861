/*
 * Lets the customer put a product on a list, change its amount there or take it off, and shows the
 * channels where it is sold. The product is looked up on two lists, the one chosen here and the
 * one the screen was opened for, and one of them is followed. The state of that line picks between
 * the quantity picker, a failure with a retry, and the add button. Changes go to the followed
 * list, and a pick in the bottom sheet feeds back into which list that is.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Unit } from '@/api/schema/enums';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { makeTestID } from '@/app/testing/testId';
import { ProductChannelAvailability, useShowPektoBasket } from '@/features/ecommerce/basket';
import {
  useShoppingListItem,
  useShoppingListItemsActions,
  useShoppingListPickerBottomSheet,
  useShoppingListSubType,
  type ListableProduct,
} from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FailureState } from '@/ui/states/FailureState';
import { ShopsAmountQuantityPicker } from '../../components/pickers/ShopsAmountQuantityPicker';
import { DkmTransversalYeltoBasicProduct } from '../../domain/dkmProduct';
import {
  mapOrderUnitToUnit,
  mapToProductOrderUnit,
  mapUnitToOrderUnit,
} from '../../domain/orderUnits';
import { DETAIL_TRACKING } from '../detailTracking';
import { SelectedTransversalList } from './SelectedTransversalList';

const BASKET_TRACKING = {
  cartMethod: 'click: transversal button',
  productList: DETAIL_TRACKING.list,
  productPosition: 0,
};

type TransversalProductDetailActionsProps = {
  /**
   * Read for its order unit, its channels and its article number, while the quantity shown comes
   * from the line on the list.
   */
  product: ListableProduct;
  /** The list that the screen was opened for. */
  listId?: string;
};

/** How much of a product is on one of the customer's lists, and where it is sold. */
export function TransversalProductDetailActions({
  product,
  listId,
}: TransversalProductDetailActionsProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { channelAvailabilityV2, technicalArticleNumber } = product;

  // The list that was chosen last counts for as long as the product is on it.
  const [chosenListId, setChosenListId] = useState<string>();
  const chosen = useShoppingListItem({ listId: chosenListId, technicalArticleNumber });
  const own = useShoppingListItem({ listId, technicalArticleNumber });
  // Line and id are picked as a pair, so that changes go to the list the line was read from. Say
  // the screen opened for list A and the customer picks B: A is followed until the line on B is
  // found, then B. Once the product is gone from B, the pair falls back to A.
  const [line, followedListId] = chosen.is === 'some' ? [chosen, chosenListId] : [own, listId];
  // Stays undefined while the line is unknown or failed, as well as when the product is not on the
  // list.
  const item = line.is === 'some' ? line.value : undefined;
  const { listSubType } = useShoppingListSubType({ listId: followedListId });
  // Bound to the followed list, so these switch along with it on the render in which the pair
  // above changes.
  const { createListItem, updateListItem, deleteListItem, uncheckListItem } =
    useShoppingListItemsActions({ listId: followedListId, listSubType });

  // Handed to both callbacks of the bottom sheet. A pick without a listId clears the choice, which
  // leaves the list of the screen as the one to follow.
  const rememberList = (picked: { listId?: string }) => setChosenListId(picked.listId);
  // The basket hook sits inside the argument, yet it runs on each render like the others. It must
  // not move into a condition or into a handler.
  const { showShoppingListPickerBottomSheet } = useShoppingListPickerBottomSheet({
    item: DkmTransversalYeltoBasicProduct.fromProductItem(product),
    tracking: DETAIL_TRACKING,
    addToPektoBasketTracking: BASKET_TRACKING,
    showPektoBasket: useShowPektoBasket({ channelAvailability: channelAvailabilityV2 }),
    onAddToTransversalList: rememberList,
    onAddToDkmList: rememberList,
  });

  // Runs from the add button, which also shows for an item that has been completed. Such an item
  // is unchecked, not created a second time. Without an item the product goes straight to the
  // followed list, and the bottom sheet asks for a list only when there is none to follow.
  const add = () => {
    const tracking = DETAIL_TRACKING;
    if (item) uncheckListItem({ variables: { item, isSwipeAction: false }, tracking });
    else if (followedListId) createListItem({ variables: { product }, tracking });
    else showShoppingListPickerBottomSheet();
  };

  // Only a product sold by piece or by kilogram offers a choice of unit.
  const canChooseUnits = product.orderUnit === Unit.PieceOrKilogram;
  // A completed item counts as not listed, so the add button returns for it. The picker takes its
  // quantity and unit from this copy on the list, and the units on offer from the product itself.
  const listed = item && !item.completedAt ? item.product : undefined;
  // The flag covers the list controls only, so the channels below show either way. A failed line
  // that is paused skips the failure and gets the add button, which spins only while the line is
  // unknown.
  return (
    <View style={styles.block}>
      <FeatureFlag flag="lists">
        <View style={styles.actions}>
          {listed ? (
            <>
              <SelectedTransversalList listId={followedListId} />
              <ShopsAmountQuantityPicker
                orderUnits={mapToProductOrderUnit(product.orderUnit) ?? []}
                canChooseUnits={canChooseUnits}
                currentOrderUnit={mapUnitToOrderUnit(listed.unitCode)}
                currentQuantity={listed.quantity}
                pickerSize="medium"
                headerStyle={styles.pickerHeader}
                onUpdate={(quantity, orderUnit, list_method) =>
                  updateListItem({
                    variables: { item, quantity, unit: mapOrderUnitToUnit(orderUnit) },
                    tracking: { ...DETAIL_TRACKING, list_method },
                  })
                }
                onDelete={() =>
                  deleteListItem({
                    variables: { item, isSwipeAction: false },
                    tracking: DETAIL_TRACKING,
                  })
                }
              />
            </>
          ) : line.is === 'failed' && !line.isPaused ? (
            <FailureState isPage={false} onRetry={line.retry} contentStyle={styles.failure} />
          ) : (
            <Button.Primary
              title={t('ProductDetail.CartButton.Title')}
              testID={makeTestID('addToListButton')}
              loading={line.is === 'unknown'}
              onPress={add}
              containerStyle={styles.add}
            />
          )}
        </View>
      </FeatureFlag>
      {isNonEmptyArray(channelAvailabilityV2) && (
        <ProductChannelAvailability channelAvailability={channelAvailabilityV2} />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  block: { marginBottom: spacing.s, backgroundColor: colors.colorNeutral000 },
  actions: { padding: spacing.m },
  failure: { backgroundColor: colors.colorNeutral000 },
  pickerHeader: { paddingBottom: spacing.s },
  add: { marginVertical: spacing.xs },
}));
