import type { QueryClient } from '@tanstack/react-query';
import { useOfflineOperations } from '@/app/cache/useOfflineOperations';
import {
  createShoppingListDocument,
  deleteShoppingListDocument,
  removeAllListItemsDocument,
  updateShoppingListDocument,
} from '../operations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

const OPERATIONS = [
  { mutationKey: SHOPPINGLISTS_KEYS.createShoppingList, document: createShoppingListDocument },
  { mutationKey: SHOPPINGLISTS_KEYS.updateShoppingList, document: updateShoppingListDocument },
  { mutationKey: SHOPPINGLISTS_KEYS.deleteShoppingList, document: deleteShoppingListDocument },
  { mutationKey: SHOPPINGLISTS_KEYS.removeAllListItems, document: removeAllListItemsDocument },
];

/** Changes to whole lists that wait since an earlier run. */
export const useShoppingListPersistedMutations = (client: QueryClient): void =>
  useOfflineOperations(client, OPERATIONS);
