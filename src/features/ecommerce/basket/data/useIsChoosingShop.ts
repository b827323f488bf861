import type { GetBasketContextQuery } from '@/api/schema';
import { useIsSending } from '@/app/cache/changes/wiring';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { isTerraviShopSelected } from '../domain/isTerraviShopSelected';
import { getInitialisedContext } from './basketContext';
import { useSelectPektoBasketContext } from './useSelectPektoBasketContext';

function selectIsOfOtherShop(data: GetBasketContextQuery): boolean {
  const { shopName, catalogId, dkmCatalogId, terraviCatalogId } = getInitialisedContext(data) ?? {};
  const otherCatalogId = isTerraviShopSelected(shopName) ? dkmCatalogId : terraviCatalogId;
  return !!catalogId && catalogId === otherCatalogId;
}

/**
 * The tab changes with the press, the catalogue with the server's answer: until then it is that of the shop before.
 * Without a connection, which can take long to come back, nothing could be ordered from it.
 */
export function useIsChoosingShop(): boolean {
  const { data: isOfOtherShop = false } = useSelectPektoBasketContext(selectIsOfOtherShop);
  const { isInternetReachable } = useInternetStatus();
  return useIsSending() && isOfOtherShop && isInternetReachable;
}
