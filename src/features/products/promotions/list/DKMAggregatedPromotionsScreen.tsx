/*
 * Shows a list of promotions with a sort button above it and a filter button in the navigation
 * header. The active filters live in a store that is read twice: by the results, which hand them
 * to the query, and by the header button, which shows how many are on. The sort order is held in
 * the screen itself and reaches the results as props. A change to either gives the query new
 * arguments and mounts a fresh list.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import type { AggregatedPromotionsSortOption } from '@/api/schema/enums';
import { isEmptyArray } from '@/app/helpers/lists';
import { PROMO_SORTING_OPTIONS, useSortOrderBottomSheet } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import { Offline } from '@/ui/states/Offline';
import { ProductsListContentLoader } from '../../components/tiles/ProductsListContentLoader';
import { useDKMAggregatedPromotionsAndProducts } from '../data/useDKMAggregatedPromotionsAndProducts';
import {
  getAmountOfFilters,
  useDkmPromotionsActiveFilters,
  useDkmPromotionsActiveFiltersActions,
} from '../filters/filterStore';
import { NoPromotions } from '../NoPromotions';
import { PromotionsFrame } from '../PromotionsFrame';
import { usePromotionsNavHeader } from '../usePromotionsNavHeader';
import { PromotionsList } from './PromotionsList';
import { getResultsTitle } from './resultsTitle';
import { mapToAggregatedPromotionsSort } from './sortOption';

/** "Most Purchased" */
const FIRST_SORTING = { sortingOptions: PROMO_SORTING_OPTIONS, sortingOptionIndex: 1 };

/** All promotions of the customer's main-brand store. */
export const DKMAggregatedPromotionsScreen = () => (
  <PromotionsFrame>
    <AllPromotions />
  </PromotionsFrame>
);

function AllPromotions() {
  const { styles } = useThemedStyles(themedStyles);
  // The effect below returns this function itself as its cleanup, so it runs on unmount and does
  // nothing on mount. It has to stay the same function between renders: a new one would make the
  // effect clean up and empty the filters in the middle of a visit.
  const { resetFilters } = useDkmPromotionsActiveFiltersActions();
  // Kept here, where it outlives a moment without connection.
  const sorting = useSortOrderBottomSheet(FIRST_SORTING);
  // Called outside Offline.State, so the header gets its title and button whether or not the
  // results are rendered.
  useFilterButton();
  // The next visit begins with everything, whichever way the customer leaves.
  useEffect(() => resetFilters, [resetFilters]);
  return (
    <View style={styles.screen}>
      <Offline.State>
        <Results {...sorting} />
      </Offline.State>
    </View>
  );
}

/**
 * Taken from the hook's return type, so that Results accepts just what is spread into it and
 * follows along when the hook changes.
 */
type Sorting = ReturnType<typeof useSortOrderBottomSheet<AggregatedPromotionsSortOption>>;

/**
 * Loading is tested before emptiness, or a query without an answer yet would be shown as having no
 * promotions. An error counts only when there are no items: if a refresh fails while rows are
 * there, the rows stay.
 */
function Results({ selectedSort, showSortOrderBottomSheet }: Sorting) {
  const filter = useDkmPromotionsActiveFilters();
  // The rest record keeps the paging flags together for the list's end handler and footer below.
  const { items, total, isLoading, isError, refetch, fetchNextPage, ...next } =
    useDKMAggregatedPromotionsAndProducts({
      filter,
      sortOption: mapToAggregatedPromotionsSort(selectedSort),
    });
  const { title, accessibilityLabel, accessibilityHint } = selectedSort;
  return (
    <>
      <UniversalSearchResultsHeader
        title={getResultsTitle(items, total)}
        titleTestID="promotionListItemsCountText"
        accessibilityLiveRegion="polite"
        buttonProps={{
          title,
          accessibilityLabel,
          accessibilityHint,
          // Wrapped so that the press event isn't passed on as an argument.
          onPress: () => showSortOrderBottomSheet(),
        }}
      />
      {isLoading ? (
        <ProductsListContentLoader withHeader={false} />
      ) : isEmptyArray(items) ? (
        <NoPromotions isError={isError} onRetry={refetch} />
      ) : (
        <PromotionsList
          // Other promotions, or another order, begin at the top.
          key={JSON.stringify([filter, selectedSort.sortOption, selectedSort.sortOrder])}
          data={items}
          testID="allPromotionsOverview"
          onEndReached={() => {
            // The end can be reached again while a page is still on its way, hence the first test.
            // After a failure scrolling asks for nothing more, and the footer's retry is what
            // starts the next attempt.
            if (!next.isFetchingNextPage && !next.isNextPageError) void fetchNextPage();
          }}
          refreshControl={<RefreshControl onRefresh={refetch} />}
          ListFooterComponent={
            <NextPageFooter
              isFetching={next.isFetchingNextPage}
              hasFailed={next.isNextPageError}
              onRetry={fetchNextPage}
            />
          }
        />
      )}
    </>
  );
}

/** In the header, with the number of filters that are on. */
function useFilterButton() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // With 3 filters on, the badge shows 3 and a screen reader gets "3". With 0 both values become
  // undefined, so no zero is shown or read out.
  const { total } = getAmountOfFilters(useDkmPromotionsActiveFilters());
  // Memoised because usePromotionsNavHeader works out the header again for each new record. The
  // total is among the dependencies, so the badge follows the filters.
  usePromotionsNavHeader(
    useMemo(
      () => ({
        title: t('dkm:Stores.PromotionsLanding.ScreenTitle'),
        navButtons: [
          {
            icon: 'FunctionalFilter' as const,
            iconColor: theme.colors.white,
            accessibilityLabel: t(
              'accessibility:Stores.DKM.PromotionsLanding.NavButtons.Filter.AccessibilityLabel',
            ),
            accessibilityValue: total > 0 ? { text: String(total) } : undefined,
            badgeValue: total || undefined,
            badgeStyle: styles.badge,
            badgeTextStyle: styles.badgeText,
            // Goes through two navigators: the modal one, the filter navigator within it, and
            // there the screen where a filter type is picked.
            action: () =>
              navigation.navigate('MODAL_NAVIGATOR', {
                screen: 'MODAL_DKM_PROMOTIONS_FILTER_NAVIGATOR',
                params: { screen: 'DKM_AGGREGATED_PROMOTIONS_FILTER_TYPE_SELECTION' },
              }),
          },
        ],
      }),
      [navigation, styles, t, theme, total],
    ),
  );
}

/**
 * The badge turns the header's default colours round: promotion colour on white.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  badge: { backgroundColor: colors.white },
  badgeText: { color: colors.colorPromo500 },
}));
