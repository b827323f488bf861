/*
 * Works out what a product tile says and hands it to the horizontal or the vertical tile. Whether
 * the product shows as available decides most of it: price, promotions and the button. The tile
 * keeps no basket state: presses go up through callbacks, and the new amount or open sheet comes
 * back as props. It is memoised, so a list that passes new functions at each render makes it
 * render each time.
 */
import { memo, useMemo } from 'react';
import { type OrderUnit, ServiceType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  type PektoBasketItem,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import {
  BasketPromotionLine,
  type ChangeMethod,
  defineProductTitle,
  HorizontalProductTile,
  type ProductBadgeProps,
  ShopsSwapButton,
  VerticalProductTile,
  type YeltoBasicProduct,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionInfoButton } from '@/ui/buttons/ActionInfoButton';
import { useProductBadges } from '../badges/useProductBadges';
import { useOpenPektoPromotion } from '../promotions/useOpenPektoPromotion';
import { usePromotionsAtHandover } from '../promotions/usePromotionsAtHandover';
import { AmountInBasketSheet } from './AmountInBasketSheet';
import { AnimatedListItemContainer } from './AnimatedListItemContainer';
import { PektoActionProductButton } from './PektoActionProductButton';
import { PektoProductComment } from './PektoProductComment';

/**
 * Tells the caller which control was pressed: the basket button or the sheet's trashcan.
 */
type Tracked = { tracking: { cartMethod: string } };

export type PektoProductTileProps = {
  product: YeltoBasicProduct;
  /** The basket line that holds the product. */
  productInBasket?: PektoBasketItem | null;
  /** The sheet to change the amount is open. */
  isAddingToBasket?: boolean;
  onPress?: () => void;
  /**
   * Reaches the horizontal tile only.
   */
  onPressDisabled?: boolean;
  /** In place of what the tile would say itself. */
  badge?: ProductBadgeProps;
  /**
   * The tile opens nothing itself; its sheet appears once isAddingToBasket comes back true.
   */
  onPressActionButton: (pressed: Tracked) => void;
  /**
   * Called by the open sheet, which also says how the amount was changed.
   */
  onAddOrUpdateItemInBasket: (
    quantity: number,
    orderUnit: OrderUnit,
    tracking: { cartMethod: ChangeMethod },
  ) => void;
  onDeleteProductFromBasket: (pressed: Tracked) => void;
  onCloseActionSheet?: () => void;
  /** Turns the basket button into one that swaps. */
  onSwapProductFromBasket?: () => void;
  /**
   * For the button that takes the basket button's place when the product shows as unavailable.
   */
  onPressFindAlternatives?: () => void;
  /** Gives the tile a swap button under its name. */
  onPressFindAlternativesFromSubheader?: () => void;
  /** The tile speaks of this promotion only. */
  activePromotionId?: string;
  isActionButtonDisabled?: boolean;
  /**
   * Comes before all other states of the button, the retry included.
   */
  isActionButtonLoading?: boolean;
  /** Nobody could tell whether the product is in the basket. */
  onRetryActionButton?: () => unknown;
  isFavorite?: boolean;
  onFavorite?: () => void;
  direction?: 'horizontal' | 'vertical';
  /** The tile's place among those that come with it. */
  animationIndex?: number;
  /** What the basket line has earned, or could. */
  showBasketPromotions?: boolean;
  /**
   * The vertical tile isn't given this label, nor the one below.
   */
  showEcoScoreLabel?: boolean;
  showNutriScoreLabel?: boolean;
  /**
   * Meant for the sheet, not for the tile.
   */
  rounded?: boolean;
  arePromotionsClickable?: boolean;
  /**
   * Empties the sheet's promotions only; the tile keeps its own.
   */
  hideAmountPickerPromotions?: boolean;
  hasPreviouslyBoughtProduct?: boolean;
  /**
   * Treats the product as available whatever it says itself, so it gets its price details and
   * basket button.
   */
  hideUnavailableStatus?: boolean;
  showCombineText?: boolean;
  /**
   * Either this or the product's own flag is enough for the warning icon.
   */
  hasExceededOrderLimit?: boolean;
};

/** A product of the web shop, with its way into the basket. The list that shows it knows what is in there. */
export const PektoProductTile = memo(function PektoProductTile({
  product,
  productInBasket,
  isAddingToBasket = false,
  onPress,
  onPressDisabled,
  badge,
  onPressActionButton,
  onAddOrUpdateItemInBasket,
  onDeleteProductFromBasket,
  onCloseActionSheet,
  onSwapProductFromBasket,
  onPressFindAlternatives,
  onPressFindAlternativesFromSubheader,
  activePromotionId,
  isActionButtonDisabled,
  isActionButtonLoading,
  onRetryActionButton,
  isFavorite,
  onFavorite,
  direction = 'horizontal',
  animationIndex = 0,
  showBasketPromotions = false,
  showEcoScoreLabel = false,
  showNutriScoreLabel = false,
  rounded = false,
  arePromotionsClickable = true,
  hideAmountPickerPromotions = false,
  hasPreviouslyBoughtProduct = false,
  hideUnavailableStatus = false,
  showCombineText,
  hasExceededOrderLimit = false,
}: PektoProductTileProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Without a handover point there is no service type, and so no icon for delivery costs.
  const serviceType = usePektoBasketContextHandoverPoint()?.serviceType;
  const hasHomeDelivery = useFeatureFlag('pektoHomeDelivery');

  const { price2 } = product;
  const allPromotions = usePromotionsAtHandover(product.promotions);
  // Gets the whole list, not the one narrowed down below.
  const openPromotion = useOpenPektoPromotion(allPromotions);
  // `filter` makes a new array at each call; the memo keeps it the same between renders. With p1,
  // p2 and p3, an active p2 leaves just p2, and an id that isn't there leaves an empty list.
  const promotions = useMemo(
    () =>
      activePromotionId
        ? allPromotions.filter(({ promotionId }) => promotionId === activePromotionId)
        : allPromotions,
    [activePromotionId, allPromotions],
  );
  const showAsAvailable = hideUnavailableStatus || product.isAvailable;
  // Only the first badge has room on the tile. The hook runs even if the caller gives a badge,
  // since hooks can't be skipped; the caller's badge wins further down.
  const [ownBadge] = useProductBadges({
    promotions,
    hasPreviouslyBoughtProduct,
    showAsAvailable,
    serviceType,
  });

  // All three have to hold: the feature is on, the product has the promotion and the order is
  // delivered to the home.
  const savesDelivery =
    hasHomeDelivery &&
    Boolean(product.homeDeliveryCostPromotion) &&
    serviceType === ServiceType.HomeDelivery;
  // There is one place for an icon, and delivery costs go before service costs. A product with
  // both shows the service icon when the order isn't delivered to the home.
  const costIcon = savesDelivery
    ? 'PektoDeliverycost'
    : product.serviceCostPromotion
      ? 'PektoServicecost'
      : undefined;
  const isOverLimit = hasExceededOrderLimit || product.hasExceededOrderLimit;
  // A comment alone isn't enough: without a basket line it isn't shown. Only the horizontal tile
  // has a place for it.
  const hasComment = Boolean(product.comment && productInBasket);

  const isVertical = direction === 'vertical';
  // What both directions share. The second price is dropped while one promotion is active, because
  // the tile then speaks of that one alone. The product's plain name steps in when brand,
  // description and volume give no title. An unavailable product loses its promotions and second
  // price but keeps its price, and its button leads to alternatives. The sheet exists only while
  // the amount is being changed, so it starts from the basket line each time it opens.
  const tile = {
    productName:
      defineProductTitle(product.brand, product.description, product.volume) || product.name,
    imageUrl: product.imageUrl,
    price: product.price,
    price2: showAsAvailable && !activePromotionId ? price2 : undefined,
    promotions: showAsAvailable ? promotions : undefined,
    badge: badge ?? ownBadge,
    isAvailable: showAsAvailable,
    isFavorite,
    onPressFavorite: onFavorite,
    onPress,
    onPressPromotion: arePromotionsClickable ? openPromotion : undefined,
    showCombineText,
    hasQuantityPickerOpen: isAddingToBasket,
    renderTopLeftIcon: costIcon && <Icon source={costIcon} size={2 * theme.metrics.gridSize} />,
    renderBottomLeftIcon: isOverLimit && (
      <Icon source="FunctionalWarningCircle" color={theme.colors.colorWarning500} />
    ),
    renderButtonComponent: showAsAvailable ? (
      <PektoActionProductButton
        disabled={isActionButtonDisabled}
        loading={isActionButtonLoading}
        onRetry={onRetryActionButton}
        onPress={() => onPressActionButton({ tracking: { cartMethod: 'click: button' } })}
        onSwapProduct={onSwapProductFromBasket}
        packSize={product.packSize}
        productInBasketQuantity={productInBasket?.quantity}
        productInBasketUnit={productInBasket?.orderUnit}
      />
    ) : (
      <ActionInfoButton
        title={t('pekto:ProductTile.Actions.FindAlternative')}
        titleProps={{ numberOfLines: 1 }}
        testID="findAlternativesButton"
        onPress={onPressFindAlternatives}
        style={isVertical && styles.wide}
      />
    ),
    renderActionsheetComponent: isAddingToBasket && (
      <AmountInBasketSheet
        product={product}
        productInBasket={productInBasket}
        hidePromotions={hideAmountPickerPromotions}
        direction={direction}
        rounded={rounded}
        onUpdate={(quantity, orderUnit, cartMethod) =>
          onAddOrUpdateItemInBasket(quantity, orderUnit, { cartMethod })
        }
        onDelete={() => onDeleteProductFromBasket({ tracking: { cartMethod: 'click: trashcan' } })}
        onClose={() => onCloseActionSheet?.()}
      />
    ),
  };

  // The container moves horizontal tiles only; vertical ones are simply there. Under the name
  // there is room for one thing: the swap button goes before the basket's promotions, which in
  // turn need a basket line.
  return (
    <AnimatedListItemContainer index={animationIndex} direction={direction}>
      {isVertical ? (
        <VerticalProductTile {...tile} />
      ) : (
        <HorizontalProductTile
          {...tile}
          onPressDisabled={onPressDisabled}
          ecoScoreLabel={showEcoScoreLabel ? product.ecoScoreLabel : undefined}
          nutriScoreLabel={showNutriScoreLabel ? product.nutriScoreLabel : undefined}
          renderSubheaderComponent={
            onPressFindAlternativesFromSubheader ? (
              <ShopsSwapButton onPress={onPressFindAlternativesFromSubheader} />
            ) : showBasketPromotions && productInBasket ? (
              <BasketPromotionLine product={productInBasket} containerStyle={styles.earned} />
            ) : undefined
          }
          renderSubFooterComponent={
            hasComment && (
              <PektoProductComment
                variant="basket"
                productId={product.id}
                childProductId={productInBasket?.childProductId}
                productInBasket={productInBasket}
              />
            )
          }
          style={styles.row}
        />
      )}
    </AnimatedListItemContainer>
  );
});

/**
 * `wide` is for the vertical tile, where the button for alternatives fills the free space. The
 * other two belong to the horizontal one.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m },
  wide: { flex: 1 },
  earned: { marginBottom: spacing.s },
}));
