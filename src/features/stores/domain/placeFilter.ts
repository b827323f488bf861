import { type PlaceOpenFilter, StoreTypeV3 as StoreType } from '@/api/schema/enums';

export type PlaceFilter = {
  /** Of the fuel brand's stations. */
  fuel: { hasCNG: boolean; hasHydrogen: boolean };
  /** Of the franchise brand's stores. */
  postalService: { bpost: boolean; UPS: boolean };
  open?: PlaceOpenFilter;
};

export const defaultFilter: PlaceFilter = {
  fuel: { hasCNG: false, hasHydrogen: false },
  postalService: { bpost: false, UPS: false },
};

/** How many filters are on. Those of another kind of shop don't count, nor does a kind that can't be changed. */
export function countFilter(
  storeType?: StoreType,
  filter?: Partial<PlaceFilter>,
  disableChangeStore = false,
): number {
  return [
    storeType && !disableChangeStore,
    storeType === StoreType.Petrava24 && filter?.fuel?.hasCNG,
    storeType === StoreType.Petrava24 && filter?.fuel?.hasHydrogen,
    storeType === StoreType.Nordo && filter?.postalService?.bpost,
    storeType === StoreType.Nordo && filter?.postalService?.UPS,
    filter?.open,
  ].filter(Boolean).length;
}
