import { createQueryKey } from '@/app/cache/queryKeys';

const inLanguage = (name: string) => createQueryKey({ name, languageAware: true });
const inLanguageWith = (name: string) => (variables?: object) =>
  createQueryKey({ name, languageAware: true, variables });

/** Called without variables, a key stands for every list of its kind. */
export const FAVORITES_KEYS = {
  favoriteIds: inLanguage('favoriteProductIds'),
  favorites: inLanguageWith('pagedFavoriteProducts'),
  dkmFavoriteProducts: inLanguageWith('dkmPaginatedFavoriteProducts'),
  riloFavoriteProducts: inLanguageWith('riloPaginatedFavoriteProducts'),
  pektoFavoriteProducts: inLanguageWith('pektoFavoriteProducts'),
  favoriteCollectionsWithProducts: inLanguageWith('favoriteCollectionsWithProducts'),
  favoriteCollectionsWithTechnicalArticleNumbers: inLanguage(
    'favoriteCollectionsWithTechnicalArticleNumbers',
  ),
};
