import { createQueryKey } from '@/app/cache/queryKeys';

const inLanguageWith = (name: string) => (variables?: object) =>
  createQueryKey({ name, languageAware: true, variables });

/** Called without variables, a key stands for every entry of its kind. */
export const SHOPPINGLISTS_KEYS = {
  shoppinglists: inLanguageWith('shoppinglists'),
  shoppinglist: inLanguageWith('shoppinglist'),
  shoppinglistMembers: inLanguageWith('shoppinglistMembers'),
  isParticipantLimitReached: inLanguageWith('isParticipantLimitReached'),
  listPriceByProducts: inLanguageWith('listPriceByProducts'),
  acceptShareListInvitation: createQueryKey({ name: 'acceptShareListInvitation' }),
  createListShareURL: createQueryKey({ name: 'createListShareURL' }),
  createOrUpdateListItems: createQueryKey({ name: 'createOrUpdateListItems' }),
  removeListMember: createQueryKey({ name: 'removeListMember' }),
  removeListShare: createQueryKey({ name: 'removeListShare' }),
  createShoppingList: createQueryKey({ name: 'createShoppingList' }),
  updateShoppingList: createQueryKey({ name: 'updateShoppingList' }),
  deleteShoppingList: createQueryKey({ name: 'deleteShoppingList' }),
  removeAllListItems: createQueryKey({ name: 'removeAllListItems' }),
  createShoppingListItem: createQueryKey({ name: 'createShoppingListItem' }),
  updateShoppingListItem: createQueryKey({ name: 'updateShoppingListItem' }),
  deleteShoppingListItem: createQueryKey({ name: 'deleteShoppingListItem' }),
  completeAllShoppingListItems: createQueryKey({ name: 'completeAllShoppingListItems' }),
};
