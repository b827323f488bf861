import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { PektoShopName } from '@/api/schema/enums';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import {
  getShownContext,
  isHomeDeliveryService,
  isOrderLimitExceededError,
  PEKTO_ASSORTMENT_KEYS,
  PEKTO_BASKET_CONTEXT_KEYS,
  PEKTO_BASKET_KEYS,
  PEKTO_PRODUCT_SEARCH_KEYS,
  selectShop,
} from '@/features/ecommerce/basket';
import { Analytics } from '@/identity/analytics/analytics';
import { markProductsOld } from '../markProductsOld';
import { PEKTO_CONTACT_PERSON_KEY } from '../queryKeys';
import type { UnavailableForPoint } from '../refusals';
import { type ChosenPoint, selectPoint } from './selectPoint';

type Options = {
  errorMessage: string;
  onOrderItemsNotAvailable?: (details: UnavailableForPoint) => void;
  onOrderLimitExceededError?: (message: string) => void;
  onSuccess?: (handoverPointName: string) => void;
  /** It shows already, and the server is still to agree. */
  onOptimisticUpdate?: () => void;
};

const selecting = createPendingCounter();

/** A point is on its way to the server, from whichever screen. */
export const useIsSelectingHandoverPoint = selecting.useIsPending;

/** Changes where the groceries are handed over. What is refused without a callback of its own is told as a failure. */
export function usePektoSelectHandoverPoint({
  errorMessage,
  onOrderItemsNotAvailable,
  onOrderLimitExceededError,
  onSuccess,
  onOptimisticUpdate,
}: Options) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();

  const select = async (point: ChosenPoint) => {
    const { zipCode: _zipCode, ...choice } = point;
    try {
      const catalogId = getShownContext()?.catalogId ?? (await chooseMainShop(client));
      const shouldCheckHOWAvailability = getShownContext()?.isAmendingOrder ?? false;
      const { answer } = selectPoint({ ...choice, catalogId, shouldCheckHOWAvailability });
      onOptimisticUpdate?.();
      await answer;
    } catch (error) {
      const { type, message, orderItems } = getFirstErrorExtensions(error) ?? {};
      if (type === 'UNAVAILABLE_PRODUCTS' && onOrderItemsNotAvailable) {
        const { orderItemsToDelete: _items, ...details } = point;
        onOrderItemsNotAvailable({ ...details, orderItemIds: orderItems as string[] });
      } else if (isOrderLimitExceededError(error) && onOrderLimitExceededError) {
        onOrderLimitExceededError(message ?? '');
      } else {
        const topic = 'something went wrong while selecting a handover point';
        tellFailure(error, { message: errorMessage, topic });
      }
      return;
    }
    onSuccess?.(point.handoverPointName);
    if (!isHomeDeliveryService(point.handoverPointService)) trackPickupPoint(point);
    await forgetOtherPoint(client);
  };

  return {
    handleSelectHandoverPoint: (point: ChosenPoint) => selecting.countIn(select(point)),
    isSelectingHandoverPoint: useIsSelectingHandoverPoint(),
  };
}

const CONTEXT = { queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext };

/** A point belongs to a catalogue. Whoever comes from a product's page may not have seen the choice of a shop yet. */
async function chooseMainShop(client: QueryClient): Promise<string> {
  await selectShop({ shopName: PektoShopName.Reduz }).answer;
  await client.invalidateQueries(CONTEXT);
  const catalogId = getShownContext()?.catalogId;
  if (!catalogId) throw new Error('There is no catalogue to choose a handover point for');
  return catalogId;
}

/** Products, prices and addresses were those of the point before. What is on the screen comes anew. */
async function forgetOtherPoint(client: QueryClient) {
  markProductsOld(client);
  for (const queryKey of [
    PEKTO_PRODUCT_SEARCH_KEYS.pektoBoostedProductSearchBySearchTerm(),
    PEKTO_ASSORTMENT_KEYS.pektoProductsByCategoryId(),
    PEKTO_CONTACT_PERSON_KEY.pektoContactPerson,
    PEKTO_BASKET_KEYS.pektoBasket,
  ])
    void client.resetQueries({ queryKey });
  await client.invalidateQueries(CONTEXT);
}

const trackPickupPoint = ({ handoverPointId, handoverPointName }: ChosenPoint) =>
  Analytics.trackEvent({
    event_name: 'order pickup point selected',
    order_pickup_point_name: handoverPointName,
    order_pickup_point_id: handoverPointId,
  });
