/*
 * Shows one sentence about the week limit, or nothing at all. The balance status picks between a
 * warning that the limit is used up and a text with the amount that is left. Both name the date of
 * the next Monday, counted from today.
 */
import { nextMonday } from 'date-fns/nextMonday';
import { View } from 'react-native';
import { MandateBalanceStatus } from '@/api/schema/enums';
import { formatDate } from '@/app/dates/formatDate';
import { useToday } from '@/app/dates/useToday';
import { formatSum } from '@/app/numbers/formatSum';
import { makeTestID } from '@/app/testing/testId';
import { RichTranslation } from '@/i18n/RichTranslation';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { usePaymentLimit } from '../data/usePaymentLimit';

/** What the customer can still pay this week, and when the next one begins. */
export function PaymentLimitCard() {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { paymentLimit } = usePaymentLimit();
  // `nextMonday` gives a Monday after this day, never the day itself: from Wednesday the 5th it is
  // the 10th, and from Monday the 10th it is the 17th.
  const today = useToday();
  // Stands below the hooks, because React needs them called in the same order at each render.
  if (!paymentLimit) return null;
  const { balanceStatus, remainingAmount } = paymentLimit;
  // The status decides this, not the amount, so a used-up limit is told even when no amount came
  // with it.
  const isUsedUp = balanceStatus === MandateBalanceStatus.Zero;
  // The other sentence needs an amount, so the card stays away without one. An amount of 0 isn't
  // null and would be shown.
  if (!isUsedUp && remainingAmount === null) return null;
  const ground = isUsedUp ? theme.colors.warningBackground : theme.colors.colorNeutral100;
  return (
    <View style={[styles.card, { backgroundColor: shadeInDark(ground, isDark) }]}>
      <Text.Subtext testID={makeTestID('paymentLimitCardMessage')}>
        <RichTranslation
          textKey={
            isUsedUp
              ? 'Profile.Payment.Overview.PayLimit.NoBalance'
              : 'Profile.Payment.Overview.PayLimit.WithBalance'
          }
          values={{
            payLimitValue: isUsedUp ? '' : formatSum(remainingAmount),
            date: formatDate(nextMonday(today), { format: 'dd/MM' }),
          }}
          slots={[<Text.Subtext key="stressed" medium style={styles.stressed} />]}
        />
      </Text.Subtext>
    </View>
  );
}

/**
 * The card has no background here, since that depends on the balance and is added at render.
 * `stressed` styles the part of the sentence that the translation puts into the slot.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  card: {
    marginHorizontal: spacing.m,
    marginBottom: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.s,
  },
  stressed: { color: colors.colorNeutral999 },
}));
