import { useRef, useState } from 'react';
import { ServiceType } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getShownContext, usePektoEmptyBasketV2 } from '@/features/ecommerce/basket';
import { useReserveWindow, useTellFailure } from '@/features/ecommerce/orders';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import type {
  AmendedOrderDetails,
  ConversionRequest,
  ConversionResult,
  HandoverWindowChoice,
} from './conversion';
import { remember } from './underWay';
import { useAddProducts } from './useAddProducts';
import { useCloseOrder } from './useCloseOrder';

type Options = {
  onConversionSuccess: (result: ConversionResult) => void;
  /** True: the customer has been told. */
  onConversionError: (error: unknown) => boolean | void;
};

type Failure = { message: TextKey; topic: string };

/** What the customer reads when a step fails. Emptying and checking out tell about themselves. */
const FAILURES = {
  reopen: {
    message: 'errors:Shops.Pekto.Checkout.AmendOrder.RequestFailed',
    topic: 'the order to add products to is no longer open',
  },
  empty: undefined,
  add: {
    message: 'errors:Shops.Pekto.Basket.AddToBasketFailed',
    topic: 'Failed to bulk add converted pekto products',
  },
  reserve: {
    message: 'errors:Pekto.HandoverWindows.TimeSlots.ReserveTimeSlotFailed',
    topic: 'something went wrong while reserving a pekto timeslot',
  },
  close: undefined,
} satisfies Record<string, Failure | undefined>;

type Step = keyof typeof FAILURES;

/**
 * Puts the products of a list, a recipe or a past order into the basket, or into an order that was reopened for them.
 * The first step that fails ends it; what was done until then stays.
 */
export function useItemsToBasketConversion(options: Options) {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);
  const { handleEmptyBasket } = usePektoEmptyBasketV2();
  const addProducts = useAddProducts();
  const reserveWindow = useReserveWindow();
  const { readOpenOrder, closeOrder } = useCloseOrder();
  const tellFailure = useTellFailure();
  // The screen may have been drawn anew since the run began.
  const onSuccess = useLatestCallback(options.onConversionSuccess);
  const onError = useLatestCallback(options.onConversionError);

  const convert = async (request: ConversionRequest, enter: (step: Step) => void) => {
    const { method, orderId } = request.orderMethod;
    if (method === 'amendable-order') {
      enter('reopen');
      // Its deadline may have closed it, and the products would land in the next basket.
      if (!(await readOpenOrder(orderId))) throw new Error('The order is no longer open');
    }
    if (method === 'new-basket' && Number(getShownContext()?.basketItemsCount) > 0) {
      enter('empty');
      if (!(await handleEmptyBasket())) throw new Error('The basket is still full');
    }
    enter('add');
    const added = await addProducts(request);
    if (method !== 'amendable-order') {
      enter('reserve');
      if (request.handoverWindow) await reserveWindow(completeWindow(request.handoverWindow));
      return { ...request, ...added };
    }
    enter('close');
    const order = await readAmendedOrder(orderId);
    await closeOrder();
    return { ...request, ...added, ...order };
  };

  const readAmendedOrder = async (orderId: string): Promise<AmendedOrderDetails> => {
    const { amendableUntil, handoverPoint, deliveryAddress } = getShownContext() ?? {};
    const basket = await readOpenOrder(orderId).catch(() => undefined);
    return {
      amendableUntil,
      handoverPoint,
      deliveryAddress,
      totalPrice: basket?.totalPrice ?? 0,
    };
  };

  const finish = () => {
    isRunning.current = false;
    setIsLoading(false);
  };

  const run = async (request: ConversionRequest) => {
    let failure: Failure | undefined;
    let isAdding = false;
    try {
      const result = await convert(request, (step) => {
        failure = FAILURES[step];
        isAdding = step === 'add';
      });
      finish();
      onSuccess(result);
    } catch (error) {
      finish();
      const isTold = onError(error) === true;
      if (failure && !(isAdding && isTold))
        tellFailure(error, { ...failure, message: t(failure.message) });
    }
  };

  const handleItemsToBasketConversion = (request: ConversionRequest) => {
    // Without products there is nothing that could justify an emptied basket.
    if (isRunning.current || request.productList.length === 0) return;
    isRunning.current = true;
    setIsLoading(true);
    remember(run(request));
  };
  return { handleItemsToBasketConversion, isLoading };
}

function completeWindow(handoverWindow: HandoverWindowChoice) {
  const { handoverPoint } = getShownContext() ?? {};
  return {
    ...handoverWindow,
    handoverPointId: handoverPoint?.id ?? '',
    serviceType: handoverPoint?.serviceType ?? ServiceType.Collect,
    shouldCheckBasketPromotions: false,
  };
}
