export { useShoppingListItemsPersistedMutations } from './data/useShoppingListItemsPersistedMutations';
export { useShoppingListPersistedMutations } from './data/useShoppingListPersistedMutations';
