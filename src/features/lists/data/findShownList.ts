import { type InfiniteData, onlineManager, type QueryClient } from '@tanstack/react-query';
import type { GetShoppingListQuery, GetShoppingListsQuery, ListSubTypeV2 } from '@/api/schema';
import type { ShoppingList, ShoppingListSummary } from '../domain/listTypes';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

type Copy = { data: GetShoppingListQuery; dataUpdatedAt: number };

/** The latest answer about a list. That of a brand is there once for each store, and once without. */
export function findLatestCopy(client: QueryClient, listId: string): Copy | undefined {
  const [latest] = client
    .getQueryCache()
    .findAll({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }) })
    .map(({ state }) => state as Partial<Copy>)
    .filter((state): state is Copy => Boolean(state.data?.list))
    .toSorted((one, other) => other.dataUpdatedAt - one.dataUpdatedAt);
  return latest;
}

/** The list as the customer sees it now. */
export const findShownList = (client: QueryClient, listId: string): ShoppingList | undefined =>
  findLatestCopy(client, listId)?.data.list ?? undefined;

/** Waits for the answer of a list. One that has failed is asked for again. Gives the error, if online it fails anew. */
export async function untilListIsShown(client: QueryClient, listId: string): Promise<unknown> {
  const isOnline = onlineManager.isOnline();
  const copies = client
    .getQueryCache()
    .findAll({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }) })
    .filter(({ state }) => isOnline || state.fetchStatus === 'fetching');
  // Asking for what is on its way already gives the same answer.
  let failure: unknown;
  await Promise.all(copies.map((query) => query.fetch().catch((error) => (failure = error))));
  return isOnline && !findShownList(client, listId) ? failure : undefined;
}

const findSummaries = (client: QueryClient): ShoppingListSummary[] =>
  client
    .getQueriesData<InfiniteData<GetShoppingListsQuery>>({
      queryKey: SHOPPINGLISTS_KEYS.shoppinglists(),
    })
    .flatMap(([, overview]) => overview?.pages ?? [])
    .flatMap(({ lists }) => lists?.nodes ?? []);

/** What the overview says of a list. */
export const findSummary = (client: QueryClient, listId: string) =>
  findSummaries(client).find(({ id }) => id === listId);

/** The one list that a customer has of a brand. */
export const findBrandList = (client: QueryClient, subType: ListSubTypeV2) =>
  findSummaries(client).find((list) => list.subType === subType);
