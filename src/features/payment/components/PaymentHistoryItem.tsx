/*
 * Turns one transaction into a row with logo, place, date and amount. A screen reader meets the
 * row as a single element: the place is its label, the amount and a spoken form of the date are
 * its value. `memo` skips renders asked for by the parent while the transaction is the same
 * object.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { PaymentTransactionFragment } from '@/api/schema';
import { formatDate } from '@/app/dates/formatDate';
import { isNumber } from '@/app/numbers/isNumber';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { COMMERCE_ID_TO_STORE_TYPE } from '../domain/commerceStores';

/** One payment: where, when and how much. */
export const PaymentHistoryItem = memo(function PaymentHistoryItem({
  transaction,
}: {
  /**
   * `memo` compares it by reference, so a changed payment has to come as a new object or the row
   * keeps showing the old one.
   */
  transaction: PaymentTransactionFragment;
}) {
  // Dates are read aloud in the language of the app.
  useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const { location, date, commerceId, currency, amountTotal } = transaction;
  // Without an id, or with one the table doesn't hold, there is no store type, and an empty space
  // takes the place of the logo.
  const storeType = commerceId && COMMERCE_ID_TO_STORE_TYPE[commerceId];
  // What `isNumber` turns down never reaches the formatter and becomes an empty text. The same
  // result is used for the visible amount and the spoken one.
  const amount = isNumber(amountTotal) ? formatPriceAmount({ amount: amountTotal, currency }) : '';
  return (
    <ListItem
      bottomDivider
      accessible
      accessibilityLabel={location ?? ''}
      accessibilityValue={{ text: `${amount}, ${formatDate(date, { accessible: true })}` }}
      containerStyle={styles.row}
    >
      {storeType ? (
        <ListItem.Icon
          source={getStoreLogoIcon(storeType, 'freeform')}
          color={theme.colors.colorNeutral999}
          style={styles.logo}
        />
      ) : (
        <View style={styles.noLogo} />
      )}
      <ListItem.Content amount={<ListItem.Title>{amount}</ListItem.Title>}>
        <ListItem.Title numberOfLines={numberOfLines}>{location}</ListItem.Title>
        <ListItem.Subtitle>{formatDate(date, { format: 'dd/MM/yyyy' })}</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
});

/**
 * The empty space is measured in grid units: if `gridSize` were 8, it would be 24 wide.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics, spacing }) => ({
  row: { paddingVertical: spacing.m },
  logo: { alignSelf: 'flex-start' },
  // All names stand below each other.
  noLogo: { width: 3 * metrics.gridSize },
}));
