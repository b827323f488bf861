import { selectHasReachedMaxFavorites } from '../domain/favoriteIds';
import { useFavoriteProductIdsQuery } from './useFavoriteProductIdsQuery';

/** While the list isn't there yet, nothing is refused. */
export function useHasReachedMaxFavoritesLimit() {
  const { data: hasReachedMaxFavorites = false } = useFavoriteProductIdsQuery(
    selectHasReachedMaxFavorites,
  );
  return { hasReachedMaxFavorites };
}
