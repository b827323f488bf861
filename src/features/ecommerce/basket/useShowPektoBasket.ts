import type { EnsignChannelV2 } from '@/api/schema/enums';
import { getStoreTypeFromPektoShopName, getStoreTypesFromChannels } from '@/features/products';
import { usePektoBasketContextShopName } from './data/basketContextSelectors';

type Sold = { channelAvailability: readonly EnsignChannelV2[] | null | undefined };

/**
 * Whether a product can go into the basket: the brand of the chosen shop has it in its stores. Any can before a shop is
 * chosen.
 */
export function useShowPektoBasket({ channelAvailability }: Sold): boolean {
  const shopName = usePektoBasketContextShopName();
  if (!shopName) return true;
  const storeTypes = getStoreTypesFromChannels(channelAvailability ?? []);
  return storeTypes.includes(getStoreTypeFromPektoShopName(shopName));
}
