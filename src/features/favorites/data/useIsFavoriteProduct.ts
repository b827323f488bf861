import { nameData } from '@/app/cache/nameData';
import { selectIsFavoriteProduct } from '../domain/favoriteIds';
import { useFavoriteProductIdsQuery } from './useFavoriteProductIdsQuery';

/** A tile is drawn again only when its own heart changes. */
export function useIsFavoriteProduct(technicalArticleNumber?: string | null) {
  const query = useFavoriteProductIdsQuery(selectIsFavoriteProduct(technicalArticleNumber));
  return nameData(query, 'isFavoriteProduct', false);
}
