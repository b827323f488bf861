/*
 * Builds the navigation header of the finder from the route parameters and the state of the places
 * search. Typed text goes to the search, together with a callback that reports the applied term to
 * analytics along with the active filters. The filter button opens the filter screen with the
 * current choices, which are also counted for its badge. Nothing is returned: the title and the
 * header take effect through the navigation hooks at the end.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { Platform } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
import { countFilter } from '../domain/placeFilter';
import type { FinderParameters } from './screenParameters';
import type { useFetchPlaces } from './useFetchPlaces';
import { useFiltersToTrack } from './useFiltersToTrack';

/** With a browser's keyboard one passes through the field on the way to the map. */
const TOUCHED = Platform.OS === 'web' ? 'onPointerDown' : 'onFocus';

type Options = {
  parameters: FinderParameters | undefined;
  /**
   * Only the search part of the places hook is needed, so the caller keeps that hook and shares
   * its state with the list.
   */
  finder: Pick<ReturnType<typeof useFetchPlaces>, 'places' | 'searchTerm' | 'onSearch'>;
  /** What is found stands in the list. */
  onSearchBegins: () => void;
};

/** The finder's search field, and beside it the way to the filters. */
export function useFinderHeader({ parameters, finder, onSearchBegins }: Options) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetStatus();
  const { searchTerm, onSearch } = finder;
  // The route may be opened without parameters; the empty object then leaves all three undefined,
  // which means no filter.
  const { storeType, filter, disableChangeStore } = parameters ?? {};
  const filters = useFiltersToTrack(storeType, filter);
  const count = finder.places.length;

  // Every change of the text calls onSearchBegins before the search itself. It is a dependency
  // here and of the header below, so the caller should pass a stable function.
  const search = useCallback(
    (text: string) => {
      onSearchBegins();
      onSearch({
        input: text,
        trackSearchEvent: (applied) => {
          // An emptied field is no search, so nothing is reported for it.
          if (applied === '') return;
          Analytics.trackEvent({
            event_name: 'search',
            search_category: 'store',
            search_term: applied,
            search_results: count,
            search_method: 'user typed',
            active_list_filters: filters,
          });
        },
      });
    },
    [count, filters, onSearch, onSearchBegins],
  );

  // Memoised so that the header options change only with something they show or use. A count of 0
  // becomes undefined through the || and leaves the button without a badge.
  const header = useMemo(
    () => ({
      divider: false,
      showTitle: false,
      children: (
        <SearchBarHeader
          placeholder={t('StoreAndStationFinder.PlaceholderSearch')}
          accessibilityLabel={t('StoreAndStationFinder.PlaceholderSearch')}
          autoCorrect={false}
          disabled={!isInternetReachable}
          value={searchTerm}
          onChangeText={search}
          onClear={() => onSearch({ input: '' })}
          {...{ [TOUCHED]: onSearchBegins }}
          navigationButtons={[
            {
              icon: 'FunctionalFilter',
              badge: countFilter(storeType, filter, disableChangeStore) || undefined,
              accessibilityLabel: t('accessibility:Stores.Filter.AccessibilityLabel'),
              accessibilityHint: t('accessibility:Stores.Filter.AccessibilityHint'),
              onPress() {
                // Called here too, so that the list is already showing when the customer comes
                // back from the filters.
                onSearchBegins();
                navigation.navigate('MODAL_NAVIGATOR', {
                  screen: 'MODAL_STORE_AND_STATION_FINDER_FILTER_NAVIGATOR',
                  params: {
                    screen: 'STORE_AND_STATION_FINDER_FILTER',
                    params: { storeType, filter, disableChangeStore },
                  },
                });
              },
            },
          ]}
        />
      ),
    }),
    [
      disableChangeStore,
      filter,
      isInternetReachable,
      navigation,
      onSearch,
      onSearchBegins,
      search,
      searchTerm,
      storeType,
      t,
    ],
  );
  useNavTitle(t('Home.NavButton.Storelocator.Title'));
  useNavHeader(header);
}
