import { useQueryClient } from '@tanstack/react-query';
import type { CreateShoppingListMutation, ListSubTypeV2 } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { createUUID } from '@/app/helpers/createUUID';
import { useSetUserError } from '@/app/store/useUserError';
import { createShoppingListDocument } from '../operations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

type BrandList = { name: string; subType: ListSubTypeV2 };
export type CreatedList = NonNullable<CreateShoppingListMutation['createList']>;

/**
 * The list of a brand comes with the choice of a store, for which the customer is online: it either is there a moment
 * later, or wasn't made.
 */
export function useCreateBrandList() {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutateAsync } = useCreateMutation({
    mutationKey: SHOPPINGLISTS_KEYS.createShoppingList,
    document: createShoppingListDocument,
    onError: (error) => setUserError({ error }),
  });
  return async ({ name, subType }: BrandList): Promise<CreatedList | null> => {
    const { createList } = await mutateAsync({
      id: createUUID(),
      name,
      subTypeV2: subType,
      createdAt: new Date().toISOString(),
    });
    void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() });
    return createList;
  };
}
