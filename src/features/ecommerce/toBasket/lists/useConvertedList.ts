import { useState } from 'react';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  listToPektoListDocument,
  PEKTO_LISTS_KEYS,
  usePektoBasketContextAvailableShops,
  usePektoBasketContextCatalogIds,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { getCatalogIdBasedOnAvailableShops } from '../conversion/catalogue';
import { type Amount, changeAmount, convertList, replaceUnavailable } from './convertedList';
import { trackReplacement } from './trackReplacement';

/** A shopping list as the web shop can supply it, with what the customer changes before it is ordered. */
export function useConvertedList(listId: string) {
  const query = useListToPektoList(listId);
  const shopName = usePektoBasketContextShopName();
  const [{ answer, list }, setState] = useState(() => ({
    answer: query.data,
    list: convertList(query.data),
  }));
  // Other products than before: what was changed about those has lost its meaning.
  if (answer !== query.data) setState({ answer: query.data, list: convertList(query.data) });

  const setList = (change: (before: typeof list) => typeof list) =>
    setState((state) => ({ ...state, list: change(state.list) }));

  return {
    ...list,
    /** A list can have changed a moment ago, so the first answer of each visit counts. */
    isLoading: query.isFetching && !query.isFetchedAfterMount,
    isError: query.isError,
    refetch: query.refetch,
    handleUpdateItemInList: useLatestCallback((itemId: string, amount: Amount) =>
      setList((before) => changeAmount(before, itemId, amount)),
    ),
    handleSwapItemInList: useLatestCallback((description: string, product: YeltoBasicProduct) => {
      const replaced = list.unavailable.find(
        ({ listItem }) => listItem.description === description,
      );
      if (!replaced) return;
      trackReplacement({ listId, shopName, replaced, product });
      setList((before) => replaceUnavailable(before, description, product));
    }),
  };
}

function useListToPektoList(listId: string) {
  const { catalogId, dkmCatalogId, terraviCatalogId } = usePektoBasketContextCatalogIds() ?? {};
  const wantedCatalogueId = getCatalogIdBasedOnAvailableShops(
    usePektoBasketContextAvailableShops(),
    terraviCatalogId,
    catalogId,
    dkmCatalogId,
    usePektoBasketContextShopName(),
  );
  return useCreateQuery({
    document: listToPektoListDocument,
    queryKey: PEKTO_LISTS_KEYS.listToPektoList,
    variables: {
      id: listId,
      catalogId: wantedCatalogueId ?? '',
      serviceType: usePektoBasketContextHandoverPoint()?.serviceType ?? '',
    },
    enabled: Boolean(listId && catalogId),
    staleTime: 0,
  });
}
