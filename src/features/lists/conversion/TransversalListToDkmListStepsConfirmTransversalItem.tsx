/*
 * Fits the general product row to an item that has no known product in the store. Pressing the
 * row, its name or the swap button leads to the alternatives, while a swipe or the bin removes the
 * item from the conversion. No check box handler is passed, so the row has no box and keeps its
 * large picture.
 */
import { memo } from 'react';
import { noop } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import { ShopsSwapButton } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import { TransversalListItem } from '../components/TransversalListItem';
import type { ShoppingListItem } from '../domain/listTypes';
import { mapShoppingListItemToTransversalProduct } from '../domain/transversalProduct';
import type { ConversionRowActions } from './ConvertedItems';

type Props = { item: ShoppingListItem; actions: ConversionRowActions };

/** Something that the store doesn't have, or that are only words to it: a product can take its place. */
export const TransversalListToDkmListStepsConfirmTransversalItem = memo(
  function TransversalListToDkmListStepsConfirmTransversalItem({ item, actions }: Props) {
    const { t } = useTranslation();
    const { styles, theme } = useThemedStyles(themedStyles);
    // The amount beside it can be read but not changed here. The row shows an amount only if it
    // gets a handler, which is why a function that does nothing is passed together with the
    // disabled flag; without it the add button would appear instead.
    const findAlternatives = () => actions.findAlternatives(item);
    // Shared by the swipe and the bin, so both ways remove the same item in the same way. The bin
    // takes the place that the row keeps for the favourite button.
    const remove = () => actions.remove(item);
    return (
      <SwipeListItem item={item.id} onSwipeRight={remove}>
        <TransversalListItem
          product={mapShoppingListItemToTransversalProduct(item)}
          transversalListItem={item}
          onPressListItem={findAlternatives}
          onPressActionInfoButton={noop}
          disabledActionInfoButton
          titleActionButton={
            <ShopsSwapButton
              label={t('GlobalComponents.Label.TextToProduct')}
              onPress={findAlternatives}
            />
          }
          // For those who can't swipe.
          favoriteButton={
            <ActionIconButton
              iconSource="FunctionalTrash"
              iconColor={theme.colors.colorNeutral800}
              buttonStyle={styles.remove}
              accessibilityLabel={t(
                'accessibility:ShoppingLists.AddList.AccessibilityLabel.Remove',
              )}
              testID={makeTestID('deleteButton')}
              onPress={remove}
            />
          }
        />
      </SwipeListItem>
    );
  },
);

/**
 * Gives the bin no background of its own, so the colour of the row shows through, also while it is
 * pressed.
 */
const themedStyles = ThemedStyleSheet.create(() => ({
  remove: { backgroundColor: 'transparent' },
}));
