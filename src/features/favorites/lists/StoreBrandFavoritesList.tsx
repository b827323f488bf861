import type { ComponentType } from 'react';
import type { FavoriteSortOption } from '@/api/schema';
import {
  DKMProductsList,
  RiloProductsList,
  type StoreBrandProductsListProps,
} from '@/features/lists';
import { ProductCountHeader } from '@/features/products';
import {
  FAVORITES_DKM_LIST_SORTING_OPTIONS,
  FAVORITES_LIST_SORTING_OPTIONS,
  type SortingOption,
  useSortOrderBottomSheet,
} from '@/features/search';
import { Analytics } from '@/identity/analytics/analytics';
import { FAVORITES_KEYS } from '../data/queryKeys';
import { useDKMSortedFavorites, useRiloSortedFavorites } from '../sorting/useSortedFavorites';
import { useFavoriteSortingOptionIndex } from '../state/useFavoriteSortingOptionIndex';
import { FavoriteListStates } from './FavoriteListStates';
import { useFreshOnFocus } from './useFreshOnFocus';

type Props = { collectionId?: string };

/** Favourites with the prices of the customer's store, in the order that they like best. */
export function DKMFavoritesList({ collectionId }: Props) {
  const { order, sortButton } = useFavoritesOrder(FAVORITES_DKM_LIST_SORTING_OPTIONS);
  const list = useDKMSortedFavorites({ collectionId, ...order });
  useFreshOnFocus(FAVORITES_KEYS.dkmFavoriteProducts({ collectionId }));
  return <SortedFavorites shop="DKM" {...{ list, order, sortButton }} List={DKMProductsList} />;
}

/** The same for the second brand. */
export function RiloFavoritesList({ collectionId }: Props) {
  const { order, sortButton } = useFavoritesOrder(FAVORITES_LIST_SORTING_OPTIONS);
  const list = useRiloSortedFavorites({ collectionId, ...order });
  useFreshOnFocus(FAVORITES_KEYS.riloFavoriteProducts({ collectionId }));
  return <SortedFavorites shop="Rilo" {...{ list, order, sortButton }} List={RiloProductsList} />;
}

/** The order that was chosen last, for either brand, and the button to choose another. */
function useFavoritesOrder(sortingOptions: readonly SortingOption<FavoriteSortOption>[]) {
  const { sortingFavoriteOptionIndex: stored, setFavoriteSortingOptionIndex } =
    useFavoriteSortingOptionIndex();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    sortingOptions,
    // A choice of an earlier version may not exist any more.
    sortingOptionIndex: sortingOptions[stored] ? stored : 0,
  });
  const { sortOption, sortOrder, index: _index, ...texts } = selectedSort;
  const onPress = () =>
    showSortOrderBottomSheet((chosen, index) => {
      setFavoriteSortingOptionIndex(index);
      Analytics.trackEvent({
        event_name: 'list sort',
        list_name: 'favorites',
        list_sort_method: chosen,
      });
    });
  return { order: { sortOption, sortOrder }, sortButton: { ...texts, onPress } };
}

type SortedFavoritesProps = ReturnType<typeof useFavoritesOrder> & {
  shop: 'DKM' | 'Rilo';
  list: ReturnType<typeof useDKMSortedFavorites> | ReturnType<typeof useRiloSortedFavorites>;
  List: ComponentType<StoreBrandProductsListProps>;
};

const TRACKING = { list: 'favorites' };

function SortedFavorites({ shop, list, order, sortButton, List }: SortedFavoritesProps) {
  const { favorites, total, isLoading, hasFailed, ...paging } = list;
  return (
    <FavoriteListStates
      shop={shop}
      isLoading={isLoading}
      hasFailed={hasFailed}
      isEmpty={favorites.length === 0}
      onRetry={paging.refetch}
    >
      <ProductCountHeader count={total} buttonProps={sortButton} />
      <List
        // Another order begins at the top.
        key={order.sortOption}
        data={favorites}
        tracking={TRACKING}
        refetch={paging.refetch}
        fetchNextPage={paging.fetchNextPage}
        isFetchingNextPage={paging.isFetchingNextPage}
      />
    </FavoriteListStates>
  );
}
