import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { type Answer, mapAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { SHOPPINGLISTS_KEYS } from '../../data/queryKeys';
import type { ShoppingListItem } from '../../domain/listTypes';
import { listPriceByProductsDocument } from '../../operations';
import { getPricedProducts } from './pricedProducts';

type Priced = {
  placeId: Answer<string>;
  items: readonly ShoppingListItem[];
  options?: { enabled?: boolean };
};

/** What the items cost in a store. The last sum stays until the next one has come, which offline it doesn't. */
export function useShoppingListPrice({ placeId: store, items, options }: Priced) {
  const products = getPricedProducts(useSettled(items));
  const hasProducts = products.length > 0;
  const { isInternetReachable } = useInternetStatus();
  const result = useCreateQuery({
    document: listPriceByProductsDocument,
    queryKey: SHOPPINGLISTS_KEYS.listPriceByProducts,
    variables: mapAnswer(store, (placeId) => ({ placeId, products })),
    select: ({ listPriceByProducts }) => listPriceByProducts,
    enabled: hasProducts && options?.enabled !== false,
    placeholderData: hasProducts ? keepPreviousData : undefined,
    // Each tick has a sum of its own, and each entry writes the whole copy of the cache anew.
    meta: { isPassing: true },
  });
  const { data, isPlaceholderData, isLoading, isError, refetch } = result;
  const isOfOtherItems = isPlaceholderData && !isInternetReachable;
  const known = isOfOtherItems ? undefined : (data ?? undefined);
  return { price: hasProducts ? known : NOTHING, isLoading, isError, refetch };
}

const NOTHING = {
  totalPriceExcludingDiscount: 0,
  totalDiscount: 0,
  totalPriceIncludingDiscount: 0,
};

/** Who ticks off one thing after the other gets one sum, not one for each. */
const PAUSE = 600;

function useSettled<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), PAUSE);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
