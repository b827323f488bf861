/*
 * Lets the customer narrow a product search with switches and with facets that open a screen of
 * their own. Choices go into the shared filter context, and the pending search supplies the
 * facets, the count for bio and what the results button needs. On opening, the screen calls
 * beginFilter before anything is painted; the button in the header clears the filters.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { FilterListItem } from '@/ui/filters/FilterListItem';
import { FilterSwitchListItem } from './FilterSwitchListItem';
import { getFacetName, getFacetTitle, isChosen } from './facets';
import { ShowResultsButton } from './ShowResultsButton';
import { usePendingSearch } from './usePendingSearch';
import { useProductFilterContext } from './useProductFilterContext';

type FilterRoute = RouteProp<RouteParameters, 'DKM_PRODUCT_FILTER_SCREEN'>;

/** Narrows a search of the main brand. Nothing changes there until the customer asks for the results. */
export function DKMProductFilterScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // A search within the actions hides the promo switch, which would add nothing there. Customers
  // who aren't registered see neither that switch nor the one for preferences.
  const { searchTerm, inActions = false } = useRoute<FilterRoute>().params;
  const isRegistered = useIsUserRegistered();
  const { filter, includePreferenceFilter, numberOfFiltersEnabled, ...filters } =
    useProductFilterContext();
  const { beginFilter, changeFilter, clearFilters } = filters;
  // One search serves both the rows and the button at the bottom, so they speak of the same
  // results.
  const search = usePendingSearch({ searchTerm, inActions });
  const { facets, bioFacet, isLoading } = search;

  // A layout effect, so that the first paint already follows beginFilter. It runs again if
  // beginFilter changes identity, so the context has to keep that function stable. Its return
  // value goes to React as the cleanup of the effect.
  useLayoutEffect(() => beginFilter(), [beginFilter]);
  useNavHeader(
    useMemo(() => {
      // With two filters enabled the label ends in "(2)"; with none it stands alone and the button
      // is disabled. The memo gives the header a new object only when the count, the translation
      // or clearFilters changes.
      const reset = t('dkm:Stores.Assortment.Search.Filter.NavButton.Reset');
      return {
        title: t('dkm:Stores.Assortment.Search.Filter.Title'),
        navButtons: [
          {
            label: numberOfFiltersEnabled > 0 ? `${reset} (${numberOfFiltersEnabled})` : reset,
            disabled: numberOfFiltersEnabled === 0,
            action: clearFilters,
          },
        ],
      };
    }, [clearFilters, numberOfFiltersEnabled, t]),
  );

  // Copies the whole filter and turns one field, so the other choices survive. A field that was
  // never set counts as off: its first press makes it true.
  const invert = (field: 'isBio' | 'isInAction') =>
    changeFilter({ filter: { ...filter, [field]: !filter[field] } });
  // The count is added only once the bio facet is known. A facet without a count shows as (0).
  const bio = t('dkm:Stores.Assortment.Search.Filter.Bio.ListItem.Title');
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.rows} contentContainerStyle={COLUMN}>
        {isRegistered && (
          <FilterSwitchListItem
            title={t('dkm:Stores.Assortment.Search.Filter.FitLifestylePreferences.ListItem.Title')}
            switchValue={includePreferenceFilter}
            onChange={() => changeFilter({ includePreferenceFilter: !includePreferenceFilter })}
          />
        )}
        {isRegistered && !inActions && (
          <FilterSwitchListItem
            title={t('dkm:Stores.Assortment.Search.Filter.Promo.ListItem.Title')}
            switchValue={filter.isInAction ?? false}
            onChange={() => invert('isInAction')}
          />
        )}
        <FilterSwitchListItem
          title={bioFacet ? `${bio} (${bioFacet.count ?? 0})` : bio}
          switchValue={filter.isBio ?? false}
          onChange={() => invert('isBio')}
          containerStyle={styles.lastSwitch}
        />
        {isLoading && facets.length === 0 && <ListContentLoaders loaders={6} />}
        {facets.map((facet) => {
          // The first chosen value becomes the subtitle. One is enough, as the screen behind the
          // row stores a single value per facet; without a choice the row has no subtitle. That
          // screen receives the facet as it is now, through the route's params.
          const chosen = facet.children.find(({ value }) => isChosen(filter[facet.type], value));
          return (
            <FilterListItem
              key={facet.type}
              title={t(getFacetTitle(facet.type))}
              subtitle={chosen && getFacetName(facet, chosen)}
              onPress={() =>
                navigation.navigate('DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN', {
                  searchTerm,
                  inActions,
                  selectedFacet: facet,
                })
              }
            />
          );
        })}
      </ScrollView>
      <ShowResultsButton search={search} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  rows: { flex: 1 },
  lastSwitch: { marginBottom: metrics.gridSize },
}));
