/*
 * Gives the favourites requests their cache keys, so that hooks that read a list and code that
 * refreshes it meet on the same one. A key carries a fixed name, is marked as language-aware and
 * is typed with the answer stored under it. Two entries are finished keys; the others are
 * functions that take variables.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type {
  GetDkmFavoriteProductsQuery,
  GetFavoriteCollectionsWithProductsQuery,
  GetFavoriteCollectionsWithTechnicalArticleNumbersQuery,
  GetFavoriteIdsQuery,
  GetFavoritesQuery,
  GetPektoFavoriteProductsQuery,
  GetRiloFavoriteProductsQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/**
 * The first call fixes the name and the answer's type, the second adds variables. Where the second
 * is made at once, as for favoriteIds, the entry is used without parentheses.
 */
const inLanguageWith =
  <Data>(name: string) =>
  (variables?: object) =>
    createQueryKey<Data>({ name, languageAware: true, variables });

/**
 * Called without variables, a key stands for every list of its kind. With an absent collection it stands for the lists
 * that are of none.
 */
export const FAVORITES_KEYS = {
  favoriteIds: inLanguageWith<GetFavoriteIdsQuery>('favoriteProductIds')(),
  favorites: inLanguageWith<InfiniteData<GetFavoritesQuery>>('pagedFavoriteProducts'),
  dkmFavoriteProducts: inLanguageWith<InfiniteData<GetDkmFavoriteProductsQuery>>(
    'dkmPaginatedFavoriteProducts',
  ),
  riloFavoriteProducts: inLanguageWith<InfiniteData<GetRiloFavoriteProductsQuery>>(
    'riloPaginatedFavoriteProducts',
  ),
  pektoFavoriteProducts: inLanguageWith<GetPektoFavoriteProductsQuery>('pektoFavoriteProducts'),
  favoriteCollectionsWithProducts: inLanguageWith<GetFavoriteCollectionsWithProductsQuery>(
    'favoriteCollectionsWithProducts',
  ),
  favoriteCollectionsWithTechnicalArticleNumbers:
    inLanguageWith<GetFavoriteCollectionsWithTechnicalArticleNumbersQuery>(
      'favoriteCollectionsWithTechnicalArticleNumbers',
    )(),
};
