/*
 * Fetches the home banners for the shop of the basket, without the null entries. Callers get just
 * a list: a request that is waiting or has failed looks the same as no banners.
 */
import type { PektoHomeScreenBannersYeltoQuery } from '@/api/schema';
import { PektoShopName } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotNullish } from '@/app/helpers/values';
import {
  PEKTO_PROMOTIONS_KEYS,
  usePektoBasketContext,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import { pektoHomeScreenBannersYeltoDocument } from '../operations';

const selectBanners = (data: PektoHomeScreenBannersYeltoQuery) =>
  data.pektoHomeScreenBannersYelto?.filter(isNotNullish) ?? [];

/** The banners that editors put on the shop's home, the first three of which have a place. */
export function usePektoHomeScreenBannersYelto() {
  // The query waits for the basket. Otherwise it could first ask for the fallback shop below, and
  // then again for the customer's own.
  const { isLoading } = usePektoBasketContext();
  const shopName = usePektoBasketContextShopName() ?? PektoShopName.Reduz;
  const { data = [] } = useCreateQuery({
    document: pektoHomeScreenBannersYeltoDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoHomeScreenBannersYelto,
    variables: { shopName },
    enabled: !isLoading,
    select: selectBanners,
  });
  return data;
}
