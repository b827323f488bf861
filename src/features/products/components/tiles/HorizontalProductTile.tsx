/*
 * Draws one product as a row: the picture with its icons and score on the left, the name,
 * promotions, price and button beside it. It holds no state: what it shows comes from the props,
 * and hooks add the connection, two feature flags and the styles. The area around it takes the
 * finger's press but can't be reached with the tab key, so `TileName` gets the same handler. The
 * quantity sheet is handed in ready-made and goes to `ActionSheetFrame`, next to the area and not
 * in it. `hasQuantityPickerOpen` is a prop of its own, so the caller must change it together with
 * the sheet.
 */
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { FavoriteProductButton } from '../FavoriteProductButton';
import { EcoScoreImage } from '../images/EcoScoreImage';
import { NutriScoreImage } from '../images/NutriScoreImage';
import { ProductBadge } from '../images/ProductBadge';
import { isFalseBoolean } from '../price/isFalseBoolean';
import { PriceLabel } from '../price/PriceLabel';
import { ProductTilePromotions } from '../promotions/ProductTilePromotions';
import { ActionSheetFrame } from './ActionSheetHost';
import type { HorizontalProductTileProps } from './productTileProps';
import { TileName } from './TileName';
import { HORIZONTAL_TILE_MIN_HEIGHT } from './tileSizes';

/** A product as a row of a list. */
export function HorizontalProductTile({
  productName,
  imageUrl,
  price,
  price2,
  promotions,
  badge,
  nutriScoreLabel,
  ecoScoreLabel,
  isAvailable = true,
  showPrice = true,
  isFavorite = false,
  onPressFavorite,
  onPress,
  onPressDisabled = false,
  onPressPromotion,
  showCombineText,
  hasQuantityPickerOpen = false,
  renderTopLeftIcon,
  renderBottomLeftIcon,
  renderSubheaderComponent,
  renderSubFooterComponent,
  renderButtonComponent,
  renderActionsheetComponent,
  style,
}: HorizontalProductTileProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  const hasLists = useFeatureFlag('lists');
  // The heart needs both this flag and a handler. Without it the name has the whole width of the
  // header.
  const hasFavorites = useFeatureFlag('favorites');

  // `PriceLabel` gets `price!` below, and this test is what allows it: a truthy `basePrice` means
  // that there is a `price`. A `basePrice` of 0 counts as no price here.
  const hasPrice =
    Boolean(price?.basePrice) && isInternetReachable && !isFalseBoolean(isAvailable) && showPrice;
  // Either kind of offer is enough: an empty list with a `price2` gives `0 || price2`, which is
  // true. An empty list alone, or `null` for both, leaves the block out, and so does a lost
  // connection.
  const hasPromotions = isInternetReachable && Boolean(promotions?.length || price2);
  // One value for the area and the name, so that a row that is switched off can't still be pressed
  // by its name. The heart, the promotions and the button have their own handlers and keep
  // working.
  const press = onPressDisabled ? undefined : onPress;
  // The caller's `style` comes last in the area's list, so an opacity in it wins over the pressed
  // look. While the picker is open, the name and the footer are hidden from screen readers but
  // stay drawn, which keeps the row's layout as it was beneath the sheet.
  return (
    <ActionSheetFrame sheet={renderActionsheetComponent} style={styles.frame}>
      <PressableArea
        accessible={false}
        tabIndex={-1}
        disabled={!press}
        onPress={press}
        style={({ pressed }) => [styles.area, pressed && styles.pressed, style]}
      >
        <View style={styles.pictures}>
          <ProductImage
            source={imageUrl ? { uri: imageUrl } : undefined}
            size={ProductIconSize.Large}
            style={isFalseBoolean(isAvailable) && styles.dimmed}
          />
          {renderTopLeftIcon && <View style={styles.topLeft}>{renderTopLeftIcon}</View>}
          {renderBottomLeftIcon && <View style={styles.bottomLeft}>{renderBottomLeftIcon}</View>}
          {(nutriScoreLabel || ecoScoreLabel) && (
            <View style={styles.score}>
              {nutriScoreLabel ? (
                <NutriScoreImage score={nutriScoreLabel} />
              ) : (
                <EcoScoreImage score={ecoScoreLabel} />
              )}
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <View style={styles.header}>
            <View style={styles.name}>
              {badge && <ProductBadge {...badge} containerStyle={styles.badge} />}
              <TileName name={productName} onPress={press} isHidden={hasQuantityPickerOpen} />
            </View>
            {onPressFavorite && hasFavorites && (
              <FavoriteProductButton isFavorite={isFavorite} onPress={onPressFavorite} />
            )}
          </View>
          {renderSubheaderComponent}
          {hasPromotions && (
            <ProductTilePromotions
              isHorizontal
              promotions={promotions ?? undefined}
              price2={price2 ?? undefined}
              onPressPromotion={onPressPromotion}
              showCombineText={showCombineText}
            />
          )}
          {hasLists && (
            <View {...(hasQuantityPickerOpen && HIDDEN_FROM_SCREEN_READERS)} style={styles.footer}>
              {hasPrice && (
                <View style={styles.price}>
                  <PriceLabel price={price!} />
                </View>
              )}
              {renderButtonComponent}
            </View>
          )}
          {renderSubFooterComponent}
        </View>
      </PressableArea>
    </ActionSheetFrame>
  );
}

/**
 * The styles depend on the text size as well as on the theme. For large text the footer is a
 * column: the price stretches over its width and the button stands under it at the right.
 * Otherwise they share a line, and the price takes what the button leaves.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, spacing }, _isDark, { textSize: { isLargeTextUser } }) => {
    // Shared by the two icons on the picture, which differ only in the edge they hold on to. `as
    // const` keeps 'absolute' a literal type; as a plain string it would not fit a style's
    // `position`.
    const corner = {
      position: 'absolute',
      left: 0,
      borderRadius: borderRadius.xs,
      backgroundColor: colors.colorNeutral000,
    } as const;
    // At the minimum height of 128 the contents have 96: 16 go off at the top, and 15 plus the
    // line of 1 at the bottom. Spare height ends up above the footer through its `marginTop:
    // 'auto'`, so price and button stay at the bottom of a row with little text. Opacities
    // multiply: the picture of an unavailable product, at 0.5, goes to 0.4 while the row is
    // pressed.
    return {
      frame: { minHeight: HORIZONTAL_TILE_MIN_HEIGHT, backgroundColor: colors.colorNeutral000 },
      area: {
        flexDirection: 'row',
        width: '100%',
        paddingTop: spacing.m,
        // With the line it is 16: a row one point off what the list expects would be covered by the next one there.
        paddingBottom: spacing.m - 1,
        borderBottomWidth: 1,
        borderBottomColor: colors.colorNeutral200,
      },
      pressed: { opacity: 0.8 },
      pictures: { marginRight: spacing.m },
      dimmed: { opacity: 0.5 },
      topLeft: { ...corner, top: 0 },
      bottomLeft: { ...corner, bottom: 0 },
      score: {
        position: 'absolute',
        bottom: spacing.s,
        left: 0,
        right: 0,
        alignItems: 'center',
      },
      texts: { flex: 1 },
      header: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        justifyContent: 'space-between',
        marginBottom: spacing.s,
      },
      name: { flex: 1, paddingRight: spacing.s },
      badge: { marginBottom: spacing.xs },
      // Large letters leave no room for a button beside the price.
      footer: isLargeTextUser
        ? { alignItems: 'flex-end', gap: spacing.s, marginTop: 'auto' }
        : {
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'flex-end',
            marginTop: 'auto',
          },
      price: isLargeTextUser ? { alignSelf: 'stretch' } : { flex: 1, marginRight: spacing.l },
    };
  },
);
