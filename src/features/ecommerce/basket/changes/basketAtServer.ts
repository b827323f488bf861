import type { QueryClient } from '@tanstack/react-query';
import type { GetBasketContextQuery, GetPektoBasketQuery } from '@/api/schema';
import { getInitialisedContext } from '../data/basketContext';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from '../data/queryKeys';
import type { PektoBasketItem } from '../domain/basketLine';

export const findLine = (
  data: GetPektoBasketQuery | undefined,
  productId: string,
): PektoBasketItem | undefined =>
  data?.pektoBasket?.items?.find((line) => line.productId === productId);

/** What is shown now, for code that runs when a change is made or answered, whichever screen is open by then. */
export const getShownBasket = (client: QueryClient) =>
  client.getQueryData<GetPektoBasketQuery>(PEKTO_BASKET_KEYS.pektoBasket);

export const getShownContext = (client: QueryClient) =>
  getInitialisedContext(
    client.getQueryData<GetBasketContextQuery>(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext),
  );

/** The next screen that reads the basket asks for it again. */
export const markBasketOld = (client: QueryClient) =>
  void client.invalidateQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket, refetchType: 'none' });
