import { useCallback } from 'react';
import type { PektoMarketingListsQuery } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  PEKTO_LISTS_KEYS,
  useBasketCatalogue,
  useIsChoosingShop,
} from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { pektoMarketingListsDocument } from '../operations';

export type PektoMarketingList = {
  listName: string;
  listType: string | null;
  products: YeltoBasicProduct[];
};

const NONE: PektoMarketingList[] = [];

const selectLists = (data: PektoMarketingListsQuery, catalogId?: string): PektoMarketingList[] =>
  (data.pektoMarketingLists ?? []).flatMap((list) =>
    list
      ? {
          listName: list.listName ?? '',
          listType: list.listType,
          products: (list.products?.nodes ?? []).flatMap((record) =>
            record ? { ...PektoYeltoBasicProduct.fromListView(record), catalogId } : [],
          ),
        }
      : [],
  );

/** Products that the shop puts together for an occasion, such as a birth. */
export function usePektoMarketingLists() {
  // The server gives those of the chosen shop, where they are ordered.
  const catalogue = useBasketCatalogue();
  const catalogId = catalogue.is === 'some' ? catalogue.value.catalogId : undefined;
  const query = useCreateQuery({
    document: pektoMarketingListsDocument,
    queryKey: PEKTO_LISTS_KEYS.pektoMarketingLists({ catalogId }),
    enabled: mapAnswer(catalogue, () => true),
    select: useCallback(
      (data: PektoMarketingListsQuery) => selectLists(data, catalogId),
      [catalogId],
    ),
  });
  const isChoosingShop = useIsChoosingShop();
  const { isLoading, ...state } = getAnswerState(query);
  return {
    marketingLists: (!isChoosingShop && query.data) || NONE,
    isLoading: isChoosingShop || isLoading,
    ...state,
  };
}
