/*
 * Sends the statistics two events about stores: a click on one in a list, and a crowd forecast
 * that was seen. Of an address, only what `getZipcodeAnCityDataToTrack` makes of it goes along.
 */
import { Analytics } from '@/identity/analytics/analytics';
import { getZipcodeAnCityDataToTrack } from '../domain/place';

type StoreClick = {
  listName: 'map' | 'search results stores' | 'selected stores';
  commercialName?: string | null;
  brand?: string | null;
  /** Its second line. */
  address?: string | null;
  distance?: string | null;
};

export const trackStoreClickEvent = ({
  listName,
  commercialName,
  brand,
  address,
  distance,
}: StoreClick) =>
  Analytics.trackEvent({
    event_name: 'store click',
    list_name: listName,
    stores: [{ name: commercialName, brand, ...getZipcodeAnCityDataToTrack(address), distance }],
  });

export type CrowdTracking = { preferredStoreID?: string; name: string; type: string };

/**
 * The default keeps the id in the event when there is no preferred store.
 */
export const trackOccupancyBarometer = ({ preferredStoreID = '', name, type }: CrowdTracking) =>
  Analytics.trackEvent({
    event_name: 'content impression',
    content: [{ id: preferredStoreID, name, type }],
  });
