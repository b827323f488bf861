/*
 * Lists the kinds of filter that a set of products offers. The two screens differ in the
 * parameters they read and the hook they call, one for a search term and one for a category; the
 * rest is shared. The facets come from the hook and the choices from the filter store, and a press
 * opens one facet on the subcategory screen. Calling the hook also writes total, loading state and
 * retry function to the store, from which the button below the screens lives.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView } from 'react-native';
import {
  getFilterName,
  usePektoProductFilterActions,
  usePektoProductFilters,
  usePektoProductNumberOfFiltersEnabled,
} from '@/features/ecommerce/storefront';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FilterListItem } from '@/ui/filters/FilterListItem';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { getFilterSubtitle } from './facetTexts';
import { usePektoAssortmentFilters, usePektoSearchFilters } from './useProductFacets';

/**
 * The parameters have no fallback here: opening the screen without them would throw while
 * destructuring.
 */
export function PektoProductFilterSearchScreen() {
  const { searchTerm } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_PRODUCT_FILTER_SEARCH_SCREEN'>>().params;
  return <PektoProductFilterContent {...usePektoSearchFilters({ searchTerm })} />;
}

export function PektoProductFilterAssortmentScreen() {
  const { categoryId, isIntermediateCategory } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_PRODUCT_FILTER_ASSORTMENT_SCREEN'>>().params;
  return (
    <PektoProductFilterContent
      {...usePektoAssortmentFilters({ categoryId, isIntermediateCategory })}
    />
  );
}

/** What the products can be told apart by. */
function PektoProductFilterContent({
  facets,
  isLoading,
  isError,
}: ReturnType<typeof usePektoSearchFilters>) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Keyed by the value of a facet, not by its name. A facet without choices gives an empty
  // subtitle, which is turned into undefined below.
  const filters = usePektoProductFilters();
  const count = usePektoProductNumberOfFiltersEnabled();
  const { clearFilters } = usePektoProductFilterActions();
  // Memoized so that the header gets a new object only when the count, the action or the
  // translation changes. With a count of 0 the label bears no number and the button is disabled;
  // with 2 the label is given that count.
  useNavHeader(
    useMemo(
      () => ({
        title: t('pekto:ProductSearch.Filter.Title'),
        navButtons: [
          {
            label:
              count > 0
                ? t('pekto:ProductSearch.Filter.NavButton.ResetFilters', { count })
                : t('pekto:ProductSearch.Filter.NavButton.Reset'),
            disabled: count === 0,
            action: clearFilters,
          },
        ],
      }),
      [clearFilters, count, t],
    ),
  );
  // Loaders and the error message show only while there are no facets. Since the queries keep
  // their previous data, the list stays in place while a new choice is being counted, and the
  // customer does not lose the row just used.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={COLUMN}>
      {isLoading && facets.length === 0 && <ListContentLoaders loaders={6} />}
      {isError && facets.length === 0 && (
        <EmptyState
          icon="FunctionalErrorCircle"
          title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessage')}
        />
      )}
      {facets.map((facet) => (
        <FilterListItem
          key={facet.value}
          title={getFilterName(facet.name ?? '')}
          subtitle={getFilterSubtitle(facet, filters[facet.value ?? '']) || undefined}
          onPress={() =>
            navigation.navigate('PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN', {
              selectedFilter: facet,
            })
          }
        />
      ))}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
