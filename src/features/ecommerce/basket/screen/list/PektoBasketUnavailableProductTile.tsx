/*
 * Draws the tile of an unavailable product, with a swap button in the subheader and a delete
 * button at the side of the row's actions. It neither reads nor changes the basket itself; both
 * presses go straight to the callbacks it was given.
 */
import { makeTestID } from '@/app/testing/testId';
import {
  defineProductTitle,
  HorizontalProductTile,
  ShopsSwapButton,
  type YeltoBasicProduct,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';

type PektoBasketUnavailableProductTileProps = {
  product: YeltoBasicProduct;
  /**
   * Called without arguments: the row that passes it in knows which product is meant and adds the
   * tracking.
   */
  onDeleteProductFromBasket: () => void;
  onSwapButtonPressed: () => void;
};

/** A product that can't be ordered now: it is swapped, or it goes. */
export function PektoBasketUnavailableProductTile({
  product,
  onDeleteProductFromBasket,
  onSwapButtonPressed,
}: PektoBasketUnavailableProductTileProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Put together from brand, description and volume. If that yields an empty title, the tile falls
  // back on the product's own name.
  const name = defineProductTitle(product.brand, product.description, product.volume);
  return (
    <HorizontalProductTile
      productName={name || product.name}
      imageUrl={product.imageUrl}
      renderSubheaderComponent={<ShopsSwapButton onPress={onSwapButtonPressed} />}
      renderButtonComponent={
        <ActionIconButton
          iconSource="FunctionalTrash"
          iconColor={theme.colors.colorNeutral800}
          accessibilityLabel={t('accessibility:navButtons.delete')}
          testID={makeTestID('deleteButton')}
          buttonStyle={styles.delete}
          onPress={onDeleteProductFromBasket}
        />
      }
      style={styles.tile}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  tile: { paddingHorizontal: spacing.m },
  delete: { backgroundColor: colors.colorNeutral100 },
}));
