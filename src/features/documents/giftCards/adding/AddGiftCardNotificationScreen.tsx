/*
 * Offers push messages about vouchers on a screen that useFinishAdding puts in place of the form,
 * so leaving it leads to what lay below the form. A yes asks for the permission, and onGranted
 * holds what follows once it is there. A no leaves at once and changes no preference.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import {
  PushNotificationTypes,
  useNotificationPermissions,
  useUpdatePushNotification,
} from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { canOpenAppSettings } from '@/platform/appSettings';
import { illustrationsPermissionNotifications } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { useTellAdded } from './useTellAdded';

/** After the first card: who wants to hear before one expires? The list lies below. */
export function AddGiftCardNotificationScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const openList = useLeaveScreen();
  const tellAdded = useTellAdded();
  const switchOnVouchers = useUpdatePushNotification(PushNotificationTypes.Voucher);
  const { requestNotificationPermission } = useNotificationPermissions({
    enableGoToSettings: true,
    // Leaving comes last, since it closes this screen. The preference isn't awaited: the list
    // opens without waiting for it to be stored.
    onGranted() {
      switchOnVouchers();
      tellAdded();
      openList();
    },
  });
  // Deals with a refusal only, as onGranted covers the other case. Where settings can be opened, a
  // refusal keeps this screen open and both buttons stay usable; where they can't, it leads on to
  // the list.
  const allow = async () => {
    const { hasPermission } = await requestNotificationPermission();
    // Browsers have no settings to open: there the press would lead nowhere.
    if (!hasPermission && !canOpenAppSettings) openList();
  };
  return (
    <CTAView
      mode="secondary"
      image={illustrationsPermissionNotifications}
      title={t('Profile.GiftCards.Notifications.Title')}
      description={t('Profile.GiftCards.Notifications.Body')}
      buttons={
        <View style={styles.buttons}>
          <Button.Primary
            title={t('Profile.GiftCards.Notifications.PrimaryButton')}
            onPress={() => void allow()}
            testID={makeTestID('acceptNotificationsButton')}
          />
          <Button.Tertiary
            title={t('Profile.GiftCards.Notifications.SecondaryButton')}
            onPress={openList}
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
