/*
 * Lays out a product's page in one scroll view: the picture that can be enlarged, badges, title,
 * volume and price, then the sections the screen passes as children. It fetches nothing: the
 * product comes in as a prop, and hooks add only whether the customer is registered, the
 * connection, the safe area and the styles. Enlarging the picture is left to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isPhone } from '@/app/device/windowSize';
import { isNotNullish } from '@/app/helpers/values';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { Text } from '@/ui/text/Text';
import { ProductBadge, type ProductBadgeProps } from '../components/images/ProductBadge';
import { PriceLabel } from '../components/price/PriceLabel';
import { UnregisteredPriceLabel } from '../components/price/UnregisteredPriceLabel';
import type { YeltoBasicProduct } from '../domain/product';
import { defineProductTitle } from '../domain/productTitle';

export type ProductDetailProps = {
  /**
   * Only these six fields are asked for, so a product of any shop that has them will fit.
   */
  product: Pick<
    YeltoBasicProduct,
    'price' | 'imageUrl' | 'name' | 'description' | 'volume' | 'brand'
  >;
  /**
   * Not called for a product without a picture, as the picture can't be pressed then.
   */
  onPressProductImage: () => void;
  /**
   * The text of a badge is also its React key, so two badges of one product must not have the same
   * text.
   */
  badges?: readonly ProductBadgeProps[];
  /**
   * `false` takes away the whole line, including the label for customers who aren't registered.
   */
  showPrice?: boolean;
  /** The sections below: each screen has its own. */
  children?: ReactNode;
};

/** The page of a product, whichever shop sells it. */
export function ProductDetail({
  product,
  onPressProductImage,
  badges = [],
  showPrice = true,
  children,
}: ProductDetailProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const isRegistered = useIsUserRegistered();
  const { isInternetReachable } = useInternetStatus();
  const { brand, description, imageUrl, name, price, volume } = product;
  // One test for three things: the source of the image, the zoom icon and whether the picture can
  // be pressed. They have to agree, or the page would offer to enlarge a picture that isn't there.
  const hasPicture = isValidString(imageUrl);
  // The title is made from brand and description; a description that is `null` or empty gives way
  // to the plain name. The price needs a connection and a `basePrice`, and 0 counts as one because
  // only nullish values are turned down; `price!` rests on that test. The label for unregistered
  // customers needs no connection and stands before the price. The bottom inset is padding inside
  // the scroll view, so the last section can be scrolled clear of the screen's edge.
  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={{ paddingBottom: bottom }}>
      <View style={styles.product}>
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={t('accessibility:Products.Picture.Enlarge')}
          disabled={!hasPicture}
          onPress={onPressProductImage}
          style={styles.picture}
        >
          <ProductImage
            source={hasPicture ? { uri: imageUrl } : undefined}
            size={ProductIconSize.ExtraLarge}
            style={styles.image}
          />
          {hasPicture && (
            <Icon
              source="FunctionalZoomLoop"
              color={theme.colors.colorNeutral800}
              style={styles.zoom}
            />
          )}
        </Pressable>
        <View style={styles.name}>
          {badges.length > 0 && (
            <View style={styles.badges}>
              {badges.map((badge) => (
                <ProductBadge key={badge.text} {...badge} />
              ))}
            </View>
          )}
          {/* The header bar has no title: this one is the page's. */}
          <Text.Header5 aria-level={1}>
            {description ? defineProductTitle(brand, description) : name}
          </Text.Header5>
          <Text.Subtext style={styles.volume}>{volume}</Text.Subtext>
        </View>
        {showPrice && (
          <View style={styles.price}>
            {!isRegistered && <UnregisteredPriceLabel />}
            {isNotNullish(price?.basePrice) && isInternetReachable && (
              <View style={styles.priceLabel}>
                <PriceLabel price={price!} isDetailView />
              </View>
            )}
          </View>
        )}
      </View>
      {children}
    </KeyboardAwareScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => {
  // The side of the square picture, in steps of the grid: were `gridSize` 8, it would be 112 on a
  // phone and 320 elsewhere.
  const pictureSize = gridSize * (isPhone ? 14 : 40);
  // The zoom icon is placed against the pressable around the picture, which is as wide as the
  // page, so it stands near the page's right edge and not on the image's corner. The price takes
  // the width that the label for unregistered customers leaves.
  return {
    page: { backgroundColor: colors.colorNeutral100 },
    product: { paddingTop: spacing.m, backgroundColor: colors.colorNeutral000 },
    picture: { alignItems: 'center', marginBottom: spacing.m },
    image: { width: pictureSize, height: pictureSize, marginBottom: spacing.s },
    zoom: { position: 'absolute', right: spacing.m, bottom: 0 },
    name: { marginBottom: spacing.s, paddingHorizontal: spacing.m },
    badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, marginBottom: spacing.s },
    volume: { color: colors.colorNeutral500 },
    price: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: spacing.s,
      paddingHorizontal: spacing.m,
    },
    priceLabel: { flex: 1 },
  };
});
