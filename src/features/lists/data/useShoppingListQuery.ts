import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query';
import type { GetShoppingListQuery, ListSubTypeV2 } from '@/api/schema';
import { allOf, isYes } from '@/app/cache/answer';
import { useNoteRead } from '@/app/cache/readAnswers';
import { tellWhatIsMissing } from '@/app/cache/tellWhatIsMissing';
import { useRequest } from '@/app/cache/useRequest';
import { useUnhurried } from '@/app/cache/useUnhurried';
import { TIME_TWO_WEEKS } from '@/app/configuration/appConstants';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { isNotFoundClientError } from '@/app/server/clientError';
import { isValidString } from '@/app/text/isString';
import { getQueryVariables } from '../domain/listQueryVariables';
import { withoutStore } from '../domain/withoutStore';
import { getShoppingListDocument } from '../operations';
import { findLatestCopy } from './findShownList';
import { SHOPPINGLISTS_KEYS } from './queryKeys';
import { useStoreOfList } from './useStoreOfList';

export type ShoppingListQueryOptions<Selected> = {
  listId?: string | null;
  /** Brings the prices and aisles of the customer's store with a brand's list. */
  listSubType?: ListSubTypeV2 | null;
  select?: (answer: GetShoppingListQuery) => Selected;
  options?: Partial<UseQueryOptions<GetShoppingListQuery, Error, Selected>>;
};

const KEPT = { keepFor: TIME_TWO_WEEKS };

/** One list with its items. */
export function useShoppingListQuery<Selected = GetShoppingListQuery>({
  listId,
  listSubType,
  select,
  options,
}: ShoppingListQueryOptions<Selected>) {
  const client = useQueryClient();
  const request = useRequest(getShoppingListDocument);
  const store = useStoreOfList(listSubType);
  const placeId = store.is === 'some' ? store.value : undefined;
  const variables = getQueryVariables(listId ?? '', listSubType, placeId);
  const isOfStore = 'ensignCountryCode' in variables;
  const { isInternetReachable } = useInternetStatus();
  const queryKey = SHOPPINGLISTS_KEYS.shoppinglist(variables);
  const queryHash = useNoteRead(queryKey);
  const mayAsk = allOf(
    isValidString(listId) && options?.enabled !== false,
    // What is on the list is worth more than its prices, which can fail.
    store.is === 'unknown' ? store : true,
  );
  const query = useQuery({
    queryKey,
    queryHash,
    async queryFn() {
      try {
        return await request(variables);
      } catch (error) {
        // Somebody has deleted the list, or no longer shares it: the others are asked for again.
        if (isNotFoundClientError(error))
          void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() });
        throw error;
      }
    },
    select,
    initialData() {
      const data = findLatestCopy(client, variables.id)?.data;
      // Who asks for the list's name alone is content with the prices of any store.
      if (!isOfStore) return data;
      // Another store was chosen, and it can't be asked: what is on the list stays the same.
      return isInternetReachable ? undefined : data && withoutStore(data);
    },
    initialDataUpdatedAt: () =>
      isOfStore ? 0 : findLatestCopy(client, variables.id)?.dataUpdatedAt,
    // Somebody may open it in a shop without reception.
    meta: KEPT,
    ...options,
    enabled: isYes(mayAsk),
  });
  return useUnhurried(tellWhatIsMissing(query, mayAsk));
}
