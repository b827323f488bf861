/*
 * Stands before the push choices until the permission lets them through. While it loads there is a
 * spinner; if it is neither denied nor blocked, `NotificationsFlatList` takes over; otherwise a
 * call to action explains the situation. Its text and button depend on whether the customer can
 * still do something about it from here.
 */
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { canOpenAppSettings } from '@/platform/appSettings';
import { illustrationsPermissionNotifications } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { useNotificationPermissions } from '../../notifications/useNotificationPermissions';
import { NotificationsFlatList } from './NotificationsFlatList';

/** The older settings for push messages, once these are allowed, or can't come to this device at all. */
export function PushNotificationsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const permission = useNotificationPermissions({ enableGoToSettings: true });
  // All hooks stand above the early returns, because React needs them in the same order at each
  // render.
  const askSystem = useOneAtATime(permission.requestNotificationPermission);
  if (permission.isLoading) return <ActivityIndicator />;
  // Goes by the two obstacles and not by a granted permission, so a device without notifications
  // reaches the choices as well.
  if (!permission.hasDeniedPermission && !permission.hasBlockedPermission) {
    return <NotificationsFlatList />;
  }

  // A denied permission gets the button everywhere, a blocked one only where the app settings can
  // be opened. Blocked with `canOpenAppSettings` false gives no button, and the description
  // switches to the browser text.
  const canAllow = permission.hasDeniedPermission || canOpenAppSettings;
  return (
    <CTAView
      mode="secondary"
      image={illustrationsPermissionNotifications}
      title={t('Profile.Settings.Notifications.PushNotifications.HeroMessage')}
      description={t(
        permission.hasBlockedPermission && !canOpenAppSettings
          ? 'Profile.Settings.Notifications.BlockedPermissions.InBrowser'
          : 'Profile.Settings.Notifications.PushNotifications.BodyCopy',
      )}
      buttons={
        canAllow && (
          <Button.Primary
            title={t('Profile.Settings.Notifications.PushNotifications.PrimaryButton')}
            testID={makeTestID('requestPermissionButton')}
            containerStyle={styles.button}
            onPress={() => void askSystem()}
          />
        )
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { paddingHorizontal: spacing.m },
}));
