import { ListSubTypeV2 } from '@/api/schema/enums';
import { useShoppingLists } from '@/features/lists';

/** Which list is ordered: the main brand's, unless another one was asked for. */
export function useShoppingListInfo(wantedId: string | undefined) {
  const { data: lists, isLoading } = useShoppingLists();
  const list = lists?.find(({ id, subType }) =>
    wantedId ? id === wantedId : subType === ListSubTypeV2.Dkm,
  );
  return {
    listId: list?.id ?? wantedId ?? '',
    isDkmList: list?.subType === ListSubTypeV2.Dkm,
    isLoading,
  };
}
