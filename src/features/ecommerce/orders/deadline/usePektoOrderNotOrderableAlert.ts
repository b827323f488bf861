/*
 * Returns a memoised function that refetches the basket in the background and shows an alert with
 * a single primary button. That button has no handler of its own, so nothing in this hook follows
 * the press.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { refetchBasket } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';

/** The reserved time is too near to order for. */
export function usePektoOrderNotOrderableAlert() {
  const { t } = useTranslation();
  const client = useQueryClient();
  const showAlert = useAlert();
  const { errorForeground } = useThemedStyles().theme.colors;
  // The function keeps its identity until one of the listed values changes, so callers can use it
  // as an effect dependency. Whatever else the body comes to read has to join that list.
  return useCallback(() => {
    // The server has let go of the time.
    void refetchBasket(client);
    showAlert({
      icon: 'FunctionalWarningCircle',
      iconColor: errorForeground,
      title: t('pekto:Basket.OrderClosedAlert.Port.Title'),
      description: t('pekto:Basket.OrderClosedAlert.Port.Body'),
      buttons: [{ text: t('pekto:Basket.OrderClosedAlert.Aort.PrimaryButton'), style: 'primary' }],
      tracking: { topic: 'Order not orderable anymore alert' },
    });
  }, [client, errorForeground, showAlert, t]);
}
