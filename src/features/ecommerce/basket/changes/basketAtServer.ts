import type { GetBasketContextQuery, GetPektoBasketQuery } from '@/api/schema';
import type { Server } from '@/app/cache/changes/definition';
import { isSending } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { getInitialisedContext } from '../data/basketContext';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from '../data/queryKeys';
import type { PektoBasketItem } from '../domain/basketLine';
import { getPektoBasketDocument } from '../operations';

export const findLine = (
  data: GetPektoBasketQuery | undefined,
  productId: string,
): PektoBasketItem | undefined =>
  data?.pektoBasket?.items?.find((line) => line.productId === productId);

type AnswersOfServer = Pick<Server, 'getAnswer' | 'request'>;

const sentOver = new WeakMap<object, GetPektoBasketQuery>();

/** Notes what the server has before a change is sent: a later answer may have the change in it. */
export async function noteBasketBefore(change: object, { getAnswer, request }: AnswersOfServer) {
  const basket =
    getAnswer(PEKTO_BASKET_KEYS.pektoBasket) ?? (await request(getPektoBasketDocument, {}));
  sentOver.set(change, basket);
  return basket;
}

export const getBasketBefore = (change: object) => sentOver.get(change);

/** What is shown now, for code that runs when a change is made or answered, whichever screen is open by then. */
export const getShownBasket = () =>
  client.getQueryData<GetPektoBasketQuery>(PEKTO_BASKET_KEYS.pektoBasket);

export const getShownContext = () =>
  getInitialisedContext(
    client.getQueryData<GetBasketContextQuery>(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext),
  );

/** Whether the prices on the screen are the server's for what is in the basket. */
export const isBasketCounted = () =>
  !isSending() && !client.getQueryState(PEKTO_BASKET_KEYS.pektoBasket)?.isInvalidated;

/** The next screen that reads the basket asks for it again. */
export const markBasketOld = () =>
  void client.invalidateQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket, refetchType: 'none' });
