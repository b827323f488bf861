import type { EnsignChannelV2 } from '@/api/schema';
import { PektoShopName, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { getFeatureFlag } from '@/app/configuration/featureFlags';

/** Where a product is for sale, as customers know the shops. Home delivery is no shop. */
export function getStoreTypesFromChannels(channels: readonly EnsignChannelV2[]): StoreType[] {
  const storeTypes = new Set(channels.map(getStoreType).filter((storeType) => storeType !== null));
  if (!getFeatureFlag('pekto')) storeTypes.delete(StoreType.Pikwell);
  if (!getFeatureFlag('rilo')) storeTypes.delete(StoreType.Rilo);
  return [...storeTypes];
}

export const getStoreTypeFromPektoShopName = (shopName?: PektoShopName | null): StoreType =>
  shopName === PektoShopName.Tervbe || shopName === PektoShopName.Tervlu
    ? StoreType.Terravi
    : StoreType.Harvel;

/** A channel is named after its brand, its country and its kind, such as "HarvelBelgiumStore". */
function getStoreType(channel: EnsignChannelV2): StoreType | null {
  const [, brand, kind] = /^(Terravi|Harvel|Rilo).*?(Store|CollectNextDay)$/.exec(channel) ?? [];
  if (!brand) return null;
  if (kind === 'Store') return brand as StoreType;
  return brand === 'Rilo' ? null : StoreType.Pikwell;
}
