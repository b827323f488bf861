/*
 * Tells the customer why linking or changing an account at the bank came to nothing. The operation
 * and the error type together pick the texts, the analytics event and the routes that the buttons
 * open. Both buttons go through `press`, which reports the choice before it navigates.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { illustrationsErrorSomethingWentWrong } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import type { AccountOperation } from '../mandate/accountOperation';
import { useOpenPayments } from '../useOpenPayments';
import { describeOutcome, trackOutcomeConfirm } from './returnEvents';
import { TEXTS } from './returnTexts';

export type PaymentErrorResult = 'RequestDenied' | 'Failure' | 'Cancelled';

type Props = { operationType: AccountOperation; errorType: PaymentErrorResult };

/** No account was linked: why, and the way to another try unless the bank has refused. */
export function AcceleratedPaymentOperationErrorScreen({ operationType, errorType }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const openPayments = useOpenPayments();
  const isLink = operationType === 'LinkAccount';
  // `as const` keeps the key prefix a union of literals; without it the type would widen to
  // `string`.
  const texts = `${TEXTS[operationType]}.CardInfo` as const;
  useAnalyticsEvent(describeOutcome(operationType, errorType));

  // The account selection is put on top of the screen that going back should lead to: the link
  // screen for `LinkAccount`, the overview for `ChangeAccount`.
  const tryAgain = () =>
    openPayments({
      state: {
        routes: [
          { name: isLink ? 'PAYMENTS_LINK_ACCOUNT' : 'PAYMENTS_OVERVIEW' },
          { name: 'PAYMENTS_LINK_ACCOUNT_SELECTION', params: { operation: operationType } },
        ],
      },
    });
  // A customer who was linking returns to the link screen. For a change of account no state is
  // given, so `openPayments` decides where to land.
  const leave = () =>
    openPayments(isLink ? { state: { routes: [{ name: 'PAYMENTS_LINK_ACCOUNT' }] } } : {});
  // Builds the handler for a button. The label sent to analytics is the translated text that the
  // customer saw.
  const press = (label: string, action: () => void) => () => {
    trackOutcomeConfirm(operationType, errorType, label);
    action();
  };

  // For `RequestDenied` the label is undefined, which does two things below: the primary button is
  // left out, and the remaining button loses its quiet colour because it is now the only choice.
  const tryAgainLabel =
    errorType === 'RequestDenied' ? undefined : t(`${texts}.${errorType}.PrimaryButton`);
  const leaveLabel = t(`${texts}.${errorType}.TertiaryButton`);
  return (
    <CTAView
      mode="secondary"
      image={illustrationsErrorSomethingWentWrong}
      title={t(`${texts}.${errorType}.Title`)}
      description={keepNumbers(t(`${texts}.${errorType}.Description`))}
      buttons={
        <View style={styles.buttons}>
          {tryAgainLabel && (
            <Button.Primary
              title={tryAgainLabel}
              onPress={press(tryAgainLabel, tryAgain)}
              testID={makeTestID('ctaButton')}
            />
          )}
          <Button.Tertiary
            title={leaveLabel}
            titleStyle={tryAgainLabel ? styles.quiet : undefined}
            onPress={press(leaveLabel, leave)}
            testID={makeTestID('cancelButton')}
          />
        </View>
      }
    />
  );
}

/** Whoever was refused is told whom to call: that number stays on one line. */
const keepNumbers = (text: string) => text.replaceAll(/(?<=\d) (?=\d)/g, '\u00A0');

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m },
  quiet: { color: colors.colorNeutral800 },
}));
