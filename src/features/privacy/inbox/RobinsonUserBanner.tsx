import { View } from 'react-native';
import { CommunicationChannelType } from '@/api/schema/enums';
import { noop } from '@/app/helpers/functions';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toasts/useToast';
import { leaveRegister } from '../doNotMail/leaveRegister';

/** Why messages may be missing, and the way to all of them. */
export function RobinsonUserBanner() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const ask = useQuestion();
  return (
    <View style={styles.banner}>
      <Text.Body style={styles.text}>
        {t('Profile.NotificationInbox.RobinsonUserBanner.BodyCopy').trim()}
      </Text.Body>
      <Pressable
        accessibilityRole="button"
        accessibilityHint={t('accessibility:Profile.NotificationInbox.RobinsonUserBanner.Change')}
        onPress={ask}
        style={styles.button}
      >
        <Text.Body bold style={styles.text}>
          {t('Profile.NotificationInbox.RobinsonUserBanner.Change')}
        </Text.Body>
      </Pressable>
    </View>
  );
}

function useQuestion() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { showToast } = useToast();
  const { performOnline } = useOfflineToast();

  const tellDone = () =>
    showToast({
      text: t('Profile.NotificationInbox.UpdateIsRobinsonMailSuccess'),
      tracking: { topic: 'your notification preferences have been updated' },
    });
  /** The banner goes at once. A refusal brings it back, and says so. */
  const leave = () => {
    const { answer } = leaveRegister({
      channel: CommunicationChannelType.Email,
      updatedAt: new Date().toISOString(),
      isForInbox: true,
    });
    answer.then(tellDone, noop);
  };
  // The connection can go while the question stands.
  const confirm = useLatestCallback(() => performOnline({ onSuccess: leave }));

  return () =>
    showAlert({
      title: t('Profile.NotificationInbox.RobinsonUserStatusChange.AlertTitle').trim(),
      description: t('Profile.NotificationInbox.RobinsonUserStatusChange.AlertBodyCopy'),
      buttons: [
        {
          text: t('Profile.NotificationInbox.RobinsonUserStatusChange.AlertPrimaryButton'),
          onPress: confirm,
        },
        {
          text: t('Profile.NotificationInbox.RobinsonUserStatusChange.AlertSecondaryButton'),
          style: 'cancel',
        },
      ],
      tracking: { topic: 'Robinson user status change' },
    });
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: { gap: spacing.s, padding: spacing.m, backgroundColor: colors.colorNeutral800 },
  text: { color: colors.colorNeutral200 },
  button: { alignSelf: 'flex-end' },
}));
