import { useMemo } from 'react';
import type { GetBasketContextQuery } from '@/api/schema';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { toAnswer } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { getInitialisedContext, useSelectPektoBasketContext } from '@/features/ecommerce/basket';
import { useShoppingLists } from '../data/shoppingLists';
import type { ShoppingListSummary } from '../domain/listTypes';

type Images = readonly (string | null)[];
export type OverviewRow =
  | { kind: 'basket'; images: Images }
  | { kind: 'unknownBasket'; retry: () => unknown }
  | { kind: 'list'; list: ShoppingListSummary };

/** An empty basket shows as well. */
function selectBasket(data: GetBasketContextQuery) {
  const images = getInitialisedContext(data)?.basketItemsProductImages;
  return images ? { images } : null;
}

/** What the overview shows, from top to bottom. */
export function useScreenData() {
  const hasPekto = useFeatureFlag('pekto');
  const hasDkm = useFeatureFlag('dkm');
  const hasRilo = useFeatureFlag('rilo');
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const { isInternetReachable } = useInternetStatus();
  const basket = toAnswer(useSelectPektoBasketContext(selectBasket));
  const isShopOpen = hasPekto && !isPektoClosed;
  const images = isShopOpen && basket.is === 'some' ? basket.value.images : undefined;
  // Without a connection the lists work, and the basket comes with it by itself.
  const mayRetry = isShopOpen && isInternetReachable;
  const retry = mayRetry && basket.is === 'failed' ? basket.retry : undefined;
  const lists = useShoppingLists();
  const { data } = lists;

  const rows = useMemo(() => {
    const all = data ?? [];
    // There is one of each brand; should there be more, the others are a mistake.
    const ofBrand = (subType: ListSubTypeV2) =>
      all.filter((list) => list.subType === subType).slice(0, 1);
    const shown = [
      ...(hasDkm ? ofBrand(ListSubTypeV2.Dkm) : []),
      ...(hasRilo ? ofBrand(ListSubTypeV2.Rilo) : []),
      ...all.filter(({ subType }) => subType === ListSubTypeV2.Transversal),
    ];
    return [
      ...(images ? [{ kind: 'basket', images } as const] : []),
      ...(retry ? [{ kind: 'unknownBasket', retry } as const] : []),
      ...shown.map((list) => ({ kind: 'list', list }) as const),
    ] satisfies OverviewRow[] as OverviewRow[];
  }, [data, hasDkm, hasRilo, images, retry]);

  return {
    rows,
    refetch: lists.refetch,
    fetchNextPage() {
      // Asked for without need, it would end a refresh that is on its way, and count the old lists as new ones.
      if (lists.hasNextPage) void lists.fetchNextPage({ cancelRefetch: false });
    },
    isFetchingNextPage: lists.isFetchingNextPage,
    isNextPageError: lists.isFetchNextPageError,
    isLoading: lists.isLoading,
    isLoadingError: lists.isLoadingError,
    hasAnswer: data !== undefined,
  };
}
