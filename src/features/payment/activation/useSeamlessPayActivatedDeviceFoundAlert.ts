/*
 * Builds a warning sheet with two buttons and hands back a function that shows it, so nothing
 * appears until a caller runs that function. The primary button starts the registration of this
 * device; the cancel button has no handler of its own. Texts and colours are read with hooks, so
 * the sheet speaks the language and wears the theme of the latest render.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { usePaymentAlert } from '../components/usePaymentAlert';
import { useStartSeamlessPayRegistration } from './useStartSeamlessPayRegistration';

/** Asks whether this device shall pay from now on, instead of the customer's other one. */
export function useSeamlessPayActivatedDeviceFoundAlert() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const { showAlert } = usePaymentAlert();
  const startRegistration = useStartSeamlessPayRegistration();
  const showActivatedDeviceFoundAlert = () =>
    showAlert({
      title: t('Profile.Payments.ActivatedDeviceFoundBottomSheet.HeroMessage'),
      description: t('Profile.Payments.ActivatedDeviceFoundBottomSheet.BodyCopy'),
      icon: 'FunctionalWarningCircle',
      iconColor: colors.errorForeground,
      buttons: [
        {
          text: t('Profile.Payments.ActivatedDeviceFoundBottomSheet.PrimaryButton'),
          style: 'primary',
          // `void` drops the promise, because the button doesn't wait for the registration that
          // runs on after the press.
          onPress: () => void startRegistration(),
        },
        {
          text: t('Profile.Payments.ActivatedDeviceFoundBottomSheet.TertiaryButton'),
          style: 'cancel',
        },
      ],
      tracking: {
        popup_name: 'mobile pay: other device active',
        popup_type: 'warning',
        popup_style: 'bottom sheet',
      },
    });
  return { showActivatedDeviceFoundAlert };
}
