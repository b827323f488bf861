/*
 * Loads lists of recipes page by page and hands them out as one flat list with its filters, its
 * total and the state of loading. The cache keeps the pages as they came; `select` flattens them
 * for the hook's result. That result can be spread and read at once, since empty lists stand in
 * until there is data.
 */
import type { InfiniteData, PlaceholderDataFunction } from '@tanstack/react-query';
import type {
  RecipesSearchByKeywordQuery,
  RecipesSearchByKeywordQueryVariables,
} from '@/api/schema';
import type { Condition } from '@/app/cache/answer';
import { getNextPageParam, type PageParam } from '@/app/cache/getNextPageParam';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { DEFAULT_PAGE_SIZE, TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { recipesSearchByKeywordDocument } from '../operations';
import { RECIPES_SEARCH_KEYS } from './queryKeys';

type Pages = InfiniteData<RecipesSearchByKeywordQuery, PageParam | undefined>;

/**
 * Filters and total come from the first page alone, so they hold still while further pages are
 * added. A page without an answer adds no recipes.
 */
const select = ({ pages }: Pick<Pages, 'pages'>) => ({
  recipes: pages.flatMap((page) => page.recipesSearchByKeyword?.nodes ?? []),
  availableFilters: pages[0]?.recipesSearchByKeyword?.availableFilters ?? [],
  total: pages[0]?.recipesSearchByKeyword?.pageInfo?.total ?? 0,
});

export type RecipesSearch = ReturnType<typeof useRecipesSearchByKeyword>;

type Options = {
  enabled?: Condition;
  /** What stands there while a changed search is on its way. */
  placeholderData?: PlaceholderDataFunction<Pages>;
};

/**
 * One constant object, so that the lists keep their identity from render to render while there is
 * no data.
 */
const NOTHING: ReturnType<typeof select> = { recipes: [], availableFilters: [], total: 0 };

/** Every list of recipes: found by words and filters, the latest ones, or those of some ids. */
export function useRecipesSearchByKeyword(
  variables: RecipesSearchByKeywordQueryVariables,
  { enabled = true, placeholderData }: Options = {},
) {
  const query = useCreateInfiniteQuery<
    RecipesSearchByKeywordQuery,
    RecipesSearchByKeywordQueryVariables,
    ReturnType<typeof select>,
    PageParam | undefined
  >({
    document: recipesSearchByKeywordDocument,
    queryKey: RECIPES_SEARCH_KEYS.recipesSearchByKeyword,
    variables,
    enabled,
    initialPageParam: undefined,
    getNextPageParam({ recipesSearchByKeyword }) {
      const { total, page } = recipesSearchByKeyword?.pageInfo ?? {};
      // A search without a limit of its own is counted in pages of the default size.
      return getNextPageParam(total, variables.limit ?? DEFAULT_PAGE_SIZE, page);
    },
    staleTime: TIME_ONE_HOUR,
    select,
    placeholderData,
  });
  const { data = NOTHING, hasNextPage, fetchNextPage } = query;
  // `isError` holds only while there is nothing to show. When a further page fails, the recipes
  // stay and `isNextPageError` tells of it.
  return {
    ...data,
    fetchNextPage() {
      // Lists may ask several times near their end. With `cancelRefetch: false`, a call during a
      // running fetch leaves that one alone instead of starting it anew.
      if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
    },
    isFetchingNextPage: query.isFetchingNextPage,
    isNextPageError: query.isFetchNextPageError,
    isLoading: query.isLoading,
    /** There is no answer yet, be it for want of a connection. */
    isPending: query.isPending && !query.isLoadingError,
    isPlaceholderData: query.isPlaceholderData,
    isError: query.isLoadingError,
    isRefetching: query.isRefetching,
    refetch: query.refetch,
  };
}
