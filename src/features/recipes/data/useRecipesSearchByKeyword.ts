import type { InfiniteData } from '@tanstack/react-query';
import type {
  RecipesSearchByKeywordQuery,
  RecipesSearchByKeywordQueryVariables,
} from '@/api/schema';
import { getNextPageParam, type PageParam } from '@/app/cache/getNextPageParam';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { DEFAULT_PAGE_SIZE, TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { recipesSearchByKeywordDocument } from '../operations';
import { RECIPES_LISTS_KEYS } from './queryKeys';

type Pages = InfiniteData<RecipesSearchByKeywordQuery>;

const select = ({ pages }: Pages) => ({
  recipes: pages.flatMap((page) => page.recipesSearchByKeyword?.nodes ?? []),
  availableFilters: pages[0]?.recipesSearchByKeyword?.availableFilters ?? [],
  total: pages[0]?.recipesSearchByKeyword?.pageInfo?.total ?? 0,
});

const NOTHING: ReturnType<typeof select> = { recipes: [], availableFilters: [], total: 0 };

/** Every list of recipes: found by words and filters, the latest ones, or those of some ids. */
export function useRecipesSearchByKeyword(
  variables: RecipesSearchByKeywordQueryVariables,
  { enabled = true } = {},
) {
  const query = useCreateInfiniteQuery<
    RecipesSearchByKeywordQuery,
    RecipesSearchByKeywordQueryVariables,
    ReturnType<typeof select>,
    PageParam | undefined
  >({
    document: recipesSearchByKeywordDocument,
    queryKey: RECIPES_LISTS_KEYS.recipesSearchByKeyword,
    variables,
    enabled,
    initialPageParam: undefined,
    getNextPageParam({ recipesSearchByKeyword }) {
      const { total, page } = recipesSearchByKeyword?.pageInfo ?? {};
      return getNextPageParam(total, variables.limit ?? DEFAULT_PAGE_SIZE, page);
    },
    staleTime: TIME_ONE_HOUR,
    select,
  });
  const { data = NOTHING, hasNextPage, fetchNextPage } = query;
  return {
    ...data,
    fetchNextPage() {
      if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
    },
    isFetchingNextPage: query.isFetchingNextPage,
    isLoading: query.isLoading,
    isError: query.isLoadingError,
    isRefetching: query.isRefetching,
    refetch: query.refetch,
  };
}
