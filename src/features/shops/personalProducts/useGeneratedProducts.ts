/*
 * Fetches one whole list for the customer's store and reduces the query to products, loading,
 * error and refetch. The caller brings the document, key and selector, and the store hook brings
 * the variables. The brand must be open and the caller's enabled must hold before the query starts
 * by itself.
 */
import type { EnsignCountryCode, ProductItemFragment } from '@/api/schema';
import type { APIError } from '@/app/cache/APIError';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import type { OperationDocument } from '@/app/cache/useRequest';
import { useStoreOfLists } from './useStoreOfLists';

type Store = { placeId: string; ensignCountryCode: EnsignCountryCode };

type Options<Data> = {
  document: OperationDocument<Data, Store>;
  /**
   * NoInfer gives the key no say in Data, which is inferred from the document and the selector.
   */
  queryKey: (variables?: Store) => QueryKeyFor<NoInfer<Data>>;
  /** Keep it the same: a new one makes a new list. */
  select: (answer: Data) => { nodes: ProductItemFragment[] } | null | undefined;
  enabled?: boolean;
  error?: APIError;
};

/**
 * Shared by all calls, so that an absent or null list doesn't give a new array on each render.
 */
const NONE: ProductItemFragment[] = [];

/** One of the lists that come whole. */
export function useGeneratedProducts<Data>({
  document,
  queryKey,
  select,
  enabled = true,
  error,
}: Options<Data>) {
  const { variables, isOpen } = useStoreOfLists();
  const query = useCreateQuery({
    document,
    queryKey,
    variables,
    select,
    enabled: isOpen && enabled,
    meta: { error },
  });
  return {
    products: query.data?.nodes ?? NONE,
    isLoading: query.isLoading,
    isError: query.isLoadingError,
    refetch: query.refetch,
  };
}
