import { useMemo } from 'react';
import type { PektoShopName } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  listToPektoListDocument,
  PEKTO_LISTS_KEYS,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { useKeptState } from '@/navigation/useKeptState';
import { useCatalogueOf } from '../conversion/useCatalogueOf';
import { type Amount, changeList, convertList, type ListChange } from './convertedList';
import { trackReplacement } from './trackReplacement';

/** A shopping list as the web shop can supply it, with what the customer changes before it is ordered. */
export function useConvertedList(listId: string, shopName: PektoShopName | undefined) {
  const query = useListToPektoList(listId, shopName);
  const chosenShopName = usePektoBasketContextShopName();
  const { data } = query;
  const converted = useMemo(() => convertList(data), [data]);
  const [changes, setChanges] = useKeptState<readonly ListChange[]>('changes', []);
  const addChange = (change: ListChange) => setChanges((before) => [...before, change]);
  // Whatever the server answers later, what was left out stays out.
  const list = useMemo(() => changes.reduce(changeList, converted), [changes, converted]);

  return {
    ...list,
    /** A list can have changed a moment ago, so the first answer of each visit counts. */
    isLoading: query.isLoading || (query.isFetching && !query.isFetchedAfterMount),
    isError: query.isError,
    refetch: query.refetch,
    handleUpdateItemInList: useLatestCallback((itemId: string, amount: Amount) =>
      addChange({ itemId, amount }),
    ),
    handleSwapItemInList: useLatestCallback((description: string, product: YeltoBasicProduct) => {
      const replaced = list.unavailable.find(
        ({ listItem }) => listItem.description === description,
      );
      if (!replaced) return;
      trackReplacement({ listId, shopName: shopName ?? chosenShopName, replaced, product });
      addChange({ description, product });
    }),
  };
}

function useListToPektoList(listId: string, shopName: PektoShopName | undefined) {
  return useCreateQuery({
    document: listToPektoListDocument,
    queryKey: PEKTO_LISTS_KEYS.listToPektoList,
    variables: mapAnswer(useCatalogueOf(shopName), ({ catalogId, serviceType }) => ({
      id: listId,
      catalogId,
      serviceType,
    })),
    enabled: listId !== '',
    madeFrom: listId,
    staleTime: 0,
  });
}
