/*
 * Shows the filters of one facet as checkboxes with their counts. Rows come from the facet in the
 * route's parameters and counts from the pending search, so the rows keep their place while each
 * choice changes the numbers. Names come from a separate request for translations. Choices go into
 * the same shared filters the facet list reads, so its summaries agree when the customer goes
 * back.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FilterCheckboxListItem } from '@/ui/filters/FilterCheckboxListItem';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { FailureState } from '@/ui/states/FailureState';
import { useRecipesSearchFilterTranslations } from '../../data/useRecipesSearchFilterTranslations';
import { getTranslatedFilterName } from '../recipeFilters';
import { useRecipesSearchFilters } from '../useRecipesSearchFilters';
import { ShowRecipesButton } from './ShowRecipesButton';
import { usePendingRecipes } from './usePendingRecipes';

type FilterRoute = RouteProp<RouteParameters, 'RECIPES_SEARCH_FILTER_SUBCATEGORY_SCREEN'>;

/**
 * One shared array for a facet without choices, so its identity is the same at every render. It is
 * readonly because it must never be filled.
 */
const NONE: readonly string[] = [];

/** The filters of one facet, each with how many recipes it would leave. They stay while the counts change. */
export function RecipesSearchFilterSubcategoryScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Taking selectedFilter out leaves the plain subject, the same one the facet list searches with.
  const { selectedFilter, ...subject } = useRoute<FilterRoute>().params;
  const { id: facetId, label, entry } = selectedFilter;
  const { filters, setFilters } = useRecipesSearchFilters();
  // These loading and error flags concern the names only; the search brings its own.
  const { filterTranslations, isLoading, isError, refetch } = useRecipesSearchFilterTranslations();
  const search = usePendingRecipes(subject);
  const chosen = filters[facetId] ?? NONE;

  // A boolean, so the header is rebuilt when the first filter is chosen or the last removed, not
  // at every choice in between.
  const isUnset = chosen.length === 0;
  useNavHeader(
    useMemo(
      () => ({
        title: label ?? '',
        navButtons: [
          {
            label: t('Recipes.Search.Filter.NavButton.Reset'),
            disabled: isUnset,
            // An empty array counts as unset, just like a missing key. Only this facet is named,
            // unlike the reset on the previous screen.
            action: () => setFilters({ [facetId]: [] }),
          },
        ],
      }),
      [facetId, isUnset, label, setFilters, t],
    ),
  );

  // Without their names nobody can tell them apart.
  if (isError) return <FailureState onRetry={refetch} />;

  // A search that has failed counts nothing: what the screen came with stays.
  const facets = search.isError ? [selectedFilter] : search.facets;
  // Maps each filter's id to its count across all facets, so the search needn't return them in the
  // order of the rows. A missing count is read as 0.
  const counts = new Map(
    facets.flatMap((facet) => (facet.entry ?? []).map(({ id, count }) => [id, count ?? 0])),
  );
  // While the names load, there are as many loaders as there will be rows, so the page doesn't
  // change its length much.
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.rows} contentContainerStyle={COLUMN}>
        {isLoading && <ListContentLoaders loaders={entry?.length ?? 0} />}
        {!isLoading &&
          entry?.map(({ id }) => {
            const name = getTranslatedFilterName(filterTranslations, id) ?? '';
            // A filter absent from the answer leaves no recipes. If the route brought A and B and
            // the search returns only A with 12, the rows read 12 and 0, and B is disabled.
            const count = counts.get(id) ?? 0;
            // Pressing toggles this one id and passes on a new array, leaving the old one
            // unchanged. From [a, b], pressing a gives [b]; pressing it again gives [b, a].
            const isChecked = chosen.includes(id);
            return (
              <FilterCheckboxListItem
                key={id}
                label={`${name} (${count})`}
                accessibilityLabel={name}
                isChecked={isChecked}
                disabled={count === 0}
                onPress={() =>
                  setFilters({
                    [facetId]: isChecked ? chosen.filter((other) => other !== id) : [...chosen, id],
                  })
                }
              />
            );
          })}
      </ScrollView>
      <ShowRecipesButton search={search} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  rows: { flex: 1 },
}));
