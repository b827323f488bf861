import { useEffect } from 'react';
import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { type GetShoppingListsQuery, ListSubTypeV2 } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { getNextPageParam, type PageParam } from '@/app/cache/getNextPageParam';
import { DEFAULT_NOTIFY_ON_CHANGE_PROPS } from '@/app/cache/notifyOnChangeProps';
import {
  type CreateInfiniteQueryOptions,
  useCreateInfiniteQuery,
} from '@/app/cache/useCreateInfiniteQuery';
import { MAX_GCTIME, TIME_TWO_WEEKS } from '@/app/configuration/appConstants';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { SHOPPINGLISTS_PAGESIZE } from '../domain/limits';
import type { ShoppingListSummary } from '../domain/listTypes';
import { getShoppingListsDocument } from '../operations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

type Pages = InfiniteData<GetShoppingListsQuery>;

export type ShoppingListsOptions<Selected> = {
  /** Takes the place of the accessor's own choice. */
  select?: (pages: Pages) => Selected;
  /** A failure is told to the customer. */
  withUserFeedback?: boolean;
  options?: Partial<
    Pick<
      CreateInfiniteQueryOptions<
        GetShoppingListsQuery,
        { limit: number },
        Selected,
        PageParam | undefined
      >,
      'enabled' | 'notifyOnChangeProps' | 'refetchOnMount' | 'staleTime'
    >
  >;
};

const VARIABLES = { limit: SHOPPINGLISTS_PAGESIZE };

/** All lists of the customer, 25 at a time. Everybody reads the same entry of the cache. */
export function useSelectShoppingLists<Selected = Pages>({
  select,
  withUserFeedback = false,
  options,
}: ShoppingListsOptions<Selected> = {}) {
  return useCreateInfiniteQuery<
    GetShoppingListsQuery,
    { limit: number },
    Selected,
    PageParam | undefined
  >({
    document: getShoppingListsDocument,
    queryKey: SHOPPINGLISTS_KEYS.shoppinglists,
    variables: VARIABLES,
    initialPageParam: undefined,
    getNextPageParam: ({ lists }) =>
      getNextPageParam(lists?.pageInfo.total, SHOPPINGLISTS_PAGESIZE, lists?.pageInfo.page),
    gcTime: MAX_GCTIME,
    meta: { error: new APIError({ withUserFeedback }), keepFor: TIME_TWO_WEEKS },
    select,
    ...options,
  });
}

const selectLists = ({ pages }: Pages): ShoppingListSummary[] =>
  pages.flatMap(({ lists }) => lists?.nodes ?? []);

/** A hook for one choice from the lists. */
const select =
  <Default>(choose: (pages: Pages) => Default) =>
  <Selected = Default>(options?: ShoppingListsOptions<Selected>) =>
    useSelectShoppingLists({ select: choose as unknown as (pages: Pages) => Selected, ...options });

export const useShoppingLists = select(selectLists);

type Pageable = Pick<
  UseInfiniteQueryResult,
  'fetchNextPage' | 'hasNextPage' | 'isFetchingNextPage' | 'isFetchNextPageError'
>;

/** Goes on to the last page for as long as something is looked for. */
function useFurtherPages(isNeeded: boolean, lists: Pageable) {
  const { hasNextPage, fetchNextPage, isFetchingNextPage, isFetchNextPageError } = lists;
  const isNext = isNeeded && hasNextPage && !isFetchingNextPage && !isFetchNextPageError;
  useEffect(() => {
    // Others look for it too: the page that is on its way will do for all.
    if (isNext) void fetchNextPage({ cancelRefetch: false });
  }, [isNext, fetchNextPage]);
}

/** For a choice among all lists, however many there are. */
export function useAllShoppingLists() {
  const lists = useShoppingLists();
  useFurtherPages(true, lists);
  return lists;
}

/** Holds for customers without an account only: ask whether this one is registered first. */
export const useHasReachedMaxUnregisteredLists = select(
  (pages) =>
    selectLists(pages).filter(({ subType }) => subType === ListSubTypeV2.Transversal).length >=
    RemoteConfig.getValue('maxShoppingLists').asNumber(),
);

/** For who only waits for the lists. */
export const useShoppingListsState = <Selected = Pages>({
  options,
  ...rest
}: ShoppingListsOptions<Selected> = {}) =>
  useSelectShoppingLists({
    ...rest,
    options: { notifyOnChangeProps: [...DEFAULT_NOTIFY_ON_CHANGE_PROPS], ...options },
  });

/**
 * A customer has one list of each brand at most; it is there once a store of the brand was chosen. Who has many lists
 * and hasn't used this one lately finds it on a later page.
 */
const selectOfBrand = <Default>(
  subType: ListSubTypeV2,
  choose: (list: ShoppingListSummary) => Default,
) => {
  const selectFromBrand = (pages: Pages) => {
    const list = selectLists(pages).find((each) => each.subType === subType);
    return list && choose(list);
  };
  return <Selected = Default | undefined>(options?: ShoppingListsOptions<Selected>) => {
    const result = useSelectShoppingLists({
      select: selectFromBrand as unknown as (pages: Pages) => Selected,
      ...options,
    });
    const isFurtherDown = result.data === undefined && result.hasNextPage;
    useFurtherPages(isFurtherDown, result);
    return isFurtherDown ? { ...result, isLoading: result.isFetchingNextPage } : result;
  };
};

const getId = ({ id }: ShoppingListSummary) => id;
const getTotalItems = ({ totalItems }: ShoppingListSummary) => totalItems;
const getList = (list: ShoppingListSummary) => list;

export const useDkmList = selectOfBrand(ListSubTypeV2.Dkm, getList);
export const useDkmListId = selectOfBrand(ListSubTypeV2.Dkm, getId);
export const useDkmListTotalItems = selectOfBrand(ListSubTypeV2.Dkm, getTotalItems);

export const useRiloList = selectOfBrand(ListSubTypeV2.Rilo, getList);
export const useRiloListId = selectOfBrand(ListSubTypeV2.Rilo, getId);
export const useRiloListTotalItems = selectOfBrand(ListSubTypeV2.Rilo, getTotalItems);
