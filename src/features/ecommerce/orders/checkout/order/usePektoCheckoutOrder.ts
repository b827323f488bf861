import { onlineManager, useQueryClient } from '@tanstack/react-query';
import type { PektoCheckoutOrderMutationVariables } from '@/api/schema';
import type { PektoCheckoutOrderNonFoodOrders } from '@/api/schema/enums';
import { isAllTaken } from '@/app/cache/changes/wiring';
import { useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { getFirstErrorExtensions, isClientError } from '@/app/server/clientError';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import {
  getPektoBasketDocument,
  getShownBasket,
  isOrderLimitExceededError,
  refetchBasket,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { Tracing } from '@/identity/tracing/tracing';
import { hideToast, showToast } from '@/ui/toasts/useToast';
import { refetchOrders } from '../../data/refetchOrders';
import { PEKTO_CONTACT_PERSON_KEY } from '../../handover/queryKeys';
import { pektoCheckoutOrderDocument } from '../../operations';
import { BasketReplacedError, OrderInDoubtError, placeOnce } from './placeOnce';

export type CheckoutDetails = {
  nonFoodOrders?: PektoCheckoutOrderNonFoodOrders[];
  orderItemsToDelete?: string[];
  comment?: string;
  phoneNumber?: string;
};

type Variables = CheckoutDetails & Pick<PektoCheckoutOrderMutationVariables, 'technicalContext'>;

/** The order can go on without these lines. */
export type InvalidProducts = Variables & { orderItemIds: string[] };

export type CheckoutErrorHandlers = {
  onMissingHandoverWindowError?: () => void;
  onInvalidProductsError?: (refusal: InvalidProducts) => void;
  /** In the server's words. */
  onOrderLimitExceededError?: (message: string) => void;
  onInvalidHandoverPointError?: () => void;
};

/** As the basket was when it was ordered: the next one takes its place at once. */
export type OrderedBasket = { orderId: string; totalPrice: number };

type Options = CheckoutErrorHandlers & {
  /** The button stays busy until this has led on. */
  onSuccessCallback: (ordered: OrderedBasket) => void | Promise<void>;
  /** It hasn't been placed, for whatever reason. */
  onErrorCallback?: (error: unknown) => void;
  errorMessage?: string;
  /** Otherwise a failure is only traced. */
  withUserFeedback?: boolean;
};

const placing = createPendingCounter();

/** A change of the basket was refused while the order waited for it, and the customer knows why. */
class BasketChangeRefusedError extends Error {
  override name = 'BasketChangeRefusedError';
}

const getCustomer = () => useEncryptedStore.getState().platformID;

/** Places the order that the basket is. */
export function usePektoCheckoutOrder(options: Options) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const checkOut = useRequest(pektoCheckoutOrderDocument);
  const readBasket = useRequest(getPektoBasketDocument);
  const tellFailure = useTellFailure();
  const setUserError = useSetUserError();
  const topic = 'something went wrong while submitting your order';

  const readOpenOrderId = async () => (await readBasket({})).pektoBasket?.orderId ?? undefined;
  const place = async (variables: Variables): Promise<OrderedBasket> => {
    // Nothing may be left waiting that is sent later.
    if (!onlineManager.isOnline()) throw new Error('No connection');
    // What was changed a moment ago is part of the order.
    if (!(await isAllTaken())) throw new BasketChangeRefusedError();
    const basket = getShownBasket()?.pektoBasket;
    const orderId = basket?.orderId ?? (await readOpenOrderId()) ?? '';
    const send = () => checkOut(variables);
    let isDoubtTold = false;
    const onDoubt = () => {
      isDoubtTold = true;
      // For as long as it lasts.
      showToast({
        text: t('pekto:Checkout.InDoubt'),
        autoClose: 0,
        tracking: { topic },
      });
    };
    try {
      await placeOnce({ orderId, readOpenOrderId, send, onDoubt });
    } finally {
      if (isDoubtTold) hideToast({ delayFinished: true });
    }
    return { orderId, totalPrice: basket?.totalPrice ?? 0 };
  };

  const onPlaced = (ordered: OrderedBasket) => {
    void refetchBasket(client);
    void refetchOrders(client);
    // They say to which of them the basket goes, and that is the next one.
    void client.invalidateQueries({ queryKey: PEKTO_CONTACT_PERSON_KEY.pektoContactPerson });
    return options.onSuccessCallback(ordered);
  };

  const onFailed = (error: unknown, variables: Variables) => {
    const { errorMessage, withUserFeedback = true } = options;
    if (!withUserFeedback) {
      void Tracing.traceException(error);
      return;
    }
    options.onErrorCallback?.(error);
    if (error instanceof BasketChangeRefusedError) return;
    const isReplaced = error instanceof BasketReplacedError;
    // What was refused isn't as it is shown: a time has passed, or something has sold out.
    if (isReplaced || isClientError(error)) void refetchBasket(client);
    if (isReplaced) {
      void refetchOrders(client);
      tellFailure(error, { message: t('pekto:Checkout.Replaced'), topic });
    } else if (error instanceof OrderInDoubtError)
      setUserError({ error, message: t('pekto:Checkout.InDoubt'), tracking: { topic } });
    else if (!handleRefusal(error, variables, options) && errorMessage)
      tellFailure(error, { message: errorMessage, topic });
  };

  const handleCheckoutOrder = (details: CheckoutDetails = {}) => {
    const variables = { technicalContext: { appSignature: getTechnicalContext() }, ...details };
    const customer = getCustomer();
    // Whoever has signed in since has nothing to do with it.
    const forThem =
      <Value>(tell: (value: Value) => void | Promise<void>) =>
      (value: Value) =>
        getCustomer() === customer ? tell(value) : undefined;
    placing.countIn(
      place(variables).then(
        forThem(onPlaced),
        forThem((error: unknown) => onFailed(error, variables)),
      ),
    );
  };
  return { handleCheckoutOrder, isCheckingOutOrder: placing.useIsPending() };
}

/** True when somebody takes care of it. */
function handleRefusal(
  error: unknown,
  variables: Variables,
  handlers: CheckoutErrorHandlers,
): boolean {
  const { type, orderItems, message } = getFirstErrorExtensions(error) ?? {};
  if (type === 'ERR_CHECKOUT_MISSING_PORT_DATE' && handlers.onMissingHandoverWindowError)
    handlers.onMissingHandoverWindowError();
  else if (type === 'INVALID_PRODUCTS' && handlers.onInvalidProductsError)
    handlers.onInvalidProductsError({ ...variables, orderItemIds: (orderItems ?? []) as string[] });
  else if (isOrderLimitExceededError(error) && handlers.onOrderLimitExceededError)
    handlers.onOrderLimitExceededError(String(message ?? ''));
  else if (type === 'ERR_HOP_DETAILS_MISSING' && handlers.onInvalidHandoverPointError)
    handlers.onInvalidHandoverPointError();
  else return false;
  return true;
}
