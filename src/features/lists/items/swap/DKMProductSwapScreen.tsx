import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentProps, useCallback } from 'react';
import type { EcoScore, NutriScore } from '@/api/schema';
import { ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  PRODUCTS_BASE_SORTING_OPTIONS,
  PRODUCTS_SORTING_OPTIONS,
  RILO_PRODUCTS_BASE_SORTING_OPTIONS,
  RILO_PRODUCTS_SORTING_OPTIONS,
  SearchResults,
  useDKMInfiniteProductSearch,
  useProductFilterContext,
  useRiloInfiniteProductSearch,
  useSortOrderBottomSheet,
} from '@/features/search';
import { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from '@/features/shops';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useDkmListId } from '../../data/shoppingLists';
import type { ListableProduct } from '../../domain/listableProduct';
import { DKMProductSwapItem } from '../../tiles/DKMProductSwapItem';
import { NothingToSwapFor } from './NothingToSwapFor';
import { useSwapFilter, useSwapTitle } from './useSwapHeader';
import { useSwapListItem } from './useSwapListItem';

const useParameters = () =>
  useRoute<RouteProp<RouteParameters, 'DKM_PRODUCT_SWAP_SCREEN'>>().params;

/** Products that could take the place of an item: the main brand's, or the second's on its own list. */
export function DKMProductSwapScreen() {
  const { item, listSubType, themeName = 'dkm' } = useParameters();
  useSwapTitle(item);
  return listSubType === ListSubTypeV2.Rilo ? (
    <ThemeProvider theme="rilo">
      <RiloMaintenanceWrapper>
        <RiloProductSwap />
      </RiloMaintenanceWrapper>
    </ThemeProvider>
  ) : (
    <ThemeProvider theme={themeName}>
      <DKMMaintenanceWrapper>
        <DKMProductSwap />
      </DKMMaintenanceWrapper>
    </ThemeProvider>
  );
}

function DKMProductSwap() {
  const { item, ...params } = useParameters();
  const { data: dkmListId } = useDkmListId();
  useSwapFilter(item);
  const sort = useSortOrderBottomSheet<SortOption>({
    productBaseSortOptions: PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: PRODUCTS_SORTING_OPTIONS,
  });
  const { sortOption, sortOrder } = sort.selectedSort;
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
  return <Alternatives listId={params.listId ?? dkmListId} search={search} sort={sort} />;
}

const NO_FILTER = {};

function RiloProductSwap() {
  const { item, listId } = useParameters();
  const sort = useSortOrderBottomSheet<SortOption>({
    productBaseSortOptions: RILO_PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: RILO_PRODUCTS_SORTING_OPTIONS,
  });
  const { sortOption, sortOrder } = sort.selectedSort;
  const search = useRiloInfiniteProductSearch({
    variables: {
      searchTerm: item.description,
      sortOption,
      sortOrder,
      includePreferenceFilter: false,
      filter: NO_FILTER,
    },
  });
  return <Alternatives listId={listId} search={search} sort={sort} />;
}

type FoundProduct = ListableProduct & {
  ecoScoreLabel?: EcoScore | null;
  nutriScoreLabel?: NutriScore | null;
};
type AlternativesProps = {
  listId?: string;
  search: ComponentProps<typeof SearchResults<FoundProduct>>['search'];
  sort: ReturnType<typeof useSortOrderBottomSheet<SortOption>>;
};

function Alternatives({ listId, search, sort }: AlternativesProps) {
  const { item, showAvailabilityChannels } = useParameters();
  const { findOnList, swap } = useSwapListItem({ listId });
  const { sortOption, title, accessibilityLabel, accessibilityHint } = sort.selectedSort;

  const swapFor = useLatestCallback((product: ListableProduct) => swap(item, product));
  const find = useLatestCallback(findOnList);
  const renderProduct = useCallback(
    (product: FoundProduct) => (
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
          sort.showSortOrderBottomSheet((method) =>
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
