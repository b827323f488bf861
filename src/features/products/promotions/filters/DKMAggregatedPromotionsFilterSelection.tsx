/*
 * Lets the customer tick brands or categories, whichever the route's type names. Ticks go straight
 * into the pending filters of the store, and the rows come back from there as checked or not. The
 * facets come from one of two queries, depending on whether categories narrow the brands. Nothing
 * here touches the active filters.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { isEmptyArray, isNonEmptyArray } from '@/app/helpers/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { FilterCheckboxListItem } from '@/ui/filters/FilterCheckboxListItem';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useDKMAggregatedPromotionsFilterOptions } from '../data/useDKMAggregatedPromotionsFilterOptions';
import { useDKMAggregatedPromotionsFilters } from '../data/useDKMAggregatedPromotionsFilters';
import {
  toggleFilter,
  useDkmPromotionsActiveFiltersActions,
  useDkmPromotionsFilters,
} from './filterStore';

type SelectionRoute = RouteProp<RouteParameters, 'DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION'>;

/** The brands or the categories to choose from. */
export function DKMAggregatedPromotionsFilterSelection() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { type } = useRoute<SelectionRoute>().params;
  const filter = useDkmPromotionsFilters();
  // The same type is the key into the chosen filter, into the facets of both queries and into the
  // clearing action, so their names must stay equal.
  const chosen = filter[type];
  const { clearFiltersByType, setFilters } = useDkmPromotionsActiveFiltersActions();
  const isNothingChosen = isEmptyArray(chosen);
  // The memo keeps the header options the same object until one of its dependencies changes, for
  // instance when the first tick enables the clear button.
  useNavHeader(
    useMemo(
      () => ({
        title: t(
          type === 'brands'
            ? 'dkm:Stores.PromotionsFilter.BrandsFilter.Title'
            : 'dkm:Stores.PromotionsFilter.CategoriesFilter.Title',
        ),
        backButtonIcon: 'FunctionalClose' as const,
        onBackPress: navigation.goBack,
        navButtons: [
          {
            label: t('dkm:Stores.PromotionsFilter.Header.NavButton'),
            disabled: isNothingChosen,
            // Empties this type and leaves the other as it is.
            action: () => clearFiltersByType(type),
          },
        ],
      }),
      [clearFiltersByType, isNothingChosen, navigation, t, type],
    ),
  );

  // Both hooks run on each render, since hooks can't be called conditionally; the choice between
  // their answers comes after.
  const all = useDKMAggregatedPromotionsFilterOptions();
  const left = useDKMAggregatedPromotionsFilters({ filter });
  // With a category only its brands can be chosen.
  const isNarrowed = type === 'brands' && isNonEmptyArray(filter.categories);
  // With categories ['1'] the brands come from left; the categories themselves come from all, so a
  // second one can still be ticked.
  const { [type]: facets, isLoading, isError, refetch } = isNarrowed ? left : all;
  // Spinner and failure are for an empty list. Rows that are already there stay on screen while
  // loading or after an error.
  if (isLoading && isEmptyArray(facets)) return <ActivityIndicator />;
  if (isError && isEmptyArray(facets)) return <FailureState onRetry={refetch} />;
  // The facets can stay the same when a tick changes, so extraData is what tells the list to draw
  // its rows again.
  return (
    <KeyboardAwareFlashList
      data={facets}
      extraData={chosen}
      keyExtractor={({ value }) => value}
      renderItem={({ item: { name, value, count } }) => (
        <FilterCheckboxListItem
          label={`${name ?? ''} (${count ?? 0})`}
          accessibilityLabel={name ?? ''}
          isChecked={chosen.includes(value)}
          onPress={() => setFilters((filters) => toggleFilter(filters, type, value))}
        />
      )}
    />
  );
}
