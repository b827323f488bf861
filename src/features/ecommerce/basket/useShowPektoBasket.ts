import { EnsignChannelV2, PektoShopName } from '@/api/schema/enums';
import { usePektoBasketContextShopName } from './data/basketContextSelectors';

const ORGANIC_SHOPS: readonly PektoShopName[] = [PektoShopName.Tervbe, PektoShopName.Tervlu];
const ORGANIC_STORES: readonly EnsignChannelV2[] = [
  EnsignChannelV2.TerraviBelgiumStore,
  EnsignChannelV2.TerraviLuxembourgStore,
];
const MAIN_STORES: readonly EnsignChannelV2[] = [
  EnsignChannelV2.HarvelBelgiumStore,
  EnsignChannelV2.HarvelLuxembourgStore,
];

/** Whether a product can go into the basket: the brand of the chosen shop has it in its stores. Any can before a shop is chosen. */
export function useShowPektoBasket({
  channelAvailability,
}: {
  channelAvailability: readonly EnsignChannelV2[] | null | undefined;
}) {
  const shopName = usePektoBasketContextShopName();
  if (!shopName) return true;
  const stores = ORGANIC_SHOPS.includes(shopName) ? ORGANIC_STORES : MAIN_STORES;
  return !!channelAvailability?.some((channel) => stores.includes(channel));
}
