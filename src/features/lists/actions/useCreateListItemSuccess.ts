import type { ListSubTypeV2 } from '@/api/schema';
import { showAddedToList } from './showAddedToList';

type List = { listId: string; listSubType?: ListSubTypeV2 | null };

/** For features that put things on a list by other ways. */
export const useCreateListItemSuccess = (list: List) => () => showAddedToList(list);
