/*
 * Chooses what closes the payments overview, going by the payment status first and the
 * transactions second. A running activation shows its steps, a payment function that isn't
 * activated shows the button to link an account, and otherwise the footer speaks of payments: none
 * yet, or a link to the history. The conditions are tried in that order and the first that holds
 * wins.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { PaymentTransactionFragment } from '@/api/schema';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { PendingExplanationSteps } from '../components/PendingExplanationSteps';
import { hasNotActivatedYPF, isActivating, type PaymentStatus } from '../domain/paymentStatus';

type Props = {
  showTransactions: boolean;
  /**
   * Just its length counts here; the rows themselves are drawn by the overview's list.
   */
  lastTransactions: readonly PaymentTransactionFragment[];
  fullName: string;
  fullAddress?: string;
  paymentStatus: PaymentStatus;
};

/** What is still to come before the customer can pay; later the way to all payments. */
export function ListFooter({
  showTransactions,
  lastTransactions,
  fullName,
  fullAddress,
  paymentStatus,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Must come before the next check: should a status satisfy both, the customer sees the steps of
  // the running request and not a button to start another.
  if (isActivating(paymentStatus)) {
    // Name and address go on separate lines; without an address the second line stays empty
    // instead of reading "undefined".
    return <ActivationSteps recipient={`${fullName}\n${fullAddress ?? ''}`} />;
  }
  if (hasNotActivatedYPF(paymentStatus)) return <Request />;
  if (!showTransactions) return null;
  // The overview replaces this footer with a spinner while an empty list is being fetched, and
  // with a failure state if fetching failed without data, so neither is mistaken for "nothing paid
  // yet".
  if (lastTransactions.length === 0) {
    return (
      <View style={styles.empty}>
        <Text.Body style={styles.emptyText}>
          {t('Profile.Payments.Overview.EmptyTransactions').trim()}
        </Text.Body>
      </View>
    );
  }
  // Used twice, so that screen readers announce the same words as are shown.
  const title = t('Profile.Payments.Overview.MenuCardTitle');
  return (
    <ListItem
      bottomDivider
      accessibilityRole="link"
      accessibilityLabel={title}
      accessibilityHint={t(
        'accessibility:Profile.Payments.Overview.MenuCardTitle.AccessibilityHint',
      )}
      onPress={() => navigation.navigate('PAYMENTS_HISTORY')}
    >
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

/** The account was unlinked, or the bank has refused it in the end: the customer can begin anew. */
function Request() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  return (
    <Button.Primary
      title={t('Profile.Payments.LinkAccount.PrimaryButton')}
      onPress={() => navigation.navigate('PAYMENTS_LINK_ACCOUNT')}
      containerStyle={styles.request}
      testID={makeTestID('linkAccountButton')}
    />
  );
}

/**
 * The flag swaps the whole list: two steps when accelerated, four otherwise. The recipient is
 * shown in the longer list alone, at step 3.
 */
function ActivationSteps({ recipient }: { recipient: string }) {
  const { t } = useTranslation();
  const isAccelerated = useFeatureFlag('paymentActivationAcceleration');
  const steps = isAccelerated
    ? ([1, 2] as const).map((step) => ({
        step: t(`Profile.Payments.AcceleratedActivationSteps.PendingAsOwner.Step${step}`),
      }))
    : ([1, 2, 3, 4] as const).map((step) => ({
        step: t(`Profile.Payments.ActivationSteps.PendingAsOwner.Step${step}`),
        // To where the letter with the PIN goes.
        additionalInfo: step === 3 ? recipient : undefined,
      }));
  return <PendingExplanationSteps isActivationPending steps={steps} />;
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  empty: {
    paddingVertical: spacing.xl,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  request: { margin: spacing.m },
  emptyText: { textAlign: 'center' },
}));
