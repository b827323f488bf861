import type { QueryClient } from '@tanstack/react-query';
import type { GetShoppingListQuery } from '@/api/schema';
import type { ShoppingList } from '../domain/listTypes';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

/** The list as the customer sees it now, in whichever copy there is. */
export function findShownList(client: QueryClient, listId: string): ShoppingList | undefined {
  const copies = client.getQueriesData<GetShoppingListQuery>({
    queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }),
  });
  for (const [, answer] of copies) if (answer?.list) return answer.list;
  return undefined;
}
