/*
 * Shows a card that names the new address and lets the customer ask for the message again.
 * useEmailChangeStatus supplies the address, the function that sends and the two states that lead
 * the text from resend through sending to sent.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { useEmailChangeStatus } from './useEmailChangeStatus';

/** Only while a new address waits for its confirmation. A press sends the message once more. */
export function EmailChangeRequestVerificationBanner() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { emailChangeRequest, isResending, isSentSuccessful, resendEmailVerification } =
    useEmailChangeStatus();
  // Stands below the hooks, which have to run on every render.
  if (!emailChangeRequest) return null;
  const notice = t('Profile.ManageProfile.Account.BannerBodyCopy', { email: emailChangeRequest });
  const resend = t('Profile.ManageProfile.Account.BannerTextLink.Resend');
  const sent = t('Profile.ManageProfile.Account.BannerTextLink.Sent');
  // Wins over the other two texts, since isResending is looked at first. The accessibility label
  // doesn't use it; there the busy state tells of the sending.
  const sending = t('Profile.ManageProfile.Account.BannerTextLink.Sending');
  // Holds while the message is on its way and after it was sent. It blocks the press and takes
  // away the underline and the test id; once neither state holds, the card can be pressed again.
  const isDone = isResending || isSentSuccessful;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isSentSuccessful ? sent : resend}
      accessibilityHint={notice}
      accessibilityState={{ busy: isResending, disabled: isDone }}
      onPress={() => !isDone && resendEmailVerification()}
      style={styles.card}
    >
      <Text.Body style={styles.text}>{notice}</Text.Body>
      <Text.Body
        bold
        style={[styles.text, styles.status, !isDone && styles.link]}
        testID={isDone ? undefined : makeTestID('resendEmailVerificationButton')}
      >
        {isResending ? sending : isSentSuccessful ? sent : resend}
      </Text.Body>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  card: {
    gap: spacing.s,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral800,
  },
  text: { color: colors.colorNeutral000 },
  status: { alignSelf: 'flex-end' },
  link: { textDecorationLine: 'underline' },
}));
