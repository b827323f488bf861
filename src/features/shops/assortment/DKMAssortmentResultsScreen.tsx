import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { SortOption } from '@/api/schema/enums';
import { DKMProductsListItem, type ListableProduct, useDkmListId } from '@/features/lists';
import { DkmTransversalYeltoBasicProduct, trackDKMProductClickEvent } from '@/features/products';
import {
  PRODUCTS_BASE_SORTING_OPTIONS,
  PRODUCTS_SORTING_OPTIONS,
  SearchResults,
  useSortOrderBottomSheet,
} from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { getPageName } from '@/navigation/pageName';
import type { RouteParameters } from '@/navigation/routeParameters';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { useDKMInfiniteProductsByCategory } from './productsByCategory';

const TRACKING = { list: 'assortment overview' };

/** What the main brand sells in one category. */
export function DKMAssortmentResultsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { id, name } =
    useRoute<RouteProp<RouteParameters, 'DKM_ASSORTMENT_RESULTS_SCREEN'>>().params;
  useNavTitle(name ?? '');
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    productBaseSortOptions: PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: PRODUCTS_SORTING_OPTIONS,
  });
  const { sortOption, sortOrder, index: _index, ...sortButton } = selectedSort;
  const { data: listId } = useDkmListId();
  const search = useDKMInfiniteProductsByCategory({ categoryId: id, sortOption, sortOrder });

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
    <Offline.State>
      <SearchResults
        search={search}
        renderProduct={renderProduct}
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
        empty={
          <EmptyState
            icon="FunctionalSearchQuestion"
            title={t('dkm:Stores.Assortment.EmptyState.HeroMessage')}
            body={t('dkm:Stores.Assortment.EmptyState.BodyCopy')}
          />
        }
      />
    </Offline.State>
  );
}
