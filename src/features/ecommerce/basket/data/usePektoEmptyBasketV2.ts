import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useRequest } from '@/app/cache/useRequest';
import { getShownBasket } from '../changes/basketAtServer';
import { pektoEmptyBasketV2Document } from '../operations';
import { countAsMutating } from './mutating';
import { refetchBasket } from './refetchBasket';

/** Takes everything out of the basket. Fails when the server doesn't confirm it. */
export function usePektoEmptyBasketV2() {
  const client = useQueryClient();
  const empty = useRequest(pektoEmptyBasketV2Document);
  return useCallback(async () => {
    const emptied = empty({ orderId: getShownBasket()?.pektoBasket?.orderId ?? '' });
    countAsMutating(emptied);
    try {
      await emptied;
    } finally {
      // After a lost answer too: only the server knows what is left.
      await refetchBasket(client);
    }
  }, [client, empty]);
}
