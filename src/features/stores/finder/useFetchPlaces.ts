/*
 * Joins the customer's position to the query for places and returns both in one object, so that a
 * screen needs a single hook. The location comes first because its coordinates and its loading
 * flag are inputs of the places query.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useLocation } from '../data/useLocation';
import { usePlaces } from '../data/usePlaces';
import type { FinderParameters } from './screenParameters';

/** The places of the finder, nearest first as soon as the customer's position is known. */
export function useFetchPlaces({
  storeType,
  filter,
}: Pick<FinderParameters, 'storeType' | 'filter'>) {
  const { t } = useTranslation();
  const { currentLocation, hasLocation, getLocation, loading, couldFetchLocation } = useLocation();
  // Disabled while the position is still loading, so that the list isn't asked for without
  // coordinates just before they arrive.
  const { places, isLoading, isError, getPlaces, searchTerm, onSearch } = usePlaces({
    storeType,
    filter,
    latitude: currentLocation?.latitude,
    longitude: currentLocation?.longitude,
    couldFetchLocation,
    enabled: !loading,
    fetchErrorMsg: t('errors:StoreAndStationFinder.FailedToLoad'),
  });
  return {
    currentLocation,
    hasLocation,
    getLocation,
    places,
    placesLoading: isLoading,
    hasFailed: isError,
    getPlaces,
    searchTerm,
    onSearch,
  };
}
