/*
 * Loads favourites page by page, for all shops together or for one brand's store. The three
 * exported hooks work out their variables and whether a request may go out; useFavoritePages makes
 * one infinite query of that and flattens its pages into a list with a total. getList evens out
 * that each answer keeps its list under a different field. useFirstPageOnly shortens cached lists
 * that nobody is showing, and has to run before the query reads the cache.
 */
import { type InfiniteData, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import {
  EnsignCountryCode,
  type FavoriteSortOption,
  type GetDkmFavoriteProductsQuery,
  type GetFavoritesQuery,
  type GetRiloFavoriteProductsQuery,
  type SortOrder,
} from '@/api/schema';
import { whenKnown } from '@/app/cache/answer';
import { getNextPageParam, type PageParam } from '@/app/cache/getNextPageParam';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import type { QueryVariables } from '@/app/cache/queryVariables';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import type { OperationDocument } from '@/app/cache/useRequest';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isDKMInMaintenanceMode,
  isRiloInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import {
  NO_STORE,
  useDKMPreferredStore,
  useRiloEnsign,
  useRiloPreferredStore,
} from '@/features/stores';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import {
  getDKMFavoriteProductsDocument,
  getFavoritesDocument,
  getRiloFavoriteProductsDocument,
} from '../operations';
import { FAVORITES_KEYS } from './queryKeys';

export type FavoriteListOptions = {
  enabled?: boolean;
  limit?: number;
  /** Without it: all favourites. */
  collectionId?: string;
  sortOption?: FavoriteSortOption;
  sortOrder?: SortOrder | null;
};

const FAVORITES_PAGE_SIZE = 50;

/** Favourites of all shops together. */
export function useFavorites({ enabled = true, ...options }: FavoriteListOptions = {}) {
  const { limit = FAVORITES_PAGE_SIZE, collectionId, sortOption, sortOrder } = options;
  const isRegistered = useIsUserRegistered();
  // Nothing here depends on a store, so the variables are passed as they are, and only
  // registration and the caller decide whether to ask.
  return useFavoritePages({
    document: getFavoritesDocument,
    createKey: FAVORITES_KEYS.favorites,
    limit,
    collectionId,
    variables: { limit, collectionId, sortOption, sortOrder },
    enabled: enabled && isRegistered,
    getList: (page: GetFavoritesQuery) => page.pagedFavoriteProducts,
  });
}

/** Favourites with the prices of the customer's store of the main brand. */
export function useDKMFavorites({ enabled = true, ...options }: FavoriteListOptions = {}) {
  const { limit = FAVORITES_PAGE_SIZE, collectionId, sortOption, sortOrder } = options;
  const { preferredStoreID } = useDKMPreferredStore();
  const isInMaintenance = useRemoteConfig(isDKMInMaintenanceMode);
  const isOn = useFeatureFlag('favorites');
  const isRegistered = useIsUserRegistered();
  // The store may not be known at once, so the variables are built from it in a callback. Its
  // default parameter sends NO_STORE when the ID arrives as undefined.
  return useFavoritePages({
    document: getDKMFavoriteProductsDocument,
    createKey: FAVORITES_KEYS.dkmFavoriteProducts,
    limit,
    collectionId,
    variables: whenKnown(preferredStoreID, (placeId = NO_STORE) => ({
      collectionId,
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      placeId,
      sortOrder,
      sortOption,
      limit,
    })),
    enabled: enabled && isOn && isRegistered && !isInMaintenance,
    getList: (page: GetDkmFavoriteProductsQuery) => page.dkmPaginatedFavoriteProducts,
  });
}

/** Favourites with the prices of the customer's store of the second brand. */
export function useRiloFavorites({ enabled = true, ...options }: FavoriteListOptions = {}) {
  const { limit = FAVORITES_PAGE_SIZE, collectionId, sortOption, sortOrder } = options;
  const { preferredStoreID } = useRiloPreferredStore();
  // Comes from a hook, where the main brand sends a fixed country code.
  const ensignCountryCode = useRiloEnsign();
  const isInMaintenance = useRemoteConfig(isRiloInMaintenanceMode);
  const isOn = useFeatureFlag('favorites');
  const isRegistered = useIsUserRegistered();
  return useFavoritePages({
    document: getRiloFavoriteProductsDocument,
    createKey: FAVORITES_KEYS.riloFavoriteProducts,
    limit,
    collectionId,
    variables: whenKnown(preferredStoreID, (placeId = NO_STORE) => ({
      collectionId,
      ensignCountryCode,
      placeId,
      sortOrder,
      sortOption,
      limit,
    })),
    enabled: enabled && isOn && isRegistered && !isInMaintenance,
    getList: (page: GetRiloFavoriteProductsQuery) => page.riloPaginatedFavoriteProducts,
  });
}

type List<Node> = {
  nodes?: readonly (Node | null)[] | null;
  pageInfo?: { page?: number | null; total?: number | null } | null;
} | null;

type Pages<Page, Variables, Node> = {
  document: OperationDocument<Page, Variables>;
  createKey: (variables?: object) => QueryKeyFor<InfiniteData<Page>>;
  /**
   * Has to equal the limit inside variables, because the next page is worked out from it.
   */
  limit: number;
  collectionId?: string;
  /** Prices depend on the store, so the request waits for it. */
  variables: QueryVariables<NoInfer<Variables>>;
  enabled: boolean;
  getList: (page: Page) => List<Node> | undefined;
};

function useFavoritePages<Page, Variables extends object, Node>({
  document,
  createKey,
  limit,
  collectionId,
  variables,
  enabled,
  getList,
}: Pages<Page, Variables, Node>) {
  // The key names only the collection, so lists of it in other sort orders are shortened too.
  useFirstPageOnly(createKey({ collectionId }));
  const query = useCreateInfiniteQuery<
    Page,
    Variables,
    { favorites: Node[]; total: number },
    PageParam | undefined
  >({
    document,
    queryKey: createKey as (variables?: Variables) => QueryKeyFor<InfiniteData<NoInfer<Page>>>,
    variables,
    enabled,
    initialPageParam: undefined,
    // Gets the page loaded last. An answer without a list counts as one without pageInfo, so total
    // and page are then passed on as undefined.
    getNextPageParam(page) {
      const { pageInfo } = getList(page) ?? {};
      return getNextPageParam(pageInfo?.total, limit, pageInfo?.page);
    },
    // The total is read from the first page only, as that one is there whenever there is data.
    // Null nodes are dropped, so the list can be shorter than the total even when all pages are
    // loaded.
    select: ({ pages }) => ({
      favorites: pages
        .flatMap((page) => getList(page)?.nodes ?? [])
        .filter((node) => node !== null),
      total: (pages[0] && getList(pages[0])?.pageInfo?.total) ?? 0,
    }),
  });
  const { data, hasNextPage, fetchNextPage } = query;
  const total = data?.total ?? 0;
  // fetchNextPage is undefined when there is nothing to fetch, so callers can test for it. A total
  // of 50 or less never offers it. With cancelRefetch false, a fetch under way is left to finish
  // instead of being cancelled for the next page.
  return {
    favorites: data?.favorites ?? (NONE as Node[]),
    total,
    refetch: query.refetch,
    isLoading: query.isLoading,
    /** Nothing is known; a later failure leaves what was shown. */
    hasFailed: query.isLoadingError,
    isFetchingNextPage: query.isFetchingNextPage,
    isNextPageError: query.isFetchNextPageError,
    fetchNextPage:
      total > FAVORITES_PAGE_SIZE && hasNextPage
        ? () => fetchNextPage({ cancelRefetch: false })
        : undefined,
  };
}

const NONE: never[] = [];

/** A list that is opened again begins with one page, so that not all that were once seen have to be fetched anew. */
function useFirstPageOnly(queryKey: readonly unknown[]) {
  const client = useQueryClient();
  // The state's initialiser serves to run this once per mount and during the first render; an
  // effect would come too late, after the long list had been read.
  useState(() => {
    const cache = client.getQueryCache();
    for (const query of cache.findAll({ queryKey })) {
      const data = query.state.data as InfiniteData<unknown> | undefined;
      // Lists with an observer are left alone, as another mounted screen would lose the rows it is
      // showing.
      if (!data || data.pages.length < 2 || query.getObserversCount() > 0) continue;
      const { pages, pageParams } = data;
      // Pages and their parameters belong together by position, so both are cut to the same
      // length. Of 4 cached pages the first stays, and a refetch then asks for 1 page instead of
      // 4.
      query.setState({ data: { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) } });
    }
  });
}
