import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';

/** Says what has changed about the order on the screen. It is placed when the customer presses once more. */
export function useTellOrderChanged() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  return (changes: readonly string[]) =>
    void showAlert({
      icon: 'FunctionalWarningCircle',
      title: t('pekto:Checkout.Changed.Title'),
      description: t('pekto:Checkout.Changed.Body', { changes: changes.join('\n') }),
      buttons: [{ text: t('pekto:Checkout.Changed.PrimaryButton'), style: 'primary' }],
      tracking: { topic: 'The order has changed in the meantime' },
    });
}
