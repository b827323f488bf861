import type { PektoCheckoutOrderNonFoodOrders } from '@/api/schema/enums';
import { useStore } from '@/app/store/useStore';
import { useTranslation } from '@/i18n/useTranslation';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import {
  type CheckoutErrorHandlers,
  type OrderedBasket,
  usePektoCheckoutOrder,
} from './usePektoCheckoutOrder';

type Options = CheckoutErrorHandlers & {
  /** Partner shops whose reservation is fetched along with the order. */
  enabledNonFoodPartners?: PektoCheckoutOrderNonFoodOrders[];
  orderItemsToDelete?: string[];
  onSuccessCheckout?: (ordered: OrderedBasket) => void | Promise<void>;
  onErrorCheckout?: (error: unknown) => void;
};

const NONE: PektoCheckoutOrderNonFoodOrders[] = [];

/** Places the order, clears what the app remembered for it, and tells the customer when it fails. */
export function useCheckout({
  enabledNonFoodPartners: nonFoodOrders = NONE,
  orderItemsToDelete,
  onSuccessCheckout,
  onErrorCheckout,
  ...handlers
}: Options = {}) {
  const { t } = useTranslation();
  const { handleCheckoutOrder, isCheckingOutOrder } = usePektoCheckoutOrder({
    ...handlers,
    errorMessage: t('errors:Shops.Pekto.Checkout.RequestFailed'),
    onErrorCallback: onErrorCheckout,
    onSuccessCallback(ordered) {
      const store = useStore.getState();
      store.setIsSelectBasketOrAmendShown(false);
      store.setIsOrderDeadlineAlertShown(false);
      store.setBasketHasContent(false);
      const leadsOn = onSuccessCheckout?.(ordered);
      sendCampaignEvent('endOfReservation');
      return leadsOn;
    },
  });
  return {
    handleCheckoutOrder: (details: { comment?: string; phoneNumber?: string } = {}) =>
      handleCheckoutOrder({ nonFoodOrders, orderItemsToDelete, ...details }),
    isCheckingOutOrder,
  };
}
