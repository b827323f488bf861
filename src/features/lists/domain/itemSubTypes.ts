import { type EnsignChannelV2, ListSubTypeV2, StoreTypeV3 } from '@/api/schema';
import { isString } from '@/app/text/isString';
import { getStoreTypesFromChannels } from '@/features/products';

type Item = string | { channelAvailability?: readonly EnsignChannelV2[] | null };

/** On which lists something may go. The second brand's is never offered. */
export function getItemSubTypes({ item }: { item: Item }): ListSubTypeV2[] {
  const isForDkm = isString(item)
    ? item !== ''
    : getStoreTypesFromChannels(item.channelAvailability ?? []).includes(StoreTypeV3.Harvel);
  return isForDkm ? [ListSubTypeV2.Transversal, ListSubTypeV2.Dkm] : [ListSubTypeV2.Transversal];
}
