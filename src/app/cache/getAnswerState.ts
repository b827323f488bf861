import type { UseQueryResult } from '@tanstack/react-query';

type Query = Pick<
  UseQueryResult,
  | 'isFetching'
  | 'isLoading'
  | 'isLoadingError'
  | 'isPaused'
  | 'isPending'
  | 'isPlaceholderData'
  | 'refetch'
>;

/**
 * For a query that shows its previous answer meanwhile: whether the one that was asked for is on its way, or doesn't
 * come. Without a connection nothing is on its way.
 */
export function getAnswerState({ isPending, isPlaceholderData, refetch, ...query }: Query) {
  const isMissing = isPending || isPlaceholderData;
  return {
    isLoading: query.isLoading || (isMissing && query.isFetching),
    isError: query.isLoadingError || (isMissing && query.isPaused),
    refetch,
  };
}
