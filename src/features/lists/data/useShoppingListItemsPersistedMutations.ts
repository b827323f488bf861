import type { QueryClient } from '@tanstack/react-query';
import { useOfflineOperations } from '@/app/cache/useOfflineOperations';
import {
  completeAllShoppingListItemsDocument,
  createShoppingListItemDocument,
  deleteShoppingListItemDocument,
  updateShoppingListItemDocument,
} from '../operations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

/** Changes to one item are called with more than the server hears, for the cache. */
const getVariables = ({ variables }: { variables: object }) => variables;

const OPERATIONS = [
  {
    mutationKey: SHOPPINGLISTS_KEYS.createShoppingListItem,
    document: createShoppingListItemDocument,
    getVariables,
  },
  {
    mutationKey: SHOPPINGLISTS_KEYS.updateShoppingListItem,
    document: updateShoppingListItemDocument,
    getVariables,
  },
  {
    mutationKey: SHOPPINGLISTS_KEYS.deleteShoppingListItem,
    document: deleteShoppingListItemDocument,
    getVariables,
  },
  {
    mutationKey: SHOPPINGLISTS_KEYS.completeAllShoppingListItems,
    document: completeAllShoppingListItemsDocument,
  },
];

/** Changes to the items of lists that wait since an earlier run. */
export const useShoppingListItemsPersistedMutations = (client: QueryClient): void =>
  useOfflineOperations(client, OPERATIONS);
