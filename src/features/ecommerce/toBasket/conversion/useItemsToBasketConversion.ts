import { useEffect, useRef, useState } from 'react';
import { ServiceType } from '@/api/schema/enums';
import { getCustomer } from '@/app/cache/changes/customer';
import { InDoubtError } from '@/app/cache/doOnce';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { noop } from '@/app/helpers/functions';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getShownContext, usePektoEmptyBasketV2 } from '@/features/ecommerce/basket';
import { useReserveWindow } from '@/features/ecommerce/orders';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { guardUnsavedWork } from '@/platform/unsavedWork';
import { useToast } from '@/ui/toasts/useToast';
import type { ConversionRequest, ConversionResult, HandoverWindowChoice } from './conversion';
import { type ConversionSteps, convertItems, type StepName } from './convertItems';
import { runs } from './underWay';
import { useAddProducts } from './useAddProducts';
import { useCloseOrder } from './useCloseOrder';

type Options = {
  /** The products are there, wherever the customer is by now. */
  onAdded?: (result: ConversionResult) => void;
  /** Leads there. */
  onConversionSuccess: (result: ConversionResult) => void;
  /** True: the customer has been told. */
  onConversionError: (error: unknown) => boolean;
};

type Failure = { message: TextKey; topic: string };

/** What the customer reads when a step fails. Emptying and checking out tell about themselves. */
const FAILURES: Record<StepName, Failure | undefined> = {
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
  check: {
    message: 'errors:Shops.Pekto.Checkout.RequestFailed',
    topic: 'something went wrong while submitting your order',
  },
  close: undefined,
};

/** The way of a list, a recipe or a past order into the basket, or into an order that was reopened for it. */
export function useItemsToBasketConversion(options: Options) {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);
  const steps = useConversionSteps();
  const tellFailure = useTellFailure();
  const tellAdded = useTellAdded();
  const isLeft = useIsLeft();
  // The screen may have been drawn anew since the run began.
  const onAdded = useLatestCallback(options.onAdded ?? noop);
  const onSuccess = useLatestCallback(options.onConversionSuccess);
  const onError = useLatestCallback(options.onConversionError);

  // Loaded anew, the page would offer to add them once more.
  useEffect(() => (isLoading ? guardUnsavedWork() : undefined), [isLoading]);

  const finish = () => {
    isRunning.current = false;
    setIsLoading(false);
  };

  /** True when the products are there. */
  const run = async (request: ConversionRequest): Promise<boolean> => {
    let step: StepName = 'add';
    const customer = getCustomer();
    const enter = (next: StepName) => {
      if (getCustomer() !== customer) throw new InDoubtError(customer);
      step = next;
    };
    const tell = (error: unknown) => {
      const failure = FAILURES[step];
      if (failure) tellFailure(error, { ...failure, message: t(failure.message) });
    };
    let result: ConversionResult;
    try {
      result = await convertItems(request, steps, enter);
    } catch (error) {
      finish();
      const isTold = !isLeft.current && onError(error);
      if (step !== 'add' || !isTold) tell(error);
      return false;
    }
    finish();
    // Whoever has signed in since has another basket, and other lists to tick off.
    if (getCustomer() !== customer) return true;
    onAdded(result);
    if (!isLeft.current) onSuccess(result);
    else if (!result.failure) tellAdded(result);
    if (result.failure) tell(result.failure);
    return true;
  };

  const handleItemsToBasketConversion = (request: ConversionRequest) => {
    // Without products there is nothing that could justify an emptied basket.
    if (isRunning.current || request.productList.length === 0) return;
    isRunning.current = true;
    setIsLoading(true);
    runs.set(request.orderMethod, run(request));
  };
  return { handleItemsToBasketConversion, isLoading };
}

function useTellAdded() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return ({ orderMethod, unprocessedProducts }: ConversionResult) => {
    const isIncomplete = unprocessedProducts.length > 0;
    const whole =
      orderMethod.method === 'amendable-order'
        ? 'pekto:ProductList.SelectBasketOrAmend.HomeDelivery.AmendSuccess'
        : 'pekto:Global.ToastSuccessMessage.ProductsAddedToBasket';
    showToast({
      text: t(isIncomplete ? 'errors:Shops.Pekto.Basket.BulkAddToBasketFailed' : whole),
      variant: isIncomplete ? 'error' : 'default',
      tracking: { topic: 'products added after the screen was left' },
    });
  };
}

function useConversionSteps(): ConversionSteps {
  const { handleEmptyBasket } = usePektoEmptyBasketV2();
  const addProducts = useAddProducts();
  const reserveWindow = useReserveWindow();
  const { readOpenOrder, closeOrder } = useCloseOrder();
  return {
    countBasketLines: () => Number(getShownContext()?.basketItemsCount ?? 0),
    async findReopenedOrder(orderId) {
      const basket = await readOpenOrder(orderId);
      if (!basket) throw new Error('The order is no longer open');
      const { amendableUntil, handoverPoint, deliveryAddress } = getShownContext() ?? {};
      return {
        amendableUntil,
        handoverPoint,
        deliveryAddress,
        totalPrice: basket.totalPrice ?? 0,
      };
    },
    async emptyBasket() {
      if (!(await handleEmptyBasket())) throw new Error('The basket is still full');
    },
    addProducts,
    async reserveWindow(choice) {
      // An order that another phone has reopened meanwhile is the basket now, and keeps its time.
      if (!getShownContext()?.isAmendingOrder) await reserveWindow(completeWindow(choice));
    },
    closeOrder,
  };
}

function completeWindow(choice: HandoverWindowChoice) {
  const { handoverPoint } = getShownContext() ?? {};
  return {
    ...choice,
    handoverPointId: handoverPoint?.id ?? '',
    serviceType: handoverPoint?.serviceType ?? ServiceType.Collect,
    shouldCheckBasketPromotions: false,
  };
}
