import { useState } from 'react';
import { allOf } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  pektoOrderProductsDocument,
  useHasCatalogue,
  usePektoBasketContextCatalogId,
} from '@/features/ecommerce/basket';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '@/features/ecommerce/orders';
import type { YeltoBasicProduct } from '@/features/products';
import { type ConvertedPektoOrderProduct, convertOrder, swapProduct } from './orderProducts';

type Amount = Partial<Pick<ConvertedPektoOrderProduct, 'orderUnit' | 'quantity'>>;

/** The products of a past order, with what the customer changes before they are ordered again. */
export function usePektoOrderProducts(orderId: string) {
  const catalogId = usePektoBasketContextCatalogId() ?? '';
  const query = useCreateQuery({
    document: pektoOrderProductsDocument,
    queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderProducts,
    variables: { orderId, catalogId },
    enabled: allOf(orderId !== '', useHasCatalogue()),
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  const [{ answer, products }, setState] = useState(() => ({
    answer: data,
    products: convertOrder(data),
  }));
  if (answer !== data) setState({ answer: data, products: convertOrder(data) });

  const setProducts = (change: (before: typeof products) => typeof products) =>
    setState((state) => ({ ...state, products: change(state.products) }));
  return {
    products,
    isLoading,
    isError,
    refetch,
    updateConvertedPektoItem: useLatestCallback((id: string, amount: Amount) =>
      setProducts((before) =>
        before.map((entry) => (entry.id === id ? { ...entry, ...amount } : entry)),
      ),
    ),
    swapConvertedPektoItems: useLatestCallback(
      (previousProductId: string, product: YeltoBasicProduct) =>
        setProducts((before) => swapProduct(before, previousProductId, product)),
    ),
  };
}
