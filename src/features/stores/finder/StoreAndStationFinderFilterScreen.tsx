/*
 * Lets the customer put a filter together and hands it to the finder. The kind of shop decides
 * which sections appear, and a change of kind clears the switches of the one before. Each section
 * reports a single change, and this screen replaces the whole filter object with an updated copy.
 * The count drives the reset button in the header; the results button tracks the filters and then
 * navigates with them.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CountryCode, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useAppCountry } from '@/app/country/appCountry';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { countFilter, defaultFilter } from '../domain/placeFilter';
import { FilterStoreListItem } from './FilterStoreListItem';
import { FuelFilter } from './FuelFilter';
import { OpeningHoursFilter } from './OpeningHoursFilter';
import { PostalServiceFilter } from './PostalServiceFilter';
import { useFiltersToTrack } from './useFiltersToTrack';

type FilterRoute = RouteProp<RouteParameters, 'STORE_AND_STATION_FINDER_FILTER'>;

/** The kind of shop lives in the screen's parameters, everything else here until the customer wants the results. */
export function StoreAndStationFinderFilterScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { params } = useRoute<FilterRoute>();
  // The route may have no parameters: then no kind is chosen and the customer is free to choose
  // one.
  const { storeType, disableChangeStore } = params ?? {};
  const isBelgium = useAppCountry() === CountryCode.Be;
  const [filter, setFilter] = useKeptState('filter', params?.filter ?? defaultFilter);

  // The kind seen at the last render, kept to notice during rendering that the route has brought
  // another. It has to be updated along with the filter, or the condition would hold again on the
  // next render, and the next.
  const [lastStoreType, setLastStoreType] = useState(storeType);
  if (storeType !== lastStoreType) {
    // From Petrava24 with CNG on to Nordo, fuel goes back to off and the choice of opening hours
    // stays. From no kind to Petrava24 the filter is left as it is.
    setLastStoreType(storeType);
    // What only the kind before offered.
    if (lastStoreType) setFilter({ ...defaultFilter, open: filter.open });
  }

  const filters = useFiltersToTrack(storeType, filter);
  // Only read, for showResults to compare the current filters with.
  const [filtersAtFirst] = useKeptState('filters at first', filters);

  // Petrava24 with CNG and open now counts as 3, or as 2 when the kind is fixed.
  const count = countFilter(storeType, filter, disableChangeStore);
  useNavHeader(
    useMemo(
      () => ({
        title: t('StoreAndStationFinder.Filter.ScreenTitle'),
        navButtons: [
          {
            label:
              t('StoreAndStationFinder.Filter.NavButton.Reset') + (count > 0 ? ` (${count})` : ''),
            disabled: count === 0,
            action() {
              // A fixed kind survives a reset. Otherwise storeType has to be named with undefined,
              // because setParams merges and would keep a key that is left out.
              if (!disableChangeStore) navigation.setParams({ storeType: undefined } as never);
              setFilter(defaultFilter);
            },
          },
        ],
      }),
      [count, disableChangeStore, navigation, setFilter, t],
    ),
  );

  const showResults = () => {
    // Fewer filters than in filtersAtFirst count as a removal: from 3 to 2, say. Swapping one for
    // another keeps the number equal and is tracked as a plain list filter.
    Analytics.trackEvent({
      event_name: filtersAtFirst.length > filters.length ? 'list filter removal' : 'list filter',
      list_name: 'search results stores',
      list_filters: filters,
      active_list_filters: filtersAtFirst,
    });
    // The finder sits inside nested navigators, so the target is spelled out level by level. The
    // innermost parameters carry the kind, the filter and whether the kind is fixed.
    navigation.navigate('LOGGED_IN_APP_NAVIGATOR', {
      screen: 'HOME_NAVIGATOR',
      params: {
        screen: 'HOME_STORE_AND_STATION_FINDER',
        params: { storeType, filter, disableChangeStore },
      },
    });
  };

  // The row for the kind needs Belgium and a kind that may change. The fuel and postal sections
  // each belong to one kind, so at most one of them shows.
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.list} contentContainerStyle={COLUMN}>
        {isBelgium && !disableChangeStore && (
          <FilterStoreListItem
            storeType={storeType}
            sectionHeader={t('StoreAndStationFinder.Filter.SectionBreak.Store')}
            emptyStoreTypeLabel={t('StoreAndStationFinder.Filter.MenuCardTitle.Stores')}
            onPress={() =>
              navigation.navigate('STORE_AND_STATION_FINDER_FILTER_STORES', { storeType })
            }
          />
        )}
        {storeType === StoreType.Petrava24 && (
          <FuelFilter
            storeType={storeType}
            filter={filter}
            onPress={(fuel, isOn) =>
              setFilter({ ...filter, fuel: { ...filter.fuel, [fuel]: isOn } })
            }
          />
        )}
        {storeType === StoreType.Nordo && (
          <PostalServiceFilter
            storeType={storeType}
            filter={filter}
            onPress={(service, isOn) =>
              setFilter({
                ...filter,
                postalService: { ...filter.postalService, [service]: isOn },
              })
            }
          />
        )}
        <OpeningHoursFilter
          filter={filter}
          onPress={(open) => {
            // Taken out first, so that no preference leaves the field out instead of storing
            // undefined. The rest keeps the fuel and postal switches.
            const { open: _before, ...rest } = filter;
            setFilter(open ? { ...rest, open } : rest);
          }}
        />
      </ScrollView>
      <View style={styles.bar}>
        <Button.Primary
          title={t('StoreAndStationFinder.Filter.PrimaryButton')}
          testID="showResultsButton"
          onPress={showResults}
          containerStyle={COLUMN}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  list: { flex: 1 },
  bar: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
}));
