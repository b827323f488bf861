/*
 * Shows in a sheet how the sum is made up: the store, then subtotal, discount and total, then a
 * link to the explanation. Customers who aren't registered see SignInForPrice in place of the
 * amounts, and signing in closes the sheet. The price is read here with the same hook the footer
 * uses, so a sum that arrives while the sheet is open still appears. Sum only formats what it is
 * given.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { formatSum } from '@/app/numbers/formatSum';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useLoginEffect } from '@/identity/session/useLoginEffect';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import type { ListBrand } from '../storeList/listBrands';
import type { ShoppingListFooterProps } from './ShoppingListFooter';
import { SignInForPrice } from './SignInForPrice';
import { useShoppingListPrice } from './useShoppingListPrice';

/**
 * Taken from the hook, so it includes undefined for a sum that isn't known.
 */
type Price = ReturnType<typeof useShoppingListPrice>['price'];

/**
 * Picked from the footer's props, since the footer passes these five on as they are.
 */
type PreviewProps = Pick<
  ShoppingListFooterProps,
  'brand' | 'isInMaintenanceMode' | 'items' | 'preferredStoreID' | 'preferredStoreName'
> & {
  /**
   * Only the press is reported. Closing the sheet is up to whoever opened it.
   */
  onPressShowPriceCalculation: () => void;
};

/** How the sum below the list comes about. */
export function ShoppingListPricePreview({
  brand,
  items,
  isInMaintenanceMode,
  preferredStoreID,
  preferredStoreName,
  onPressShowPriceCalculation,
}: PreviewProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Offline adds a notice above the amounts and doesn't replace them: a sum already counted for
  // these items can still be shown. One that belongs to other items has been turned into undefined
  // by the hook.
  const { isInternetReachable } = useInternetStatus();
  // Unlike in the footer, focus plays no part. The hook starts with the items it is first given,
  // so the sheet doesn't wait out the pause before it asks.
  const { price } = useShoppingListPrice({
    placeId: preferredStoreID,
    items,
    options: { enabled: !isInMaintenanceMode },
  });
  const { closeBottomSheet } = useBottomSheetActions();
  // What somebody has signed in for shows below the list, once it is counted. The sheet says the same while it goes.
  const [isRegistered] = useState(useIsUserRegistered());
  // The sign-in card starts the login but doesn't follow it up, so the sheet has to close itself
  // here.
  useLoginEffect(closeBottomSheet);
  const { textSegment, storeType } = brand;
  return (
    <View style={styles.sheet}>
      <Text.Header5>{t(`ShoppingList.${textSegment}.MenuCardTitle.EstimatedTotal`)}</Text.Header5>
      <View style={styles.store}>
        <Icon
          source={getStoreLogoIcon(storeType, 'freeform')}
          color={theme.colors.colorNeutral800}
        />
        <Text.Body style={styles.storeName}>{preferredStoreName?.toUpperCase()}</Text.Body>
      </View>
      {!isInternetReachable && (
        <Offline.State
          title={t(`errors:ShoppingLists.${textSegment}.Price.NoInternet.HeroMessage`)}
          body={t(`errors:ShoppingLists.${textSegment}.Price.NoInternet.BodyCopy`)}
        />
      )}
      {isRegistered ? (
        <Sum textSegment={textSegment} price={price} />
      ) : (
        <SignInForPrice textSegment={textSegment} />
      )}
      <Pressable accessibilityRole="button" onPress={onPressShowPriceCalculation}>
        <Text.Subtext style={styles.explanation}>
          {t(`ShoppingList.${textSegment}.EstimatedTotal.BodyCopy`)}{' '}
          <Text.Subtext style={[styles.explanation, styles.link]}>
            {t(`ShoppingList.${textSegment}.EstimatedTotal.TextLink`)}
          </Text.Subtext>
        </Text.Subtext>
      </Pressable>
    </View>
  );
}

/**
 * Without a price the three rows stay, each with what formatSum gives for an unknown amount. An
 * empty list is different: its price is known and made of zeros.
 */
function Sum({ price, textSegment }: { price?: Price; textSegment: ListBrand['textSegment'] }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Expected without a sign, as the minus is put in front below. A discount of 3 shows as a minus
  // and the formatted 3, in color. A discount of 0 keeps the minus but not the color, and an
  // unknown price has neither.
  const discount = price?.totalDiscount;
  // The assertion keeps the literal type, so t gets keys it can check and not just a string.
  const texts = `ShoppingList.${textSegment}.MenuCardTitle` as const;
  return (
    <View>
      <View style={styles.row}>
        <Text.Body style={styles.name}>{t(`${texts}.Subtotal`)}</Text.Body>
        <Text.Body>{formatSum(price?.totalPriceExcludingDiscount)}</Text.Body>
      </View>
      <View style={[styles.row, styles.lastBeforeTotal]}>
        <Text.Body style={styles.name}>{t(`${texts}.Discount`)}</Text.Body>
        <Text.Body style={Boolean(discount) && styles.discount}>
          {price ? `- ${formatSum(discount)}` : formatSum()}
        </Text.Body>
      </View>
      <View style={styles.row}>
        <Text.Header5 accessibilityRole="text" style={styles.name}>
          {t(`${texts}.Total`)}
        </Text.Header5>
        <Text.Header5 accessibilityRole="text">
          {formatSum(price?.totalPriceIncludingDiscount)}
        </Text.Header5>
      </View>
    </View>
  );
}

/**
 * Used by both components above. The name takes the free width and so pushes the amount to the far
 * edge, while a long store name shrinks and wraps beside its logo.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { gap: spacing.m, padding: spacing.m },
  store: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  storeName: { flexShrink: 1 },
  row: { flexDirection: 'row', gap: spacing.m, paddingVertical: spacing.s },
  name: { flex: 1 },
  lastBeforeTotal: { borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
  discount: { color: colors.errorForeground },
  explanation: { color: colors.colorNeutral600 },
  link: { textDecorationLine: 'underline' },
}));
