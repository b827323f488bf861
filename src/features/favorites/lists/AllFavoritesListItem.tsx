/*
 * Draws one row of the list of all favourites: where the product is sold, its heart, and ways to
 * open it or put it on a list. The raw item feeds the row and the heart, while its converted form
 * goes to the list picker and the detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import type { GetFavoritesQuery } from '@/api/schema';
import { ProductChannelAvailability, useShowPektoBasket } from '@/features/ecommerce/basket';
import { TransversalListItem, useShoppingListPickerBottomSheet } from '@/features/lists';
import { FavoriteProductButton, TransversalYeltoProduct } from '@/features/products';
import { useFavoriteActions } from '../useFavoriteActions';

/**
 * Takes off null at three levels, the list, its nodes and the single entry, because the caller has
 * already filtered empty entries out.
 */
type Favorite = NonNullable<
  NonNullable<NonNullable<GetFavoritesQuery['pagedFavoriteProducts']>['nodes']>[number]
>;

/** A favourite, whichever shops sell it. */
export const AllFavoritesListItem = memo(function AllFavoritesListItem({
  item,
  index,
}: {
  item: Favorite;
  /**
   * Position in the list, counted from 0 and sent with basket tracking. A row whose index changes
   * is drawn again despite memo.
   */
  index: number;
}) {
  const navigation = useNavigation();
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const channelAvailability = item.channelAvailabilityV2 ?? [];
  const product = TransversalYeltoProduct.fromFavoriteProduct(item);
  const { showShoppingListPickerBottomSheet } = useShoppingListPickerBottomSheet({
    item: product,
    tracking: { list: 'favorites' },
    addToPektoBasketTracking: {
      cartMethod: 'click: transversal button',
      productList: 'favorites',
      productPosition: index,
    },
    showPektoBasket: useShowPektoBasket({ channelAvailability }),
  });
  return (
    <TransversalListItem
      product={item}
      availabilityChannels={
        <ProductChannelAvailability variant="small" channelAvailability={channelAvailability} />
      }
      favoriteButton={
        <FavoriteProductButton
          isFavorite
          onPress={() => handleToggleFavoriteProduct({ isFavorite: true, product: item })}
        />
      }
      onPressListItem={() => navigation.navigate('TRANSVERSAL_PRODUCT_DETAIL_SCREEN', { product })}
      onPressAddToList={showShoppingListPickerBottomSheet}
    />
  );
});
