/*
 * Draws one candidate for a swap as a horizontal tile with a swap button and a favourite toggle.
 * It has two modes: normally it shows the price and respects the store's availability, while with
 * showAvailabilityChannels it shows the channels instead and ignores that availability. The swap
 * itself is left to the caller; only favourites are changed from here.
 */
import type { EcoScore, NutriScore } from '@/api/schema';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { noop } from '@/app/helpers/functions';
import { isValidString } from '@/app/text/isString';
import { ProductChannelAvailability } from '@/features/ecommerce/basket';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import {
  DkmTransversalYeltoBasicProduct,
  HorizontalProductTile,
  ProductButton,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { ListableProduct } from '../domain/listableProduct';
import type { ShoppingListItem } from '../domain/listTypes';
import { PreferredMark } from './PreferredMark';

type DKMProductSwapItemProps = {
  /**
   * Its isAvailable must be exactly false to count as missing; null or undefined leaves the
   * product on offer.
   */
  product: ListableProduct;
  /**
   * Reaches the button as handleSwapProduct, so it can't be called for a missing product, which
   * has no button.
   */
  onSwapButtonPress: () => void;
  /** What holds this product on the list already. */
  existingShoppingListItem?: ShoppingListItem | null;
  ecoScoreLabel?: EcoScore | null;
  nutriScoreLabel?: NutriScore | null;
  /** In place of the price. */
  showAvailabilityChannels?: boolean;
};

/** A product that could take the place of one on the list. */
export function DKMProductSwapItem({
  product,
  onSwapButtonPress,
  existingShoppingListItem: listItem,
  ecoScoreLabel,
  nutriScoreLabel,
  showAvailabilityChannels = false,
}: DKMProductSwapItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  // The same flag fills the heart and is sent along when toggling, so the action knows the state
  // it starts from.
  const { isFavoriteProduct } = useIsFavoriteProduct(product.technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const model = DkmTransversalYeltoBasicProduct.fromProductItem(product);
  const { t } = useTranslation();
  // A list for all shops doesn't mind what one store has.
  const isMissing = !showAvailabilityChannels && product.isAvailable === false;

  // For a missing product this is false, which React renders as nothing. The list item supplies
  // the quantity, the unit and whether it is ticked off; without one the button is told that the
  // product isn't on the list. The noop fills the ordinary press handler, since the press that
  // matters here is the swap.
  const button = !isMissing && (
    <ProductButton
      isExistingListItem={Boolean(listItem)}
      isChecked={Boolean(listItem?.completedAt)}
      quantity={listItem?.product?.quantity}
      unit={listItem?.product?.unitCode}
      handleSwapProduct={onSwapButtonPress}
      onPressProductButton={noop}
    />
  );
  // The row itself can't be pressed. The favourite handler is given only when the product has a
  // valid article number, and the thumb needs both the feature flag and a preferred product.
  return (
    <HorizontalProductTile
      productName={model.name}
      imageUrl={model.imageUrl}
      price={showAvailabilityChannels ? undefined : model.price}
      isAvailable={!isMissing}
      badge={isMissing ? { text: t('ProductDetail.Badge.NotAvailable') } : undefined}
      ecoScoreLabel={ecoScoreLabel}
      nutriScoreLabel={nutriScoreLabel}
      onPressDisabled
      isFavorite={isFavoriteProduct}
      onPressFavorite={
        isValidString(product.technicalArticleNumber)
          ? () => handleToggleFavoriteProduct({ isFavorite: isFavoriteProduct, product })
          : undefined
      }
      renderTopLeftIcon={hasFoodPreferences && model.isPreferred && <PreferredMark />}
      renderButtonComponent={
        showAvailabilityChannels ? (
          <View style={styles.channelsAndButton}>
            <ProductChannelAvailability
              variant="small"
              channelAvailability={product.channelAvailabilityV2}
              containerStyle={styles.channels}
            />
            {button}
          </View>
        ) : (
          button
        )
      }
      style={styles.row}
    />
  );
}

/**
 * The channels may shrink, so that long content gives way to the button beside it.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m },
  channelsAndButton: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  channels: { flexShrink: 1, marginVertical: spacing.xs, paddingVertical: 0 },
}));
