import { selectFavoriteProductIds } from '../domain/favoriteIds';
import { useFavoriteProductIdsQuery } from './useFavoriteProductIdsQuery';

const NONE: string[] = [];

export function useFavoriteProductIds() {
  const { data = NONE, ...query } = useFavoriteProductIdsQuery(selectFavoriteProductIds);
  return { ...query, favoriteProductIds: data };
}
