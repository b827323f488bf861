import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useAlert } from '@/ui/alerts/useAlert';

/** Leads to an order that was placed although nobody has asked for it: there it can still be cancelled. */
export function useTellOtherPlaced() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const showOutcome = useShowOutcome();
  return (orderId: string) => {
    showOutcome({ screen: 'PEKTO_ORDER_DETAIL_SCREEN', params: { orderId } });
    void showAlert({
      icon: 'FunctionalWarningCircle',
      title: t('pekto:Checkout.Changed.Title'),
      description: t('pekto:Checkout.OtherPlaced'),
      buttons: [{ text: t('pekto:Checkout.Changed.PrimaryButton'), style: 'primary' }],
      tracking: { topic: 'Another order was placed' },
    });
  };
}
