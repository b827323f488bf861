import type { QueryClient } from '@tanstack/react-query';
// Part of the start, which has these already; the texts in `operations.ts` would make it heavier.
import {
  CreateShoppingListDocument,
  DeleteShoppingListDocument,
  RemoveAllListItemsDocument,
  UpdateShoppingListDocument,
} from '@/api/schema';
import { useOfflineOperations } from '@/app/cache/useOfflineOperations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

const OPERATIONS = [
  { mutationKey: SHOPPINGLISTS_KEYS.createShoppingList, document: CreateShoppingListDocument },
  { mutationKey: SHOPPINGLISTS_KEYS.updateShoppingList, document: UpdateShoppingListDocument },
  { mutationKey: SHOPPINGLISTS_KEYS.deleteShoppingList, document: DeleteShoppingListDocument },
  { mutationKey: SHOPPINGLISTS_KEYS.removeAllListItems, document: RemoveAllListItemsDocument },
];

/** Changes to whole lists that wait since an earlier run. */
export const useShoppingListPersistedMutations = (client: QueryClient): void =>
  useOfflineOperations(client, OPERATIONS);
