/*
 * Combines the favourites of a brand with its product categories, so that sorting by category
 * yields headers between the products. In any other order the favourites pass through as the query
 * gave them.
 */
import { useMemo } from 'react';
import { FavoriteSortOption } from '@/api/schema/enums';
import { getCategoryIcon, ProductCategoryType, useProductCategories } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type FavoriteListOptions,
  useDKMFavorites,
  useRiloFavorites,
} from '../data/useFavoriteLists';
import { organizeProductsWithCategoryHeaders } from './organizeProductsWithCategoryHeaders';

export const useDKMSortedFavorites = (options: FavoriteListOptions) =>
  useGrouped(useDKMFavorites(options), ProductCategoryType.Dkm, options);

export const useRiloSortedFavorites = (options: FavoriteListOptions) =>
  useGrouped(useRiloFavorites(options), ProductCategoryType.Rilo, options);

type Product = { topCategoryId?: string | null; walkRouteSequenceNumber?: number | null };
type Favorites<Of> = { favorites: readonly Of[]; isLoading: boolean };

/** The server sorts, but only the app knows the headers between the categories. */
function useGrouped<Of extends Product, List extends Favorites<Of>>(
  list: List & Favorites<Of>,
  type: ProductCategoryType,
  { enabled, sortOption }: FavoriteListOptions,
) {
  const { t } = useTranslation();
  // Categories are loaded only for this order. An `enabled` left undefined counts as on, so only
  // an explicit false holds them back.
  const isByCategory = sortOption === FavoriteSortOption.Category;
  const categories = useProductCategories({ type, enabled: enabled !== false && isByCategory });
  const { rootCategories } = categories;
  const { favorites } = list;
  // Groups again only when an input changes, so the list gets the same array on other renders.
  const entries = useMemo(
    () =>
      isByCategory
        ? organizeProductsWithCategoryHeaders(rootCategories, favorites, {
            unsortedTitle: t('ShoppingList.Sorting.Unsorted'),
            getIcon: getCategoryIcon,
          })
        : favorites,
    [isByCategory, rootCategories, favorites, t],
  );
  // Replaces just these two fields; `total`, paging and failure stay those of the favourites.
  // Waiting for the categories too keeps products from standing under the unsorted title at first.
  return { ...list, favorites: entries, isLoading: list.isLoading || categories.isLoading };
}
