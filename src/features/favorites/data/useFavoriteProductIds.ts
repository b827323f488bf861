/*
 * Offers the numbers of all favourites from the shared query, under a telling name.
 */
import { nameData } from '@/app/cache/nameData';
import { selectFavoriteProductIds } from '../domain/favoriteIds';
import { useFavoriteProductIdsQuery } from './useFavoriteProductIdsQuery';

const NONE: string[] = [];

export function useFavoriteProductIds() {
  return nameData(useFavoriteProductIdsQuery(selectFavoriteProductIds), 'favoriteProductIds', NONE);
}
