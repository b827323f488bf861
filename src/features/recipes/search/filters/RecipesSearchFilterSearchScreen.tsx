/*
 * Lists the facets by which recipes can be filtered, each with a summary of what is chosen in it.
 * Choices are held by useRecipesSearchFilters, shared with the subcategory screen, and
 * usePendingRecipes searches with the route's subject to give the facets and the button its
 * result. Pressing a facet opens its filters; the header button clears them all.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FilterListItem } from '@/ui/filters/FilterListItem';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { useRecipesSearchFilterTranslations } from '../../data/useRecipesSearchFilterTranslations';
import { getFilterSubtitle } from '../recipeFilters';
import { useRecipesSearchFilters } from '../useRecipesSearchFilters';
import { ShowRecipesButton } from './ShowRecipesButton';
import { usePendingRecipes } from './usePendingRecipes';

type FilterRoute = RouteProp<RouteParameters, 'RECIPES_SEARCH_FILTER_SEARCH_SCREEN'>;

/** What recipes can be told apart by. Nothing changes in the results until the customer asks for them. */
export function RecipesSearchFilterSearchScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // The subject is fixed at the moment the filters were opened.
  const subject = useRoute<FilterRoute>().params;
  // filters and its count are the choice in progress, unlike the activeFilters the results use.
  const { filters, numberOfFiltersEnabled, beginFilters, clearFilters } = useRecipesSearchFilters();
  const { filterTranslations } = useRecipesSearchFilterTranslations();
  const search = usePendingRecipes(subject);

  // Starts a round of choosing when the screen mounts. A layout effect runs before the display is
  // painted, so no choice left from an earlier round is seen first. It runs again if beginFilters
  // changes identity, which would restart the round midway, so that function must be stable.
  useLayoutEffect(() => beginFilters(), [beginFilters]);
  useNavHeader(
    useMemo(() => {
      // The count is added only when there is something to reset: with 3 filters the label ends in
      // "(3)", with 0 it stands alone and the button is disabled.
      const reset = t('Recipes.Search.Filter.NavButton.Reset');
      return {
        title: t('Recipes.Search.Filter.Title'),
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
  // Must come after all hooks, since React needs them called in the same order at every render.
  // Below it, loaders appear only while there are no facets yet; facets already there stay during
  // a new search. A facet without entries is shown disabled, as there would be nothing to choose.
  if (search.isError) return <FailureState onRetry={search.refetch} />;
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.rows} contentContainerStyle={styles.content}>
        {search.isLoading && search.facets.length === 0 && (
          <Offline.State>
            <ListContentLoaders loaders={4} />
          </Offline.State>
        )}
        {search.facets.map((facet) => (
          <FilterListItem
            key={facet.id}
            title={facet.label ?? ''}
            subtitle={getFilterSubtitle(facet, filters, filterTranslations) || undefined}
            disabled={!facet.entry?.length}
            onPress={() =>
              navigation.navigate('RECIPES_SEARCH_FILTER_SUBCATEGORY_SCREEN', {
                ...subject,
                selectedFilter: facet,
              })
            }
          />
        ))}
      </ScrollView>
      <ShowRecipesButton search={search} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  rows: { flex: 1 },
  content: { ...COLUMN, flexGrow: 1 },
}));
