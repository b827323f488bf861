import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { SortOption } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  PRODUCTS_BASE_SORTING_OPTIONS,
  PRODUCTS_SORTING_OPTIONS,
  SearchResults,
  useDKMInfiniteProductSearch,
  useProductFilterContext,
  useSortOrderBottomSheet,
} from '@/features/search';
import { DKMMaintenanceWrapper } from '@/features/shops';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useDkmListId } from '../../data/shoppingLists';
import type { ListableProduct } from '../../domain/listableProduct';
import { DKMProductSwapItem } from '../../tiles/DKMProductSwapItem';
import { NothingToSwapFor } from './NothingToSwapFor';
import { useSwapHeader } from './useSwapHeader';
import { useSwapListItem } from './useSwapListItem';

const useParameters = () =>
  useRoute<RouteProp<RouteParameters, 'DKM_PRODUCT_SWAP_SCREEN'>>().params;

/** Products of the main brand that could take the place of an item. */
export const DKMProductSwapScreen = () => (
  <ThemeProvider theme={useParameters().themeName ?? 'dkm'}>
    <DKMMaintenanceWrapper>
      <ProductSwap />
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

function ProductSwap() {
  const { item, showAvailabilityChannels, ...params } = useParameters();
  const { data: dkmListId } = useDkmListId();
  const listId = params.listId ?? dkmListId;
  const { findOnList, swap } = useSwapListItem({ listId });
  useSwapHeader(item);

  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet<SortOption>({
    productBaseSortOptions: PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: PRODUCTS_SORTING_OPTIONS,
  });
  const { sortOption, sortOrder, title, accessibilityLabel, accessibilityHint } = selectedSort;
  const { activeFilter, activeIncludePreferenceFilter } = useProductFilterContext();
  const search = useDKMInfiniteProductSearch({
    variables: {
      searchTerm: item.description,
      sortOption,
      sortOrder,
      includePreferenceFilter: activeIncludePreferenceFilter,
      filter: activeFilter,
    },
    tracking: { searchMethod: 'swap' },
  });

  const swapFor = useLatestCallback((product: ListableProduct) => swap(item, product));
  const find = useLatestCallback(findOnList);
  const renderProduct = useCallback(
    (
      product: ListableProduct &
        Pick<(typeof search.products)[number], 'ecoScoreLabel' | 'nutriScoreLabel'>,
    ) => (
      <DKMProductSwapItem
        product={product}
        onSwapButtonPress={() => swapFor(product)}
        ecoScoreLabel={sortOption === SortOption.EcoScore ? product.ecoScoreLabel : undefined}
        nutriScoreLabel={sortOption === SortOption.NutriScore ? product.nutriScoreLabel : undefined}
        existingShoppingListItem={find(product)}
        showAvailabilityChannels={showAvailabilityChannels}
      />
    ),
    [find, showAvailabilityChannels, sortOption, swapFor],
  );
  return (
    <SearchResults
      search={search}
      renderProduct={renderProduct}
      empty={<NothingToSwapFor />}
      buttonProps={{
        title,
        accessibilityLabel,
        accessibilityHint,
        onPress: () =>
          showSortOrderBottomSheet((method) =>
            Analytics.trackEvent({
              event_name: 'list sort',
              list_name: 'search results',
              list_id: listId,
              list_sort_method: method,
            }),
          ),
      }}
    />
  );
}
