import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import { NotificationBell } from './NotificationBell';
import { useUnreadNotifications } from './useUnreadNotifications';

/** Puts the bell into the header: how many messages are unread, and the way to them. */
export function useProfileNavigationButtons(enabled: boolean): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasInbox = useFeatureFlag('notificationInbox') && enabled;
  const { unreadCount, refetch } = useUnreadNotifications(hasInbox);

  const look = useLatestCallback(() => {
    // An answer that is on its way will do.
    if (hasInbox) void refetch({ cancelRefetch: false });
  });
  useForegroundEffect(look);
  useFrontEffect(hasInbox, look);

  useNavButtons(
    useMemo(
      () =>
        hasInbox
          ? [
              {
                component: <NotificationBell notifications={unreadCount} />,
                accessibilityLabel: t('accessibility:navButtons.notifications'),
                accessibilityValue: unreadCount > 0 ? { text: String(unreadCount) } : undefined,
                testID: makeTestID('optionsNavButtonNotifications'),
                action: () => navigation.navigate('NOTIFICATION_INBOX_NAVIGATOR'),
              },
            ]
          : EMPTY_ARRAY,
      [hasInbox, unreadCount, navigation, t],
    ),
  );
}
