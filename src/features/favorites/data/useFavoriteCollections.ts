/*
 * Reads the customer's collections with their article numbers and turns the nullable answer into
 * plain objects. A collection without an ID is dropped, since nothing could refer to it.
 */
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getFavoriteCollectionsWithTechnicalArticleNumbersDocument } from '../operations';
import { FAVORITES_KEYS } from './queryKeys';

export type FavoriteCollection = {
  collectionId: string;
  name: string;
  itemCount: number;
  technicalArticleNumbers: readonly string[];
};

/**
 * One array for all renders, so that the fallback keeps its identity while there is no data.
 */
const NONE: FavoriteCollection[] = [];

/** The customer's collections, with the numbers of what is in them. */
export function useFavoriteCollectionsWithTechnicalArticleNumbers() {
  const { data, refetch, isLoading } = useCreateQuery({
    document: getFavoriteCollectionsWithTechnicalArticleNumbersDocument,
    queryKey: FAVORITES_KEYS.favoriteCollectionsWithTechnicalArticleNumbers,
    // itemCount is the server's figure, not the length of the filtered numbers, so the two can
    // differ.
    select: ({ favoriteCollections }) =>
      (favoriteCollections?.nodes ?? []).flatMap((node): FavoriteCollection[] =>
        node?.collectionId
          ? [
              {
                collectionId: node.collectionId,
                name: node.name ?? '',
                itemCount: node.itemCount ?? 0,
                technicalArticleNumbers: (node.technicalArticleNumbers ?? []).filter(
                  (number) => number !== null,
                ),
              },
            ]
          : [],
      ),
  });
  // isKnown tells an empty answer from none yet: both give an empty list.
  return { favoriteCollections: data ?? NONE, isKnown: data !== undefined, refetch, isLoading };
}

/**
 * Builds a new array at each call, so it shouldn't serve as an effect's dependency.
 */
export const useFavoriteCollectionNames = () =>
  useFavoriteCollectionsWithTechnicalArticleNumbers().favoriteCollections.map(({ name }) => name);
