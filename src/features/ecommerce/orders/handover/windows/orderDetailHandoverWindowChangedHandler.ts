import type { QueryClient } from '@tanstack/react-query';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../../data/queryKeys';

/** The order that was changed is asked for again where it is on the screen. */
export const orderDetailHandoverWindowChangedHandler = (client: QueryClient, orderId: string) =>
  client.invalidateQueries({ queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderDetail({ orderId }) });
