import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { PlaceFilter } from '../domain/placeFilter';

export type FinderParameters = {
  /** All kinds when absent. */
  storeType?: StoreType;
  filter?: PlaceFilter;
  /** The caller has chosen the kind for good. */
  disableChangeStore?: boolean;
};

/** A link can name any kind of store: one that there isn't counts as none. */
export function withKnownStoreType(given: FinderParameters | undefined) {
  const isKnown = !given?.storeType || Object.values(StoreType).includes(given.storeType);
  return isKnown ? given : { ...given, storeType: undefined };
}

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    HOME_STORE_AND_STATION_FINDER: FinderParameters | undefined;
    HOME_STORE_AND_STATION_FINDER_DETAIL: {
      placeId: string;
      commercialName?: string | null;
      /** As text, once the customer's position is known. */
      distance?: string | null;
    };
    STORE_AND_STATION_FINDER_FILTER: FinderParameters | undefined;
    STORE_AND_STATION_FINDER_FILTER_STORES: { storeType?: StoreType } | undefined;
  }
}
