/*
 * Shows a card that asks the customer to confirm an e-mail address, with a button that sends the
 * message again. The state of that sending comes from useResendEmailVerification and decides the
 * button's title, whether it can be pressed and what a screen reader is told. A failure goes to
 * the customer through tellFailure.
 */
import { View } from 'react-native';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useEmailStatus } from '../data/useEmailStatus';
import { useResendEmailVerification } from '../data/useResendEmailVerification';

/** Asks for the confirmation of the e-mail address, and sends the message once more. */
export function ConfirmEmailBanner() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { email, emailChangeRequest } = useEmailStatus();
  const { handleResendEmailVerification, isResending, isSentSuccessful } =
    useResendEmailVerification();
  const tellFailure = useTellFailure();
  // The failure arrives in a callback and not as a rejection handled here, so the button needs no
  // catch of its own.
  const resend = () =>
    handleResendEmailVerification({}, (error) =>
      tellFailure(error, {
        message: t('errors:GlobalComponents.ConfirmEmail.ResendVerificationFailed'),
        topic: 'failed to resend verification email',
      }),
    );
  // Sending is looked at before success, so the busy title wins should both be true.
  const title = isResending
    ? t('GlobalComponents.ConfirmEmail.isLoading.PrimaryButton')
    : isSentSuccessful
      ? t('GlobalComponents.ConfirmEmail.isSuccess.PrimaryButton')
      : t('GlobalComponents.ConfirmEmail.PrimaryButton');
  // A change of address that is still pending goes before the current one: with both present, the
  // text names the requested address. While a message is on its way the button stays enabled but
  // has no onPress, so a second press sends nothing.
  return (
    <View style={styles.card} testID={makeTestID('confirmEmailView')}>
      <Text.Header5>{t('GlobalComponents.ConfirmEmail.HeroMessage')}</Text.Header5>
      <Text.Body>
        {t('GlobalComponents.ConfirmEmail.Description', { email: emailChangeRequest || email })}
      </Text.Body>
      <Button.Primary
        title={title}
        disabled={isSentSuccessful}
        // Disabled only once it is sent: the keyboard has to find the button again after a failure.
        accessibilityState={{ disabled: isResending || isSentSuccessful, busy: isResending }}
        onPress={isResending ? undefined : resend}
        testID={makeTestID('resendEmailButton')}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    gap: theme.spacing.m,
    padding: theme.spacing.m,
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
}));
