import { useDkmListId } from '@/features/lists';

/** Which list is ordered: the main brand's, unless another one was asked for. */
export function useShoppingListInfo(wantedId: string | undefined) {
  const { data: dkmListId = '' } = useDkmListId();
  const listId = wantedId ?? dkmListId;
  return { listId, isDkmList: listId === dkmListId };
}
