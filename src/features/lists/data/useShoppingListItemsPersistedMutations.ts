import type { QueryClient } from '@tanstack/react-query';
// Part of the start, which has these already; the texts in `operations.ts` would make it heavier.
import {
  CompleteAllShoppingListItemsDocument,
  CreateShoppingListItemDocument,
  DeleteShoppingListItemDocument,
  UpdateShoppingListItemDocument,
} from '@/api/schema';
import { useOfflineOperations } from '@/app/cache/useOfflineOperations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

/** Changes to one item are called with more than the server hears, for the cache. */
const getVariables = ({ variables }: { variables: object }) => variables;

const OPERATIONS = [
  {
    mutationKey: SHOPPINGLISTS_KEYS.createShoppingListItem,
    document: CreateShoppingListItemDocument,
    getVariables,
  },
  {
    mutationKey: SHOPPINGLISTS_KEYS.updateShoppingListItem,
    document: UpdateShoppingListItemDocument,
    getVariables,
  },
  {
    mutationKey: SHOPPINGLISTS_KEYS.deleteShoppingListItem,
    document: DeleteShoppingListItemDocument,
    getVariables,
  },
  {
    mutationKey: SHOPPINGLISTS_KEYS.completeAllShoppingListItems,
    document: CompleteAllShoppingListItemsDocument,
  },
];

/** Changes to the items of lists that wait since an earlier run. */
export const useShoppingListItemsPersistedMutations = (client: QueryClient): void =>
  useOfflineOperations(client, OPERATIONS);
