import type { QueryClient } from '@tanstack/react-query';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from './queryKeys';

/** The lists of orders, and those that are open. Ends when all are there, or couldn't be had. */
export const refetchOrders = (client: QueryClient) =>
  Promise.all(
    [
      PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus(),
      PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderDetail(),
    ].map((queryKey) => client.invalidateQueries({ queryKey })),
  );
