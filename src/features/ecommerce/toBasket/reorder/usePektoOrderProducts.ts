import { useMemo } from 'react';
import type { PektoShopName } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { pektoOrderProductsDocument } from '@/features/ecommerce/basket';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '@/features/ecommerce/orders';
import type { YeltoBasicProduct } from '@/features/products';
import { useKeptState } from '@/navigation/useKeptState';
import { useCatalogueOf } from '../conversion/useCatalogueOf';
import { changeOrder, convertOrder, type OrderChange, type OrderedAmount } from './orderProducts';

/** The products of a past order, with what the customer changes before they are ordered again. */
export function usePektoOrderProducts(orderId: string, shopName: PektoShopName | undefined) {
  const query = useCreateQuery({
    document: pektoOrderProductsDocument,
    queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderProducts,
    variables: mapAnswer(useCatalogueOf(shopName), ({ catalogId }) => ({ orderId, catalogId })),
    enabled: orderId !== '',
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  const ordered = useMemo(() => convertOrder(data), [data]);
  const [changes, setChanges] = useKeptState<readonly OrderChange[]>('changes', []);
  const addChange = (change: OrderChange) => setChanges((before) => [...before, change]);
  return {
    // Whatever the server answers later, what was left out stays out.
    products: useMemo(() => changes.reduce(changeOrder, ordered), [changes, ordered]),
    isLoading,
    isError,
    refetch,
    updateConvertedPektoItem: useLatestCallback((id: string, amount: OrderedAmount) =>
      addChange({ id, amount }),
    ),
    swapConvertedPektoItems: useLatestCallback(
      (previousProductId: string, product: YeltoBasicProduct) =>
        addChange({ previousProductId, product }),
    ),
  };
}
