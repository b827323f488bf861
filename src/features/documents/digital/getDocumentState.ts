import type { UseQueryResult } from '@tanstack/react-query';
import { isBadRequestClientError } from '@/app/server/clientError';

type Query = Pick<UseQueryResult, 'error' | 'isLoading' | 'isLoadingError' | 'isRefetching'> & {
  refetch: UseQueryResult['refetch'];
};

export type DocumentState = ReturnType<typeof getDocumentState>;

/** How things stand with a list of documents. */
export const getDocumentState = ({ error, refetch, ...query }: Query) => ({
  isLoading: query.isLoading,
  isRefetching: query.isRefetching,
  /** There is nothing to show, and that doesn't mean that there is nothing. */
  isFailed: query.isLoadingError && !isBadRequestClientError(error),
  refetch: () => refetch({ cancelRefetch: false }),
});
