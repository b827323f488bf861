/*
 * Draws the row of an item that isn't completed yet, by filling the slots of TransversalListItem.
 * What is known of the product decides which slots are used: an article number allows the badge,
 * its absence brings the swap button, and product data brings the favorite button. Presses go to
 * the row actions, except the tick, which comes from the parent because the row has to slide
 * before the item is toggled.
 */
import {
  ProductChannelAvailability,
  usePektoBasketContextHasPreviouslyBoughtProduct,
} from '@/features/ecommerce/basket';
import { useIsFavoriteProduct } from '@/features/favorites';
import { FavoriteProductButton, mapToProductOrderUnit, ShopsSwapButton } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { TransversalListItem } from '../../components/TransversalListItem';
import { mapShoppingListItemToTransversalProduct } from '../../domain/transversalProduct';
import { useShoppingListsIsActiveItemId } from '../../state/activeItem';
import { ItemAmountSheet } from '../row/ItemAmountSheet';
import type { OwnItemProps } from './TransversalShoppingListItem';

type Props = OwnItemProps & { isTicked: boolean; onTick: () => void };

/** Still to buy. */
export function OpenListItem({ item, actions, isTicked, onTick }: Props) {
  const { t } = useTranslation();
  const { product } = item;
  // Undefined for an item without a product. An empty number counts as none too, since the badge
  // and the swap button both test for truth: the row has one of the two at most.
  const number = product?.technicalArticleNumber;
  // True between actions.edit and actions.stopEditing. The amount sheet is mounted only for that
  // time, so its scroll into view starts anew with each opening.
  const isActive = useShoppingListsIsActiveItemId(item.id);
  const { isFavoriteProduct } = useIsFavoriteProduct(number);
  // A function to be asked with a number, so the hook itself can run for items that have none.
  const wasBoughtBefore = usePektoBasketContextHasPreviouslyBoughtProduct();
  return (
    <TransversalListItem
      product={mapShoppingListItemToTransversalProduct(item)}
      transversalListItem={item}
      checkboxChecked={isTicked}
      onPressCheckbox={onTick}
      onRemove={() => actions.remove(item, false)}
      onPressListItem={() => actions.open(item)}
      onPressActionInfoButton={() => actions.edit(item)}
      availabilityChannels={
        <ProductChannelAvailability
          // The next size takes two lines on a phone.
          variant="x-small"
          channelAvailability={product?.data?.channelAvailabilityV2}
        />
      }
      favoriteButton={
        product?.data && (
          <FavoriteProductButton
            isFavorite={isFavoriteProduct}
            onPress={() => actions.toggleFavorite(item, isFavoriteProduct)}
          />
        )
      }
      badge={
        number && wasBoughtBefore(number)
          ? { text: t('pekto:ProductTile.Labels.PreviouslyBought') }
          : undefined
      }
      titleActionButton={
        !number && (
          <ShopsSwapButton
            label={t('GlobalComponents.Label.TextToProduct')}
            onPress={() => actions.open(item)}
          />
        )
      }
      actionSheet={
        isActive && (
          <ItemAmountSheet
            item={item}
            actions={actions}
            orderUnits={mapToProductOrderUnit(product?.data?.orderUnit)}
          />
        )
      }
    />
  );
}
