/*
 * Brings cached data in line with a newly reserved slot and then reports the slot to analytics.
 * Only the basket is waited for; the other queries refresh in the background.
 */
import type { QueryClient } from '@tanstack/react-query';
import { formatAsISODate } from '@/app/dates/formatDate';
import {
  PEKTO_ASSORTMENT_KEYS,
  PEKTO_PRODUCT_SEARCH_KEYS,
  PEKTO_PROMOTIONS_KEYS,
  refetchBasket,
} from '@/features/ecommerce/basket';
import { Analytics } from '@/identity/analytics/analytics';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../../data/queryKeys';
import { markProductsOld } from '../markProductsOld';

/** After another time slot: ends when context and basket are those of the new one. */
export async function handoverWindowChangedHandler(
  client: QueryClient,
  date: string,
  startTime: string,
  endTime: string,
): Promise<void> {
  markProductsOld(client);
  // Prices and promotions depend on the day.
  for (const queryKey of [
    PEKTO_PRODUCT_SEARCH_KEYS.pektoBoostedProductSearchBySearchTerm(),
    PEKTO_ASSORTMENT_KEYS.pektoProductsByCategoryId(),
    PEKTO_PROMOTIONS_KEYS.pektoActionsForYou(),
    PEKTO_PROMOTIONS_KEYS.pektoFreeProductsForYou(),
    PEKTO_PROMOTIONS_KEYS.pektoServiceCostActions(),
    PEKTO_PROMOTIONS_KEYS.pektoHomeDeliveryCostActions(),
  ])
    void client.resetQueries({ queryKey });
  // Invalidating keeps the old orders visible while they load again, whereas the resets above drop
  // data that was priced for another day.
  void client.invalidateQueries({ queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus() });
  // `useChangeWindow` calls `onSuccess` only after this, so the step that leads on to the checkout
  // reads unavailable products from the new basket.
  await refetchBasket(client);
  Analytics.trackEvent({
    event_name: 'order pickup time selected',
    order_shipping_time: formatAsISODate(date, startTime),
    order_shipping_time_end: formatAsISODate(date, endTime),
  });
}
