import type { InfiniteData, QueryClient } from '@tanstack/react-query';
import type { GetShoppingListQuery, GetShoppingListsQuery } from '@/api/schema';
import type { ShoppingList, ShoppingListSummary } from '../domain/listTypes';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

/** The list as the customer sees it now, in whichever copy there is. */
export function findShownList(client: QueryClient, listId: string): ShoppingList | undefined {
  const copies = client.getQueriesData<GetShoppingListQuery>({
    queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }),
  });
  for (const [, answer] of copies) if (answer?.list) return answer.list;
  return undefined;
}

/** What the overview says of a list. */
export const findSummary = (client: QueryClient, listId: string): ShoppingListSummary | undefined =>
  client
    .getQueriesData<InfiniteData<GetShoppingListsQuery>>({
      queryKey: SHOPPINGLISTS_KEYS.shoppinglists(),
    })
    .flatMap(([, overview]) => overview?.pages ?? [])
    .flatMap(({ lists }) => lists?.nodes ?? [])
    .find(({ id }) => id === listId);
