import type { GetPlacesQuery, PlaceFragment } from '@/api/schema';
import { PlaceTypeId, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { getStoreLogoIcon } from './storeLogos';

/** A shop, station or pick-up point, with all that its page shows. */
export type Place = PlaceFragment;
/** What lists and maps show of it. */
export type ListedPlace = NonNullable<GetPlacesQuery['places']>[number];

/** A pick-up point at a store of the main brand belongs to the web shop. */
export function getStoreLogoIconForPlace(
  { placeType, storeType }: Pick<ListedPlace, 'placeType' | 'storeType'>,
  variant: Parameters<typeof getStoreLogoIcon>[1],
) {
  if (!storeType) return undefined;
  const isPickUpPoint =
    placeType?.id === PlaceTypeId.CollectionPoint && storeType === StoreType.Harvel;
  return getStoreLogoIcon(isPickUpPoint ? StoreType.Pikwell : storeType, variant);
}

/** Of the second line of an address: "9000 Gent". */
export function getZipcodeAnCityDataToTrack(line?: string | null) {
  const [, zipcode = '', city = ''] = /^(\S+) (.*)$/.exec(line?.trim() ?? '') ?? ['', '', line];
  return { zipcode, city: (city ?? '').trim() };
}
