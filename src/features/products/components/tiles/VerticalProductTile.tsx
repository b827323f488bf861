/*
 * Draws one product as a card: picture, badge, name and promotions from top to bottom, then a
 * footer with price and button, and icons and heart in the corners. Like the row it holds no state
 * and gives its press handler to the area for fingers and to `TileName` for keyboards and screen
 * readers. The sheet is laid over the card with an absolute position, so it gets the card's size
 * and can't make it grow. It stands beside the pressable area, so a press in the sheet isn't one
 * on the card.
 */
import { StyleSheet, View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { FavoriteProductButton } from '../FavoriteProductButton';
import { ProductBadge } from '../images/ProductBadge';
import { isFalseBoolean } from '../price/isFalseBoolean';
import { PriceLabel } from '../price/PriceLabel';
import { ProductTilePromotions } from '../promotions/ProductTilePromotions';
import type { VerticalProductTileProps } from './productTileProps';
import { TileName } from './TileName';
import { VERTICAL_TILE_HEIGHT, VERTICAL_TILE_WIDTH } from './tileSizes';

/** A product as a card in a strip that scrolls sideways. */
export function VerticalProductTile({
  productName,
  imageUrl,
  price,
  price2,
  promotions,
  badge,
  isAvailable = true,
  showPrice = true,
  isFavorite = false,
  onPressFavorite,
  onPress,
  onPressPromotion,
  showCombineText,
  hasQuantityPickerOpen = false,
  renderTopLeftIcon,
  renderBottomLeftIcon,
  renderButtonComponent,
  renderActionsheetComponent,
  containerStyle,
}: VerticalProductTileProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  const hasLists = useFeatureFlag('lists');
  const hasFavorites = useFeatureFlag('favorites');

  // Whether there is a `price` at all is tested where it is drawn. That test also narrows the
  // type, so `PriceLabel` needs no `!` here.
  const hasPrice = isInternetReachable && !isFalseBoolean(isAvailable) && showPrice;
  // A `price2` without promotions is enough to show the block; an empty list by itself is not.
  const hasPromotions = isInternetReachable && Boolean(promotions?.length || price2);
  // With the picker open the button is taken out altogether, while the price stays in sight and is
  // only closed to screen readers. The sheet must therefore not count on the button still being
  // mounted. The pressed look comes after `containerStyle`, so a caller's opacity can't suppress
  // it.
  return (
    <View style={styles.frame}>
      <PressableArea
        accessible={false}
        tabIndex={-1}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.card, containerStyle, pressed && styles.dimmed]}
      >
        <View style={styles.column}>
          <ProductImage
            source={imageUrl ? { uri: imageUrl } : undefined}
            size={ProductIconSize.Large}
            style={[styles.picture, isFalseBoolean(isAvailable) && styles.dimmed]}
          />
          <View style={styles.texts}>
            {badge && <ProductBadge {...badge} containerStyle={styles.badge} />}
            <TileName
              name={productName}
              onPress={onPress}
              isHidden={hasQuantityPickerOpen}
              style={styles.name}
            />
            {hasPromotions && (
              <ProductTilePromotions
                isHorizontal={false}
                promotions={promotions ?? undefined}
                price2={price2 ?? undefined}
                onPressPromotion={onPressPromotion}
                showCombineText={showCombineText}
              />
            )}
          </View>
          <View style={styles.footer}>
            {hasPrice && price && (
              <View style={styles.price}>
                <PriceLabel
                  price={price}
                  showUnitPrice={false}
                  accessible={!hasQuantityPickerOpen}
                />
              </View>
            )}
            {hasLists && !hasQuantityPickerOpen && renderButtonComponent}
          </View>
          {renderTopLeftIcon && <View style={styles.topLeft}>{renderTopLeftIcon}</View>}
          {renderBottomLeftIcon && <View style={styles.bottomLeft}>{renderBottomLeftIcon}</View>}
          {onPressFavorite && hasFavorites && (
            <View style={styles.heart}>
              <FavoriteProductButton isFavorite={isFavorite} onPress={onPressFavorite} />
            </View>
          )}
        </View>
      </PressableArea>
      {renderActionsheetComponent && (
        <View style={StyleSheet.absoluteFill}>{renderActionsheetComponent}</View>
      )}
    </View>
  );
}

/**
 * The height follows the device's letters, but only upwards. With a `fontScale` of 1.5 the minimum
 * is 342 * 1.5 = 513; with 0.85 the factor stays 1 and the minimum 342. The width is the same for
 * any text size.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, spacing }, _isDark, { textSize }) => {
    // The background lets an icon stand out from the picture or text beneath it. Each icon adds
    // its own `top` or `bottom`; with neither, it would lie wherever the layout happened to put
    // it.
    const corner = {
      position: 'absolute',
      left: 0,
      borderRadius: borderRadius.xs,
      backgroundColor: colors.colorNeutral000,
    } as const;
    // Card, column and texts all have `flexGrow`, so spare height goes to the texts and pushes the
    // footer down. Without one of these links the footer would move up under a short name. The
    // frame's `overflow` and radius cut the sheet to the card's round corners. `dimmed` serves for
    // a pressed card and for the picture of an unavailable product; together they leave that
    // picture at 0.5 * 0.5 = 0.25.
    return {
      frame: { flexGrow: 1, overflow: 'hidden', borderRadius: borderRadius.l },
      card: {
        flexGrow: 1,
        width: VERTICAL_TILE_WIDTH,
        // A card is as high as its neighbours, and higher where the letters are larger.
        minHeight: VERTICAL_TILE_HEIGHT * Math.max(1, textSize.fontScale),
        padding: spacing.m,
        borderWidth: 1,
        borderColor: colors.colorNeutral200,
        borderRadius: borderRadius.l,
        backgroundColor: colors.colorNeutral000,
      },
      column: { flexGrow: 1, marginTop: spacing.s },
      picture: { alignSelf: 'center', marginBottom: spacing.m },
      dimmed: { opacity: 0.5 },
      texts: { flexGrow: 1 },
      badge: { marginBottom: spacing.xs },
      name: { marginBottom: spacing.s },
      footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
      price: { flex: 1 },
      topLeft: { ...corner, top: 0 },
      bottomLeft: { ...corner, bottom: 0 },
      heart: { position: 'absolute', top: 0, right: 0 },
    };
  },
);
