/*
 * Answers questions about the list of favourite numbers without touching the cache. Missing data
 * counts as an empty list.
 */
import type { GetFavoriteIdsQuery } from '@/api/schema';

/** The server refuses more favourites than this per customer. */
export const MAX_FAVORITES_COUNT = 3_500;

const nodesOf = (data?: GetFavoriteIdsQuery) => data?.favoriteProductIds?.nodes ?? [];

export const selectFavoriteProductIds = (data?: GetFavoriteIdsQuery): string[] =>
  nodesOf(data).flatMap((node) => node?.technicalArticleNumber ?? []);

/**
 * The check for a number must come first: a null node yields undefined, which would equal an
 * undefined number and mark the product.
 */
export const selectIsFavoriteProduct =
  (technicalArticleNumber?: string | null) =>
  (data?: GetFavoriteIdsQuery): boolean =>
    Boolean(technicalArticleNumber) &&
    nodesOf(data).some((node) => node?.technicalArticleNumber === technicalArticleNumber);

/**
 * True from exactly 3,500 entries on, false at 3,499.
 */
export const selectHasReachedMaxFavorites = (data?: GetFavoriteIdsQuery): boolean =>
  nodesOf(data).length >= MAX_FAVORITES_COUNT;

export const isFavoriteProduct = (favoriteProductIds: readonly string[], id?: string | null) =>
  Boolean(id) && favoriteProductIds.includes(id!);
