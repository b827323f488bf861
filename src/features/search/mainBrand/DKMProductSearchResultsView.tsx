import { useNavigation } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { DKMProductsListItem, type ListableProduct, useDkmListId } from '@/features/lists';
import { DkmTransversalYeltoBasicProduct, trackDKMProductClickEvent } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { Profiler } from '@/identity/tracing/Profiler';
import { getPageName } from '@/navigation/pageName';
import { makeTestID } from '@/app/testing/testId';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { SearchResults } from '../results/SearchResults';
import type { SearchTracking } from '../results/useTrackProductSearch';
import { PRODUCTS_BASE_SORTING_OPTIONS, PRODUCTS_SORTING_OPTIONS } from '../sorting/sortingOptions';
import { useSortOrderBottomSheet } from '../sorting/useSortOrderBottomSheet';
import { GenericTermListItem } from '../termItem/GenericTermListItem';
import { useSearchResultsScreenData } from './useSearchResultsScreenData';

type DKMProductSearchResultsViewProps = SearchTracking & {
  searchTerm: string;
  /** Products in promotion only. */
  inActions?: boolean;
  /** The customer searches all brands, and fills no list of this one. */
  isTransversalSearch?: boolean;
};

const TRACKING = { list: 'search results' };

/** What the main brand has found. */
export const DKMProductSearchResultsView = memo(function DKMProductSearchResultsView({
  searchTerm,
  inActions,
  isTransversalSearch = false,
  ...tracking
}: DKMProductSearchResultsViewProps) {
  const navigation = useNavigation();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    productBaseSortOptions: PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: PRODUCTS_SORTING_OPTIONS,
  });
  const { sortOption, sortOrder, index: _index, ...sortButton } = selectedSort;
  const { data: listId } = useDkmListId();
  const search = useSearchResultsScreenData({
    ...tracking,
    searchTerm,
    sortOption,
    sortOrder,
    inActions,
    isFilterOffered: !isTransversalSearch,
  });
  const { products, isLoading } = search;

  const openProduct = useCallback(
    ({ product, index }: { product: ListableProduct; index: number }) => {
      trackDKMProductClickEvent({ ...TRACKING, position: index + 1, product });
      navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
        product: DkmTransversalYeltoBasicProduct.fromProductItem(product),
        trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', product.name),
      });
    },
    [navigation],
  );
  const renderProduct = useCallback(
    (product: ListableProduct, index: number) =>
      listId ? (
        <DKMProductsListItem
          product={product}
          index={index}
          listId={listId}
          onItemPress={openProduct}
          tracking={TRACKING}
          showEcoScoreLabel={sortOption === SortOption.EcoScore}
          showNutriScoreLabel={sortOption === SortOption.NutriScore}
        />
      ) : null,
    [listId, openProduct, sortOption],
  );
  return (
    <Profiler
      name="DKM_PRODUCT_SEARCH_RESULTS_VIEW"
      interactive={!isLoading}
      updateProps={{ isLoading, products, listId }}
    >
      <SearchResults
        search={search}
        renderProduct={renderProduct}
        termItem={
          <GenericTermListItem
            searchValue={searchTerm}
            listId={listId}
            listSubType={ListSubTypeV2.Dkm}
          />
        }
        buttonProps={{
          ...sortButton,
          onPress: () =>
            showSortOrderBottomSheet((picked) =>
              Analytics.trackEvent({
                event_name: 'list sort',
                list_name: 'search results',
                list_sort_method: picked,
              }),
            ),
        }}
        empty={<NothingFound showBanner={!isTransversalSearch} />}
      />
    </Profiler>
  );
});

function NothingFound({ showBanner }: { showBanner: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <EmptyState
      title={t('dkm:Stores.Assortment.Search.EmptyState.HeroMessage')}
      body={t('dkm:Stores.Assortment.Search.EmptyState.BodyCopy')}
    >
      <Button.Tertiary
        title={t('dkm:Stores.Assortment.Search.EmptyState.SecondaryButton')}
        testID={makeTestID('searchAssortmentButton')}
        onPress={() =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_DKM_ASSORTMENT_NAVIGATOR',
            params: { screen: 'DKM_ASSORTMENT_SCREEN', showBanner },
          })
        }
      />
    </EmptyState>
  );
}
