/*
 * Joins a product, its item on the list and the host's callbacks into one tile, drawn as a row or
 * as a card. Quantity, unit and tick are read from `listItem`, and changes leave through
 * `onCreate`, `onUpdate` and `onDelete`, so the tile holds no copy of them. `useTileActivation`
 * says whether this tile is the active one: the product button activates it and closing the sheet
 * deactivates it. Button and sheet are built first and then put into the one `tile` object that
 * both layouts share.
 */
import { useNavigation } from '@react-navigation/native';
import { Unit } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { ProductChannelAvailability } from '@/features/ecommerce/basket';
import {
  HorizontalProductTile,
  ProductButton,
  ShopsSwapButton,
  VerticalProductTile,
  type YeltoBasicProduct,
} from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { BrandListSubType } from '../data/useCountedItems';
import type { ShoppingListItem } from '../domain/listTypes';
import { AmountOnListSheet } from './AmountOnListSheet';
import { PreferredMark } from './PreferredMark';
import type { StoreBrandTileProps } from './storeBrandTileProps';
import { useTileActivation } from './useTileActivation';

type Props = StoreBrandTileProps & {
  listSubType: BrandListSubType;
  /** The product as tiles show it. */
  model: YeltoBasicProduct;
  /** What holds the product on the brand's list. */
  listItem?: ShoppingListItem | null;
};

/** A product with all that can be done to it on the list of its brand. The list itself belongs to the host. */
export function StoreBrandTile({
  listSubType,
  product,
  model,
  listItem,
  onCreate,
  onUpdate,
  onDelete,
  direction = 'horizontal',
  rounded,
  containerStyle,
  badge,
  isFavorite = false,
  onFavorite,
  onPress,
  onSwapButtonPress,
  onPressFindAlternatives,
  isActionButtonDisabled = false,
  showEcoScoreLabel = false,
  showNutriScoreLabel = false,
  showAvailabilityChannels = false,
  isPromotionClickable = true,
  isAvailableProduct = true,
  scrollIndex,
  showPrice = true,
  showCombineText,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  const { isActive, activate, deactivate } = useTileActivation(
    product.technicalArticleNumber,
    scrollIndex,
  );

  // Of the order units, this one alone leaves the customer a choice between pieces and weight.
  const canChooseUnits = product.orderUnit === Unit.PieceOrKilogram;
  const isChecked = Boolean(listItem?.completedAt);
  // Without an item both are undefined, and the button then has no amount to show.
  const { quantity, unitCode: unit } = listItem?.product ?? {};
  // Being active isn't enough. A product without a choice of units has no item right after the
  // first press, so its sheet waits until `listItem` arrives; with a choice the sheet opens at
  // once, because it has to ask for the unit.
  const isSheetOpen = isActive && (canChooseUnits || Boolean(listItem));

  const add = () => {
    // Activated in each case, also when nothing is created yet: otherwise the sheet that asks for
    // the unit wouldn't open.
    activate();
    // An item that exists is sent with its present amount, so 2 pieces are passed on as 2 pieces.
    // `useProductOnList` answers this by taking the tick away, not by adding a second item.
    if (listItem) onCreate({ product, quantity, unit });
    // Where there is a choice, the sheet asks for the unit first.
    else if (!canChooseUnits) onCreate({ product });
  };

  // While closed this is `false`, which React draws as nothing, so the sheet is unmounted and
  // loses any state of its own.
  const sheet = isSheetOpen && (
    <AmountOnListSheet
      listSubType={listSubType}
      product={product}
      model={model}
      listItem={listItem}
      canChooseUnits={canChooseUnits}
      direction={direction}
      rounded={rounded}
      onCreate={onCreate}
      onUpdate={onUpdate}
      onDelete={onDelete}
      onClose={deactivate}
    />
  );
  // The default of `isAvailableProduct` replaces undefined only. A null passes through and hides
  // the list button just as `false` does; the channels don't depend on it.
  const button = (
    <>
      {showAvailabilityChannels && (
        <ProductChannelAvailability
          variant="x-small"
          channelAvailability={product.channelAvailabilityV2}
          containerStyle={styles.channels}
        />
      )}
      {isAvailableProduct && (
        <ProductButton
          isExistingListItem={Boolean(listItem)}
          isChecked={isChecked}
          isDisabled={isActionButtonDisabled}
          quantity={quantity}
          unit={unit}
          handleSwapProduct={onSwapButtonPress}
          onPressProductButton={activate}
          onCreate={add}
        />
      )}
    </>
  );
  // Holds what both layouts understand. Without `onPressPromotion` a promotion has no handler to
  // call, which is how `isPromotionClickable` takes effect.
  const tile = {
    productName: model.name,
    imageUrl: model.imageUrl,
    price: model.price,
    price2: model.price2,
    promotions: model.promotions,
    badge,
    isAvailable: isAvailableProduct,
    showPrice,
    isFavorite,
    onPressFavorite: onFavorite,
    onPress,
    onPressPromotion: isPromotionClickable
      ? (promotionId: string) =>
          navigation.navigate('DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', { promotionId })
      : undefined,
    showCombineText,
    hasQuantityPickerOpen: isSheetOpen,
    renderTopLeftIcon: hasFoodPreferences && model.isPreferred && <PreferredMark />,
    renderButtonComponent: button,
    renderActionsheetComponent: sheet,
  };
  // `containerStyle` goes to the card only, while the score labels and the button for alternatives
  // go to the row only.
  if (direction === 'vertical') {
    return <VerticalProductTile {...tile} containerStyle={containerStyle} />;
  }
  return (
    <HorizontalProductTile
      {...tile}
      ecoScoreLabel={showEcoScoreLabel ? model.ecoScoreLabel : undefined}
      nutriScoreLabel={showNutriScoreLabel ? model.nutriScoreLabel : undefined}
      renderSubheaderComponent={
        onPressFindAlternatives && <ShopsSwapButton onPress={onPressFindAlternatives} />
      }
      style={styles.row}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m },
  channels: { flex: 1, alignSelf: 'flex-end', justifyContent: 'flex-start' },
}));
