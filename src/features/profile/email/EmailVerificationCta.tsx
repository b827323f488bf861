/*
 * Shows a modal that names the address the confirmation was sent to, and offers to open the mail
 * app or to have the message sent again. It is visible exactly while `email` isn't empty, so the
 * owner opens it by setting the address. Closing, the back button and the mail button all go
 * through `onClose`. `ResendButton` follows its own sending through a hook and makes way for a
 * line of status text.
 */
import { openMailApp } from '@/app/links/openMailApp';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { makeTestID } from '@/app/testing/testId';
import { RichTranslation } from '@/i18n/RichTranslation';
import { useTranslation } from '@/i18n/useTranslation';
import { IllustrationSource } from '@/theme/illustrations/illustrationSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { Text } from '@/ui/text/Text';
import { useResendEmailVerification } from '../data/useResendEmailVerification';

type Props = { email?: string; onClose: () => void };

/** Tells where the message went that asks for the confirmation, as soon as there is an address. */
export function EmailVerificationCta({ email, onClose }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <CTAModal
      visible={Boolean(email)}
      mode="secondary"
      title={t('Onboarding.EmailConfirmation.HeroMessage')}
      description={
        <RichTranslation
          textKey="Onboarding.EmailConfirmation.BodyCopy.Description"
          values={{ email }}
          slots={[<Text.Body key="address" bold />]}
        />
      }
      illustration={IllustrationSource.RestrictionNotVerified}
      onClose={onClose}
      onBackButtonPress={onClose}
      buttons={
        <>
          <Button.Primary
            title={t('Onboarding.EmailConfirmation.PrimaryButton')}
            onPress={() => {
              // The modal closes before the mail app opens, so it doesn't wait here for whoever
              // comes back. Nothing depends on how the opening ends, hence no `await`.
              onClose();
              void openMailApp();
            }}
            containerStyle={styles.button}
            testID={makeTestID('openMailAppButton')}
          />
          <ResendButton />
        </>
      }
    />
  );
}

function ResendButton() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { handleResendEmailVerification, isResending, isSentSuccessful } =
    useResendEmailVerification();
  const tellFailure = useTellFailure();
  // Either flag takes the button away, so a second press can't ask for another message while one
  // is on its way or has been sent.
  if (isResending || isSentSuccessful) {
    // One element serves both texts, so a screen reader hears the step from sending to sent as a
    // change within the same live region.
    return (
      <Text.Body bold accessibilityLiveRegion="polite" style={styles.status}>
        {isSentSuccessful
          ? t('Onboarding.EmailConfirmation.BodyCopy.EmailSent')
          : t('Onboarding.EmailConfirmation.BodyCopy.Sending')}
      </Text.Body>
    );
  }
  // A failure goes to the callback in the second argument, which tells it with this modal's own
  // message; the modal stays open.
  return (
    <Button.Tertiary
      title={t('Onboarding.EmailConfirmation.TertiaryButton')}
      onPress={() =>
        handleResendEmailVerification({}, (error) =>
          tellFailure(error, {
            message: t('errors:Onboarding.EmailConfirmation.ResendVerificationFailed'),
            topic: 'failed to resend verification email',
          }),
        )
      }
      containerStyle={styles.button}
      testID={makeTestID('resendVerificationEmailButton')}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { marginHorizontal: spacing.m, marginBottom: spacing.s },
  status: { margin: spacing.m, textAlign: 'center' },
}));
