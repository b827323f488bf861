import { toTitleCase } from '@/app/text/casing';
import { getShownContext, isHomeDeliveryService } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '@/ui/toasts/useToast';
import { usePektoSelectHandoverPoint } from '../point/usePektoSelectHandoverPoint';
import type { UnavailableForPoint } from '../refusals';
import { useShowOrderLimitExceededAlert } from './useShowOrderLimitExceededAlert';

/** Has the groceries brought to an address, and says so. */
export function useSelectHomeDelivery({
  handleUnavailableOrderItems,
}: {
  handleUnavailableOrderItems: (details: UnavailableForPoint) => void;
}) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { handleSelectHandoverPoint, isSelectingHandoverPoint } = usePektoSelectHandoverPoint({
    errorMessage: t('errors:Shops.Pekto.HomeDelivery.SelectFailed'),
    onOrderItemsNotAvailable: handleUnavailableOrderItems,
    onOrderLimitExceededError: useShowOrderLimitExceededAlert(),
    onSuccess: (name) => {
      const isHomeDelivery = isHomeDeliveryService(getShownContext()?.handoverPoint?.serviceType);
      showToast({
        text: t(
          isHomeDelivery
            ? 'pekto:HandoverPoints.HomeDeliverySelectToastSuccessMessage'
            : 'pekto:HandoverPoints.SelectToastSuccessMessage',
          { name: toTitleCase(name) },
        ),
        tracking: { topic: 'HOP is changed' },
      });
    },
  });
  return { handleSelectHomeDelivery: handleSelectHandoverPoint, isSelectingHandoverPoint };
}
