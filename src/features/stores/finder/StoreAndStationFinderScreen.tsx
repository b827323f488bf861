/*
 * Shows the places that match the route's kind and filter, on a map or in a list. The parameters
 * go into useFetchPlaces, and the finder object it returns supplies the places, search term,
 * location and failure to both the header and PlacesScreen, so they work on the same search. The
 * display and the selected place are held here, since changing the one clears the other.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import { Button } from '@/ui/buttons/Button';
import { DISPLAY_MODE, type DisplayMode } from '../domain/displayMode';
import type { ListedPlace } from '../domain/place';
import { PlacesScreen } from '../places/PlacesScreen';
import { FinderRow } from './FinderRow';
import { withKnownStoreType } from './screenParameters';
import { useFetchPlaces } from './useFetchPlaces';
import { useFinderHeader } from './useFinderHeader';

/** The nearest stores and stations of the group. */
export function StoreAndStationFinderScreen() {
  const { t } = useTranslation();
  const { params: given } = useRoute<RouteProp<RouteParameters, 'HOME_STORE_AND_STATION_FINDER'>>();
  // Worked out again only when the route hands over other parameters, so the header hook doesn't
  // get a new object at each render.
  const params = useMemo(() => withKnownStoreType(given), [given]);
  const [displayMode, setDisplayMode] = useKeptState<DisplayMode>('display', DISPLAY_MODE.MAP);
  const [selectedPlace, setSelectedPlace] = useState<ListedPlace>();
  const finder = useFetchPlaces({ storeType: params?.storeType, filter: params?.filter });
  const { places, placesLoading, searchTerm, hasLocation } = finder;

  const changeDisplayMode = useCallback(
    (mode: DisplayMode) => {
      // Only the way to the map puts the keyboard away. The header's callback switches to the
      // list, where the customer may still be typing.
      if (mode === DISPLAY_MODE.MAP) Keyboard.dismiss();
      setDisplayMode(mode);
      setSelectedPlace(undefined);
    },
    [setDisplayMode],
  );
  const showList = useCallback(() => changeDisplayMode(DISPLAY_MODE.LIST), [changeDisplayMode]);
  useFinderHeader({ parameters: params, finder, onSearchBegins: showList });

  // Decides under which list name FinderRow tracks a click; any text at all counts as a search.
  const isSearched = searchTerm !== '';
  // Changes only with the location or the start and end of a search, so selecting a place doesn't
  // hand the list a new function.
  const renderItem = useCallback(
    ({ item }: { item: ListedPlace }) => (
      <FinderRow place={item} hasLocation={hasLocation} isSearched={isSearched} />
    ),
    [hasLocation, isSearched],
  );

  const permissionAlert = useMemo(
    () => ({
      title: t('StoreAndStationFinder.LocationPermission.AlertTitle'),
      description: t('StoreAndStationFinder.LocationPermission.AlertBodyCopy'),
      settingsButton: t('StoreAndStationFinder.LocationPermission.AlertPrimaryButton'),
      cancelButton: t('StoreAndStationFinder.LocationPermission.AlertSecondaryButton'),
    }),
    [t],
  );
  // Names the search term if there is one, and otherwise puts the empty result down to the filter.
  const nothingFound = {
    title: searchTerm
      ? t('StoreAndStationFinder.EmptyState.HeroMessage', { searchTerm })
      : t('StoreAndStationFinder.EmptyState.Filter.HeroMessage'),
    body: t('StoreAndStationFinder.EmptyState.BodyCopy'),
  };
  // Replaces nothingFound after a failure, so that a failed request isn't presented as a search
  // without results. Its button asks for the places again.
  const failed = {
    title: t('errors:StoreAndStationFinder.FailedToLoad'),
    children: (
      <Button.Tertiary
        title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
        onPress={() => void finder.getPlaces()}
      />
    ),
  };
  // An empty map wouldn't say so.
  const isEmptyByFailure = finder.hasFailed && places.length === 0;
  // A failure without places forces the list and withholds the switch to the map. The chosen
  // displayMode isn't overwritten, so a customer who was on the map returns to it once a retry
  // brings places. If a request fails while places are still there, the display stays as chosen.
  return (
    <Profiler
      name="STORE_AND_STATION_FINDER_SCREEN"
      interactive={!placesLoading}
      updateProps={{ places, placesLoading }}
    >
      <PlacesScreen
        data={places}
        displayMode={isEmptyByFailure ? DISPLAY_MODE.LIST : displayMode}
        onChangeDisplayMode={isEmptyByFailure ? undefined : changeDisplayMode}
        selectedPlace={selectedPlace}
        setSelectedPlace={setSelectedPlace}
        handleGetLocation={() => void finder.getLocation()}
        location={finder.currentLocation}
        loading={placesLoading}
        listHeaderText={t('StoreAndStationFinder.BottomsheetTitle.SelectedStore')}
        permissionAlert={permissionAlert}
        emptyState={finder.hasFailed ? failed : nothingFound}
        extraData={hasLocation}
        renderItem={renderItem}
      />
    </Profiler>
  );
}
