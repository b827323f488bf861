import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import { MessagesScreen } from './messages/MessagesScreen';
import { PushesScreen } from './pushes/PushesScreen';

/** All messages of the customer: those that the push service keeps or, without it, the app's own. */
export function InboxScreen() {
  useSettingsButton();
  return useFeatureFlag('notificare') ? <PushesScreen /> : <MessagesScreen />;
}

function useSettingsButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasNewSettings = useFeatureFlag('newNotificationsScreen');
  useNavButtons(
    useMemo(
      () => [
        {
          icon: 'FunctionalSettings',
          accessibilityLabel: t(
            'accessibility:Profile.NotificationInbox.Overview.NavButton.AccessibilityLabel',
          ),
          action: () =>
            navigation.navigate(
              hasNewSettings
                ? 'PROFILE_SETTINGS_NOTIFICATIONS'
                : 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS',
            ),
        },
      ],
      [hasNewSettings, navigation, t],
    ),
  );
}
