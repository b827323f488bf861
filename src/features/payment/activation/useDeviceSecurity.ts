import { useTranslation } from '@/i18n/useTranslation';
import { openLockSettings } from '@/platform/appSettings';
import { hasDeviceLock } from '@/platform/keyStore';
import { useThemedStyles } from '@/theme/themedStyles';
import { usePaymentAlert } from '../components/usePaymentAlert';

/** In milliseconds. The press that asked has to be over, or it would close the alert. */
const PAUSE = 300;

/** Whether the device has a lock, as payments need. Who has none is shown where to set one. */
export function useDeviceSecurity() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const { showAlert } = usePaymentAlert();
  const askForLock = () =>
    showAlert({
      title: t('Profile.Payments.InsecureDeviceBottomSheet.HeroMessage'),
      description: t('Profile.Payments.InsecureDeviceBottomSheet.BodyCopy'),
      icon: 'FunctionalWarningCircle',
      iconColor: colors.errorForeground,
      buttons: [
        {
          text: t('Profile.Payments.InsecureDeviceBottomSheet.PrimaryButton'),
          style: 'primary',
          onPress: () => void openLockSettings(),
        },
        { text: t('Profile.Payments.InsecureDeviceBottomSheet.SecondaryButton'), style: 'cancel' },
      ],
      tracking: {
        popup_name: 'mobile pay on-boarding: device not secured',
        popup_type: 'warning',
        popup_style: 'bottom sheet',
      },
    });
  const checkDeviceSecurity = async (): Promise<boolean> => {
    const isSecure = await hasDeviceLock();
    if (!isSecure) setTimeout(askForLock, PAUSE);
    return isSecure;
  };
  return { checkDeviceSecurity };
}
