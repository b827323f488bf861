import { selectIsFavoriteProduct } from '../domain/favoriteIds';
import { useFavoriteProductIdsQuery } from './useFavoriteProductIdsQuery';

/** A tile is drawn again only when its own heart changes. */
export function useIsFavoriteProduct(technicalArticleNumber?: string | null) {
  const { data = false, ...query } = useFavoriteProductIdsQuery(
    selectIsFavoriteProduct(technicalArticleNumber),
  );
  return { ...query, isFavoriteProduct: data };
}
