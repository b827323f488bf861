/*
 * Draws the favourites of all shops as one endless list, with a count above and a footer for the
 * next page. useFavorites supplies rows and paging, FavoriteListStates decides whether the list is
 * shown at all, and pulling down fetches again.
 */
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { TRANSVERSAL_LIST_ITEM_HEIGHT } from '@/features/lists';
import { ProductCountHeader } from '@/features/products';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { KEEP_SCROLL_OFFSET } from '@/ui/keyboard/scrollSettings';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { FAVORITES_KEYS } from '../data/queryKeys';
import { useFavorites } from '../data/useFavoriteLists';
import { AllFavoritesListItem } from './AllFavoritesListItem';
import { FavoriteListStates } from './FavoriteListStates';
import { useFreshOnFocus } from './useFreshOnFocus';

/** Favourites of all shops together. */
export function AllFavoritesList({ collectionId }: { collectionId?: string }) {
  const { isInternetReachable } = useInternetStatus();
  const { favorites, total, refetch, isLoading, hasFailed, ...next } = useFavorites({
    collectionId,
  });
  // The key holds only the collection, not the limit that the request also carries, so it is meant
  // to match by part.
  useFreshOnFocus(FAVORITES_KEYS.favorites({ collectionId }));
  return (
    <FavoriteListStates
      shop="All"
      isLoading={isLoading}
      hasFailed={hasFailed}
      isEmpty={favorites.length === 0}
      onRetry={refetch}
    >
      <ProductCountHeader count={total} />
      <KeyboardAwareFlashList
        data={favorites}
        keyExtractor={(item) => item.technicalArticleNumber ?? ''}
        renderItem={({ item, index }) => <AllFavoritesListItem item={item} index={index} />}
        estimatedItemSize={TRANSVERSAL_LIST_ITEM_HEIGHT}
        maintainVisibleContentPosition={KEEP_SCROLL_OFFSET}
        onEndReached={() => {
          // The end can be reached repeatedly while a page is loading. After a failed page
          // scrolling doesn't ask again; the footer's retry does. fetchNextPage is undefined once
          // nothing is left.
          if (!next.isFetchingNextPage && !next.isNextPageError) void next.fetchNextPage?.();
        }}
        refreshControl={<RefreshControl enabled={isInternetReachable} onRefresh={refetch} />}
        ListFooterComponent={
          <NextPageFooter
            isFetching={next.isFetchingNextPage}
            hasFailed={next.isNextPageError}
            onRetry={next.fetchNextPage}
          />
        }
      />
    </FavoriteListStates>
  );
}
