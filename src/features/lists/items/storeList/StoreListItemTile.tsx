/*
 * Shows an item as a product tile with its price, promotions, favourite mark and amount button.
 * Name, image and prices come from the model that the brand makes of the product, while the
 * amount, the unit and the article number are read from the list's own product. Presses are passed
 * on to the actions.
 */
import { useMemo } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsFavoriteProduct } from '@/features/favorites';
import { HorizontalProductTile, ProductButton } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PreferredMark } from '../../tiles/PreferredMark';
import type { StoreListItemProps } from './StoreListItem';
import type { StoreRowActions } from './useStoreRowActions';

/**
 * Editing and the favourite mark are required, the other two optional. Without `open` the tile
 * gets no onPress at all, and without `openPromotion` the combine text is off too.
 */
type Props = Omit<StoreListItemProps, 'actions'> & {
  /** A row that leads nowhere can't be pressed. */
  actions: Pick<StoreRowActions, 'edit' | 'toggleFavorite'> &
    Partial<Pick<StoreRowActions, 'open' | 'openPromotion'>>;
  /**
   * True while the amount sheet of this row is open. Pressing the tile is disabled then.
   */
  isActive: boolean;
};

/** A product as the customer's store sells it, and how much of it is to be bought. */
export function StoreListItemTile({ item, brand, actions, isActive, showPrice }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const { product } = item;
  // Depends on the product and not on the whole item, so another change to the item doesn't
  // convert it again.
  const model = useMemo(() => brand.toProduct(product), [brand, product]);
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  // Also handed to toggleFavorite, which so learns the state before the press.
  const { isFavoriteProduct } = useIsFavoriteProduct(product?.technicalArticleNumber);
  return (
    <HorizontalProductTile
      productName={model?.name}
      imageUrl={model?.imageUrl}
      price={model?.price}
      price2={model?.price2}
      promotions={model?.promotions}
      showPrice={showPrice}
      isFavorite={isFavoriteProduct}
      onPressFavorite={() => actions.toggleFavorite(item, isFavoriteProduct)}
      onPress={actions.open && (() => actions.open?.(item))}
      onPressDisabled={isActive}
      onPressPromotion={actions.openPromotion}
      showCombineText={Boolean(actions.openPromotion)}
      hasQuantityPickerOpen={isActive}
      renderTopLeftIcon={hasFoodPreferences && model?.isPreferred && <PreferredMark />}
      renderButtonComponent={
        <ProductButton
          isExistingListItem
          quantity={product?.quantity}
          unit={product?.unitCode}
          onPressProductButton={() => actions.edit(item)}
        />
      }
      style={styles.tile}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  tile: { paddingRight: spacing.m },
}));
