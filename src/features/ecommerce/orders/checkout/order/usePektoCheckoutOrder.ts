import { onlineManager, useQueryClient } from '@tanstack/react-query';
import type { PektoCheckoutOrderMutationVariables } from '@/api/schema';
import type { PektoCheckoutOrderNonFoodOrders } from '@/api/schema/enums';
import { useRequest } from '@/app/cache/useRequest';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { getTechnicalContext } from '@/app/server/technicalContext';
import {
  getPektoBasketDocument,
  getShownBasket,
  isOrderLimitExceededError,
  PEKTO_BASKET_CONTEXT_KEYS,
  PEKTO_BASKET_KEYS,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { Tracing } from '@/identity/tracing/tracing';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../../data/queryKeys';
import { useTellFailure } from '../../data/useTellFailure';
import { pektoCheckoutOrderDocument } from '../../operations';
import { OrderInDoubtError, placeOnce } from './placeOnce';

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

type Options = CheckoutErrorHandlers & {
  onSuccessCallback: () => void;
  /** It hasn't been placed, for whatever reason. */
  onErrorCallback?: (error: unknown) => void;
  errorMessage?: string;
  /** Otherwise a failure is only traced. */
  withUserFeedback?: boolean;
};

const placing = createPendingCounter();
/** From the first press on, wherever it was. */
let isPlacing = false;

/** Places the order that the basket is. */
export function usePektoCheckoutOrder(options: Options) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const checkOut = useRequest(pektoCheckoutOrderDocument);
  const readBasket = useRequest(getPektoBasketDocument);
  const tellFailure = useTellFailure();

  const readOpenOrderId = async () => (await readBasket({})).pektoBasket?.orderId ?? undefined;
  const place = async (variables: Variables) => {
    // Nothing may be left waiting that is sent later.
    if (!onlineManager.isOnline()) throw new Error('No connection');
    const orderId = getShownBasket()?.pektoBasket?.orderId ?? (await readOpenOrderId()) ?? '';
    await placeOnce({ orderId, readOpenOrderId, send: () => checkOut(variables) });
  };

  const onPlaced = () => {
    for (const queryKey of [
      PEKTO_BASKET_KEYS.pektoBasket,
      PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
      PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus(),
      PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderDetail(),
    ])
      void client.refetchQueries({ queryKey });
    options.onSuccessCallback();
  };

  const onFailed = (error: unknown, variables: Variables) => {
    const { errorMessage, withUserFeedback = true } = options;
    if (!withUserFeedback) {
      void Tracing.traceException(error);
      return;
    }
    options.onErrorCallback?.(error);
    if (handleRefusal(error, variables, options)) return;
    const isInDoubt = error instanceof OrderInDoubtError;
    const message = isInDoubt ? t('pekto:Checkout.InDoubt') : errorMessage;
    if (message)
      tellFailure(error, {
        message,
        topic: 'something went wrong while submitting your order',
      });
  };

  const handleCheckoutOrder = (details: CheckoutDetails = {}) => {
    if (isPlacing) return;
    isPlacing = true;
    const variables = { technicalContext: { appSignature: getTechnicalContext() }, ...details };
    const placed = place(variables).finally(() => (isPlacing = false));
    placing.countIn(placed);
    placed.then(onPlaced, (error: unknown) => onFailed(error, variables));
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
