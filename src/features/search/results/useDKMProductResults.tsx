import { useCallback } from 'react';
import { SortOption } from '@/api/schema/enums';
import { DKMProductsListItem, type ListableProduct, useDkmListId } from '@/features/lists';
import { useOpenDKMProduct } from '@/features/products';
import { Analytics } from '@/identity/analytics/analytics';
import { PRODUCTS_BASE_SORTING_OPTIONS, PRODUCTS_SORTING_OPTIONS } from '../sorting/sortingOptions';
import { useSortOrderBottomSheet } from '../sorting/useSortOrderBottomSheet';

/**
 * What `SearchResults` needs to show products of the main brand: their order, and rows that work on the customer's
 * list. `tracking` says where they were found: keep it the same.
 */
export function useDKMProductResults(tracking: { list: string }) {
  const openProduct = useOpenDKMProduct(tracking);
  const { data: listId } = useDkmListId();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    productBaseSortOptions: PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: PRODUCTS_SORTING_OPTIONS,
  });
  const { sortOption, sortOrder, ...sortButton } = selectedSort;
  const renderProduct = useCallback(
    (product: ListableProduct, index: number) =>
      listId ? (
        <DKMProductsListItem
          product={product}
          index={index}
          listId={listId}
          onItemPress={openProduct}
          tracking={tracking}
          showEcoScoreLabel={sortOption === SortOption.EcoScore}
          showNutriScoreLabel={sortOption === SortOption.NutriScore}
        />
      ) : null,
    [listId, openProduct, sortOption, tracking],
  );
  const buttonProps = {
    ...sortButton,
    onPress: () =>
      showSortOrderBottomSheet((picked) =>
        Analytics.trackEvent({
          event_name: 'list sort',
          list_name: 'search results',
          list_sort_method: picked,
        }),
      ),
  };
  return { listId, sortOption, sortOrder, renderProduct, buttonProps };
}
