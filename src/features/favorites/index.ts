export { FavoriteProductButton } from '@/features/products';
export { FAVORITES_KEYS } from './data/queryKeys';
export { useFavoriteActions } from './useFavoriteActions';
export { useFavoriteProductIds } from './data/useFavoriteProductIds';
export { useIsFavoriteProduct } from './data/useIsFavoriteProduct';
export { isFavoriteProduct } from './domain/favoriteIds';
export type { FavoriteProduct } from './domain/favoriteProduct';
export { useFavoriteNavButton } from './useFavoriteNavButton';
