/*
 * Shows a notification until the customer closes it. Closing stores the notification's
 * lastUpdatedAt under a single storage key, and a notification stays hidden while its own
 * lastUpdatedAt equals the stored one.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GetAemHomescreenNotificationContentQuery } from '@/api/schema';
import { useAppStorageString } from '@/app/storage/useAppStorage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Notification, type NotificationStyle } from '@/ui/banners/Notification';

/**
 * The content around the notification may be null, so that is stripped before its field is looked
 * up. The notification itself may still be absent.
 */
type Announcement = NonNullable<
  GetAemHomescreenNotificationContentQuery['AEMHomescreenContent']
>['notification'];

type Props = {
  notification: Announcement;
  testID: string;
  closeTestID: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** News for every customer. Closed on one screen, it is gone from all until its text changes. */
export function PublicServiceAnnouncement({
  notification,
  testID,
  closeTestID,
  containerStyle,
}: Props) {
  const { t } = useTranslation();
  // Hooks must run on every render, so this comes before the check for an absent notification and
  // has to accept one.
  const { isNotificationMuted, muteNotification } = useNotificationMuting(notification);
  if (!notification || isNotificationMuted) return null;
  return (
    <View testID={makeTestID(testID)} style={containerStyle}>
      <Notification
        notificationStyle={(notification.type ?? undefined) as NotificationStyle | undefined}
        messageTitle={notification.title ?? undefined}
        messageText={notification.description ?? undefined}
        onCloseData={{
          onClose: muteNotification,
          accessibilityLabelClose: t(
            'accessibility:GlobalComponents.Notification.AccessibilityLabel.Close',
          ),
        }}
        closeTestID={makeTestID(closeTestID)}
      />
    </View>
  );
}

function useNotificationMuting(notification: Announcement) {
  const [mutedAt, setMutedAt] = useAppStorageString('HOME_SCREEN_NOTIFICATION_MUTED_TIMESTAMP');
  // Closed with timestamp A, a notification is muted while it carries A; edited to B, it differs
  // from the stored A and shows again.
  return {
    isNotificationMuted: Boolean(notification) && mutedAt === notification?.lastUpdatedAt,
    muteNotification: () => setMutedAt(notification?.lastUpdatedAt),
  };
}
