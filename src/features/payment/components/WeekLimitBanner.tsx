/*
 * Shows the remaining payment amount as a line with a title, and adds a warning when the balance
 * is low or used up. The figures come from `usePaymentLimit`, which also decides whether there is
 * anything to show. The explanatory link exists only in the warning state, so `onPressInfo` can't
 * be reached otherwise.
 */
import { View } from 'react-native';
import { MandateBalanceStatus } from '@/api/schema/enums';
import { formatSum } from '@/app/numbers/formatSum';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { usePaymentLimit } from '../data/usePaymentLimit';

type Props = {
  /** Leads to when the limit begins anew. */
  onPressInfo: () => void;
};

/** What is left of the weekly limit; it warns before it is used up. */
export function WeekLimitBanner({ onPressInfo }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { paymentLimit } = usePaymentLimit();
  // Covers a limit that doesn't apply as well as one that hasn't been loaded. The test is on the
  // object, so a remaining amount of 0 still gets its banner. It must stay below the hooks, which
  // have to run on every render.
  if (!paymentLimit) return null;
  const { remainingAmount, balanceStatus } = paymentLimit;
  // The status from the server decides, not the amount. It switches the bolder amount, the icon
  // and the link together.
  const isWarning =
    balanceStatus === MandateBalanceStatus.Low || balanceStatus === MandateBalanceStatus.Zero;
  return (
    <View style={styles.line}>
      <View style={styles.row}>
        <Text.Body testID={makeTestID('paymentLimitTitle')} style={styles.title}>
          {t('Profile.Payment.Overview.PayLimit.CardTitle')}
        </Text.Body>
        <Text.Body medium={isWarning} testID={makeTestID('paymentLimitAmount')}>
          {formatSum(remainingAmount)}
        </Text.Body>
        {isWarning && (
          <Icon source="FunctionalWarningCircle" color={theme.colors.colorWarning500} />
        )}
      </View>
      {isWarning && (
        <PressableArea fingerSized accessibilityRole="link" onPress={onPressInfo}>
          <Text.Subtext testID={makeTestID('paymentLimitSubtitle')} style={styles.subtitle}>
            {t('Profile.Payment.Overview.PayLimit.CardSubtitle')}
          </Text.Subtext>
        </PressableArea>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  line: {
    paddingTop: spacing.sm,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.m,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral100,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  title: { flex: 1 },
  subtitle: { color: colors.colorNeutral500 },
}));
