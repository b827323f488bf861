import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';

/** What the server refuses about point and time is mended in the basket. */
export function useCheckoutAlerts() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const navigation = useNavigation();
  const { errorForeground } = useThemedStyles().theme.colors;
  const show = (
    texts: 'pekto:Checkout.InvalidHandoverPointAlert' | 'pekto:Checkout.MissingHandoverWindowAlert',
    topic: string,
  ) =>
    showAlert({
      icon: 'FunctionalWarningCircle',
      iconColor: errorForeground,
      title: t(`${texts}.Title`),
      description: t(`${texts}.Body`),
      buttons: [
        {
          text: t(`${texts}.PrimaryButton`),
          style: 'primary',
          onPress: () => navigation.navigate('PEKTO_BASKET_SCREEN'),
        },
      ],
      tracking: { topic },
    });
  return {
    showInvalidHandoverPoint: () =>
      void show('pekto:Checkout.InvalidHandoverPointAlert', 'Checkout error: invalid HOP'),
    showMissingHandoverWindow: () =>
      void show('pekto:Checkout.MissingHandoverWindowAlert', 'Checkout error: invalid HOW'),
  };
}
