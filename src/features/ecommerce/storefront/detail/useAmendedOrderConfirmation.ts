import {
  getShownBasket,
  getShownContext,
  isHomeDeliveryService,
} from '@/features/ecommerce/basket';
import { useShowCancelOrderAlert } from '@/features/ecommerce/orders';

/** Takes a product out, unless it is the last one of an order: then the order itself is in question. */
export function useAmendedOrderConfirmation({ onDelete }: { onDelete: () => void }) {
  const { handleAlert } = useShowCancelOrderAlert();
  return {
    handleOnDelete() {
      const context = getShownContext();
      const isLastOne = getShownBasket()?.pektoBasket?.items?.length === 1;
      if (context?.isAmendingOrder && isLastOne) {
        handleAlert({
          isHomeDeliverySelected: isHomeDeliveryService(context.handoverPoint?.serviceType),
        });
      } else onDelete();
    },
  };
}
