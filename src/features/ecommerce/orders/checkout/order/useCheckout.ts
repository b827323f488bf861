import { onlineManager, useQueryClient } from '@tanstack/react-query';
import type { PektoDeliveryCarrierType, PektoCheckoutOrderNonFoodOrders } from '@/api/schema/enums';
import { getCustomer } from '@/app/cache/changes/customer';
import { isAllTaken } from '@/app/cache/changes/wiring';
import { InDoubtError } from '@/app/cache/doOnce';
import { useCommand } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { getNumberFromPhone } from '@/app/phones/phoneNumber';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useStore } from '@/app/store/useStore';
import { useSetUserError } from '@/app/store/useUserError';
import { isOrderLimitExceededError, refetchBasket } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { refetchOrders } from '../../data/refetchOrders';
import { PEKTO_CONTACT_PERSON_KEY } from '../../handover/queryKeys';
import { pektoCheckoutOrderDocument, pektoSetDeliveryCarrierTypeDocument } from '../../operations';
import {
  forgetAmendedDetails,
  getAmendedDetailsOf,
  hasAmendedDetails,
} from '../amend/amendedDetailsStore';
import type { PlacedOrder } from '../checkoutParameters';
import { type AgreedOrder, OrderChangedError, OrderReplacedError, placeOrder } from './placeOrder';
import { useOrdersAtServer } from './useOrdersAtServer';
import { useTellOrderChanged } from './useTellOrderChanged';
import { useTellOtherPlaced } from './useTellOtherPlaced';

/** What is sent with an order. Whatever is left out stays as it was. */
export type CheckoutDetails = {
  /** Partner shops whose reservation is fetched along with the order. */
  nonFoodOrders?: PektoCheckoutOrderNonFoodOrders[];
  orderItemsToDelete?: string[];
  comment?: string;
  phoneNumber?: string;
};

/** The order can go on without these lines. */
export type InvalidProducts = CheckoutDetails & { orderItemIds: string[] };

type RefusalHandlers = {
  onMissingHandoverWindowError?: () => void;
  onInvalidProductsError?: (refusal: InvalidProducts) => void;
  /** In the server's words. */
  onOrderLimitExceededError?: (message: string) => void;
  onInvalidHandoverPointError?: () => void;
};

const placing = createPendingCounter();

/** Places the order that the basket is. Gives what was ordered; without it, the customer knows why. */
export function useCheckout(handlers: RefusalHandlers = {}) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const orders = useOrdersAtServer();
  const send = useCommand(pektoCheckoutOrderDocument);
  const setCarrierType = useCommand(pektoSetDeliveryCarrierTypeDocument);
  const tellFailure = useTellFailure();
  const tellChanged = useTellOrderChanged();
  const tellOtherPlaced = useTellOtherPlaced();
  const setUserError = useSetUserError();

  const tell = async (error: unknown, details: CheckoutDetails) => {
    const topic = 'something went wrong while submitting your order';
    if (error instanceof InDoubtError) {
      setUserError({ error, message: t('pekto:Checkout.InDoubt'), tracking: { topic } });
      return;
    }
    const isReplaced = error instanceof OrderReplacedError;
    const isChanged = error instanceof OrderChangedError;
    // The basket isn't as it is shown: a time has passed, something has sold out, or another phone has put it aside.
    const refetching = onlineManager.isOnline() && refetchBasket(client);
    if (isReplaced) void refetchOrders(client);
    if (isChanged) {
      await refetching;
      tellChanged(error.changes);
    } else if (isReplaced && error.placedId) tellOtherPlaced(error.placedId);
    else if (isReplaced) tellFailure(error, { message: t('pekto:Checkout.Replaced'), topic });
    else if (!handleRefusal(error, details, handlers))
      tellFailure(error, { message: t('errors:Shops.Pekto.Checkout.RequestFailed'), topic });
  };

  /** What was confirmed about a reopened order and isn't out of date. */
  const findAmendedDetails = async (orderId: string) => {
    const placed = hasAmendedDetails(orderId) ? await orders.readPlaced(orderId) : undefined;
    return placed ? getAmendedDetailsOf(placed) : {};
  };

  /**
   * The boxes are chosen with the order: alone they would change it behind the customer's back. What was confirmed about a
   * reopened order goes along, whichever way the order is sent.
   */
  const place = async (
    agreed: AgreedOrder,
    chosen: CheckoutDetails,
    chosenBoxes: PektoDeliveryCarrierType | undefined,
  ): Promise<PlacedOrder | undefined> => {
    const customer = getCustomer();
    // Whoever has signed in since has nothing to do with it.
    const isStillThem = () => getCustomer() === customer;
    try {
      // Nothing may be left waiting that is sent later.
      if (!onlineManager.isOnline()) throw new Error('No connection');
      // What was changed a moment ago is part of the order. A refusal has been told.
      if (!(await isAllTaken())) return undefined;
      const { homeDelivery, carrierType: boxes } = await findAmendedDetails(agreed.orderId);
      const { comment, selectedPhoneNumber: phoneNumber } = homeDelivery ?? {};
      const carrierType = chosenBoxes ?? boxes?.selectedCarrierType;
      const details = {
        comment,
        phoneNumber: phoneNumber && getNumberFromPhone(phoneNumber),
        ...chosen,
      };
      const order = await placeOrder(
        { comment, phoneNumber, ...agreed },
        { ...details, carrierType },
        {
          ...orders,
          async send() {
            const { orderId } = agreed;
            if (carrierType) await setCarrierType({ orderId, deliveryCarrierType: carrierType });
            const { pektoCheckoutOrder } = await send({
              technicalContext: { appSignature: getTechnicalContext() },
              nonFoodOrders: [],
              ...details,
            });
            return { orderId: pektoCheckoutOrder?.orderId };
          },
        },
      );
      if (!isStillThem()) return undefined;
      forgetCheckout();
      void refetchBasket(client);
      void refetchOrders(client);
      // They say to which of them the basket goes, and that is the next one.
      void client.invalidateQueries({ queryKey: PEKTO_CONTACT_PERSON_KEY.pektoContactPerson });
      sendCampaignEvent('endOfReservation');
      return order;
    } catch (error) {
      if (isStillThem()) await tell(error, chosen);
      return undefined;
    }
  };

  const checkOut = (
    agreed: AgreedOrder,
    details: CheckoutDetails = {},
    carrierType?: PektoDeliveryCarrierType,
  ) => {
    const run = place(agreed, details, carrierType);
    placing.countIn(run);
    return run;
  };
  return { checkOut, isCheckingOutOrder: placing.useIsPending() };
}

function forgetCheckout() {
  forgetAmendedDetails();
  const store = useStore.getState();
  store.setIsSelectBasketOrAmendShown(false);
  store.setIsOrderDeadlineAlertShown(false);
  store.setBasketHasContent(false);
}

/** True when somebody takes care of it. */
function handleRefusal(
  error: unknown,
  details: CheckoutDetails,
  handlers: RefusalHandlers,
): boolean {
  const { type, orderItems, message } = getFirstErrorExtensions(error) ?? {};
  if (type === 'ERR_CHECKOUT_MISSING_PORT_DATE' && handlers.onMissingHandoverWindowError)
    handlers.onMissingHandoverWindowError();
  else if (type === 'INVALID_PRODUCTS' && handlers.onInvalidProductsError)
    handlers.onInvalidProductsError({ ...details, orderItemIds: (orderItems ?? []) as string[] });
  else if (isOrderLimitExceededError(error) && handlers.onOrderLimitExceededError)
    handlers.onOrderLimitExceededError(String(message ?? ''));
  else if (type === 'ERR_HOP_DETAILS_MISSING' && handlers.onInvalidHandoverPointError)
    handlers.onInvalidHandoverPointError();
  else return false;
  return true;
}
