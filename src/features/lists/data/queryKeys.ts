import { createQueryKey } from '@/app/cache/queryKeys';

/** Mutations with these keys are sent after a restart too, if they were made offline. */
export const SHOPPINGLISTS_KEYS = {
  createShoppingList: createQueryKey({ name: 'createShoppingList' }),
  updateShoppingList: createQueryKey({ name: 'updateShoppingList' }),
  deleteShoppingList: createQueryKey({ name: 'deleteShoppingList' }),
  removeAllListItems: createQueryKey({ name: 'removeAllListItems' }),
  createShoppingListItem: createQueryKey({ name: 'createShoppingListItem' }),
  updateShoppingListItem: createQueryKey({ name: 'updateShoppingListItem' }),
  deleteShoppingListItem: createQueryKey({ name: 'deleteShoppingListItem' }),
  completeAllShoppingListItems: createQueryKey({ name: 'completeAllShoppingListItems' }),
};
