import { memo } from 'react';
import { usePektoBasketContextHasPreviouslyBoughtProduct } from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { PektoProductTile, type PektoProductTileProps } from './PektoProductTile';
import { usePektoProductTile } from './usePektoProductTile';

type LookOfTile = Pick<
  PektoProductTileProps,
  | 'activePromotionId'
  | 'arePromotionsClickable'
  | 'badge'
  | 'direction'
  | 'hideAmountPickerPromotions'
  | 'rounded'
  | 'showCombineText'
  | 'showEcoScoreLabel'
  | 'showNutriScoreLabel'
>;

export type PektoProductsListItemProps = LookOfTile & {
  product: YeltoBasicProduct;
  /** In its list, counted from 0. */
  position: number;
  /** How analytics calls the list. */
  trackedProductList?: string;
  /** Where a press on the tile counts for another list. */
  trackedClickList?: string;
  /** Says nothing new where everything was bought before. */
  hidePreviouslyBought?: boolean;
};

/** A tile that works on the customer's basket and favourites. It needs a `PektoProductTilesProvider` around its list. */
export const PektoProductsListItem = memo(function PektoProductsListItem({
  product,
  position,
  trackedProductList,
  trackedClickList = trackedProductList,
  hidePreviouslyBought = false,
  ...look
}: PektoProductsListItemProps) {
  const tile = usePektoProductTile({
    product,
    tracking: { productList: trackedProductList, productPosition: position },
    trackedClickList,
  });
  const hasPreviouslyBought = usePektoBasketContextHasPreviouslyBoughtProduct();
  return (
    <PektoProductTile
      {...look}
      product={product}
      animationIndex={position}
      productInBasket={tile.productInBasket}
      isActionButtonLoading={tile.isBasketLoading}
      onRetryActionButton={tile.askBasketAgain}
      isAddingToBasket={tile.isAddingToBasket}
      isFavorite={tile.isFavorite}
      hasPreviouslyBoughtProduct={!hidePreviouslyBought && hasPreviouslyBought(product.id)}
      onPress={tile.handlePressTile}
      onFavorite={tile.handleOnPressFavorite}
      onPressActionButton={tile.handlePressActionButton}
      onAddOrUpdateItemInBasket={tile.handleAddOrUpdateProduct}
      onDeleteProductFromBasket={tile.handleDeleteProduct}
      onCloseActionSheet={tile.handleCloseAddToBasket}
      onPressFindAlternatives={tile.handleNavigateToProductAlternatives}
    />
  );
});
