/*
 * Asks for leave to send notifications, as a step the customer may also skip. Both buttons lead to
 * the same leave function: the second calls it directly, the first goes through the permission
 * request and leaves once it is granted. A refusal leaves the screen only where no app settings
 * can be opened. The payment status changes nothing but the title.
 */
import { makeTestID } from '@/app/testing/testId';
import { useNotificationPermissions } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { canOpenAppSettings } from '@/platform/appSettings';
import { illustrationsPermissionNotifications } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { usePaymentStatus } from '../data/usePaymentStatus';

/** Payment requests come as messages. The next step of the set-up lies below already. */
export function SeamlessPayNotificationScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const goOn = useLeaveScreen();
  // Picks the title alone: someone who can pay already reads the notification title, anyone else
  // the device security message. Body and buttons stay the same.
  const { canPay } = usePaymentStatus().paymentStatus;
  // A grant leaves through onGranted, so allow has nothing to do for it. Calling goOn there as
  // well would leave twice.
  const { requestNotificationPermission } = useNotificationPermissions({
    enableGoToSettings: true,
    onGranted: goOn,
  });
  // With hasPermission false and canOpenAppSettings true neither branch leaves, so the customer
  // stays here and can press again or dismiss.
  const allow = async () => {
    const { hasPermission } = await requestNotificationPermission();
    // Browsers have no settings to open: there the press would lead nowhere.
    if (!hasPermission && !canOpenAppSettings) goOn();
  };
  return (
    <CTAView
      mode="secondary"
      image={illustrationsPermissionNotifications}
      title={t(
        canPay
          ? 'Profile.Payments.SeamlessPay.Notifications.Title'
          : 'Profile.Fuelling.ShowDeviceSecurity.HeroMessage',
      )}
      description={t('Profile.Payments.SeamlessPay.Notifications.Body')}
      buttons={
        <View style={styles.buttons}>
          <Button.Primary
            title={t('Profile.Payments.SeamlessPay.Notifications.PrimaryButton')}
            onPress={() => void allow()}
            testID={makeTestID('acceptNotificationsButton')}
          />
          <Button.Tertiary
            title={t('Profile.Payments.SeamlessPay.Notifications.SecondaryButton')}
            onPress={goOn}
            testID={makeTestID('dismissNotificationsButton')}
          />
        </View>
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m },
}));
