/*
 * Reads the customer's collections together with some of their products, as many as the limit asks
 * for, and flattens the nullable answer.
 */
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getFavoriteCollectionsWithProductsDocument } from '../operations';
import { FAVORITES_KEYS } from './queryKeys';

const NONE: never[] = [];

/** The customer's collections, with the pictures of their first products. */
export function useFavoriteCollectionsWithProducts({ limit }: { limit?: number } = {}) {
  const { data, refetch, isLoading, isLoadingError } = useCreateQuery({
    document: getFavoriteCollectionsWithProductsDocument,
    queryKey: FAVORITES_KEYS.favoriteCollectionsWithProducts,
    variables: { limit },
    // products has to come after the spread: it replaces the nested object of the same name with
    // its plain list of nodes.
    select: ({ favoriteCollections }) =>
      (favoriteCollections?.nodes ?? [])
        .filter((node) => node !== null)
        .map((node) => ({ ...node, products: node.products?.nodes ?? [] })),
  });
  return { favoriteCollections: data ?? NONE, refetch, isLoading, hasFailed: isLoadingError };
}
