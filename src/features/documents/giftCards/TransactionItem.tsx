/*
 * Draws one row of a card's history: a label and a signed amount side by side, with the date
 * below. The label is the shop's name or else the translated action, while the sign depends on the
 * action alone. Both tables at the top go by the same enum, so a new action has to be considered
 * in each. For screen readers, label and amount form one element with the amount as its value.
 */
import { View } from 'react-native';
import { GiftCardTransactionAction } from '@/api/schema/enums';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Text } from '@/ui/text/Text';
import type { GiftCardDetails } from './useGiftCardDetails';

/**
 * Derived from the hook's type, so it follows the query: null is taken off the list, then [number]
 * picks the type of one entry.
 */
type Transaction = NonNullable<GiftCardDetails['transactions']>[number];

/**
 * As a Record over the enum it must name each action, or it doesn't compile.
 */
const ACTIONS: Record<GiftCardTransactionAction, TextKey> = {
  [GiftCardTransactionAction.Received]: 'Profile.GiftCards.Details.Transactions.ReceiptReceived',
  [GiftCardTransactionAction.TopUp]: 'Profile.GiftCards.Details.Transactions.TopUp',
  [GiftCardTransactionAction.Used]: 'Profile.GiftCards.Details.Transactions.BudgetUsed',
};

/**
 * With unknown[], includes() accepts an absent action too; an array typed by the enum would reject
 * that at compile time.
 */
const INCOMING: unknown[] = [GiftCardTransactionAction.Received, GiftCardTransactionAction.TopUp];

/** What came onto the card or was paid with it, and when. */
export function TransactionItem({ transactionItem }: { transactionItem: Transaction }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { action, amount, date, storeName } = transactionItem;
  // `in` keeps out an action that has no text here, so t() isn't called with undefined.
  const actionText = action && action in ACTIONS ? t(ACTIONS[action]) : '';
  const label = storeName || actionText;
  const sign = INCOMING.includes(action) ? '' : '-';
  const value = `${sign}${amount ? formatPriceAmount({ amount, currency: '€' }) : ''}`;
  return (
    <View style={styles.transaction}>
      <View
        {...accessibilityProps({
          accessible: true,
          accessibilityLabel: label,
          accessibilityValue: { text: value },
        })}
        style={styles.row}
      >
        <Text.Body style={styles.label}>{label}</Text.Body>
        <Text.Body style={styles.value}>{value}</Text.Body>
      </View>
      <Text.Subtext accessibilityLabel={formatDate(date, { accessible: true })} style={styles.date}>
        {formatDate(date, { format: 'dd/MM/yyyy' })}
      </Text.Subtext>
    </View>
  );
}

/**
 * In a narrow row the value wraps onto a line of its own, and marginLeft 'auto' still holds it at
 * the right edge.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  transaction: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: colors.colorNeutral000,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.m,
  },
  label: { flexShrink: 1 },
  value: { marginLeft: 'auto', textAlign: 'right' },
  date: { color: colors.colorNeutral500 },
}));
