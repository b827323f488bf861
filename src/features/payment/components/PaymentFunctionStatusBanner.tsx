/*
 * Gathers the payment status, a feature flag, the digital preference and a local deactivation, and
 * has `getPaymentBannerProps` turn them into text keys and a look. The keys are translated here
 * and handed to the banner with the rest. The week limit follows below it, and both lead to the
 * payments when pressed.
 */
import { View } from 'react-native';
import { isYes } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useDigitalPreferences } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { getPaymentBannerProps } from '../domain/paymentBanner';
import { isResettingPin, type PaymentStatus } from '../domain/paymentStatus';
import { useIsSeamlessPayDeactivated } from '../state/useIsSeamlessPayDeactivated';
import { useNavigateToPayments } from '../useNavigateToPayments';
import { PaymentBanner } from './PaymentBanner';
import { WeekLimitBanner } from './WeekLimitBanner';

type Props = {
  paymentStatus: PaymentStatus;
  /**
   * Besides reaching the banner, this takes away the shadow and the week limit.
   */
  showPlaceholder?: boolean;
  /**
   * Makes the row inactive even for a customer who can pay, and has a say in the texts.
   */
  showOffline?: boolean;
  topDivider?: boolean;
  bottomDivider?: boolean;
};

/** Says whether the customer can pay with the app, and leads to everything about it. */
export function PaymentFunctionStatusBanner({
  paymentStatus,
  showPlaceholder = false,
  showOffline = false,
  topDivider = false,
  bottomDivider = true,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasSeamlessPayFlag = useFeatureFlag('seamlessPay');
  const isSeamlessPayDeactivated = useIsSeamlessPayDeactivated();
  const { isPreferringDigital } = useDigitalPreferences();
  const { handleNavigateToPayments } = useNavigateToPayments();
  // The three keys are taken out because the banner wants translated texts. `look` holds what is
  // left and is spread first, so the props written after it win over any of the same name.
  const { titleKey, subtitleKey, actionKey, ...look } = getPaymentBannerProps({
    hasSeamlessPayFlag,
    hasDigitalReceiptPreferences: isYes(isPreferringDigital),
    showOffline,
    paymentStatus,
    isSeamlessPayDeactivated,
  });
  // While the PIN is being reset the customer still counts as able to pay, provided the flag is
  // on. With `canPay` false, the flag on and a reset under way this is true; with the flag off it
  // is false.
  const canPay = paymentStatus.canPay || (hasSeamlessPayFlag && isResettingPin(paymentStatus));
  return (
    <View style={!showPlaceholder && styles.shadow}>
      <View style={styles.card}>
        <PaymentBanner
          {...look}
          title={t(titleKey)}
          subtitle={subtitleKey && t(subtitleKey)}
          actionText={actionKey && t(actionKey)}
          active={canPay && !showOffline}
          ignoreActiveForIcon={paymentStatus.seamlessPay.canPayWithOtherDeviceOnly}
          topDivider={topDivider}
          bottomDivider={bottomDivider}
          showPlaceholder={showPlaceholder}
          onPress={handleNavigateToPayments}
        />
        {!showPlaceholder && <WeekLimitBanner onPressInfo={handleNavigateToPayments} />}
      </View>
    </View>
  );
}

/**
 * The outer view throws the shadow and the inner one clips. Both need the same radius, or the
 * shadow wouldn't follow the corners of the card.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // What is clipped can't throw a shadow.
  shadow: { marginBottom: spacing.m, borderRadius: spacing.s, ...Shadows.shadowCard },
  card: { borderRadius: spacing.s, overflow: 'hidden', backgroundColor: colors.colorNeutral000 },
}));
