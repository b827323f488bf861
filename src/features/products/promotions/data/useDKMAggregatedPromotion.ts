/*
 * Loads a combined promotion for the customer's preferred store and joins the loaded pages into
 * one promotion with a single list of products.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type { GetDkmAggregatedPromotionQuery } from '@/api/schema';
import { EnsignCountryCode } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { mapAnswer } from '@/app/cache/answer';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { isNotNullish } from '@/app/helpers/values';
import { useDKMPreferredStore } from '@/features/stores';
import { getDKMAggregatedPromotionDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';

type Pages = InfiniteData<GetDkmAggregatedPromotionQuery>;

/** One promotion over several products, with those products, a page at a time. */
export function useDKMAggregatedPromotion({ promotionId }: { promotionId: string }) {
  const { preferredStoreID } = useDKMPreferredStore();
  // The place id is among the variables, so another store means another request. The first request
  // goes without a page number.
  const query = useCreateInfiniteQuery({
    document: getDKMAggregatedPromotionDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotion,
    variables: mapAnswer(preferredStoreID, (placeId) => ({
      placeId,
      promotionId,
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
    })),
    initialPageParam: undefined as { page: number } | undefined,
    getNextPageParam: ({ aggregatedPromotion }) => {
      const { nodes, pageInfo } = aggregatedPromotion?.products ?? {};
      // Here the server's size is the number of pages.
      const { page, size } = pageInfo ?? {};
      // Page 2 of 3 asks for page 3; page 3 of 3 gives undefined, which ends the paging. So does a
      // page without products.
      return isNonEmptyArray(nodes) && page && size && page < size ? { page: page + 1 } : undefined;
    },
    select: joinPages,
    meta: { error },
  });
  return {
    promotion: query.data,
    isLoading: query.isLoading,
    isError: query.isError,
    isFetchingNextPage: query.isFetchingNextPage,
    fetchNextPage: query.fetchNextPage,
    refetch: query.refetch,
    dataUpdatedAt: query.dataUpdatedAt,
  };
}

const error = new APIError({ withUserFeedback: true });

/**
 * The promotion's own fields come from the first page, the products from all pages in order,
 * without null nodes. If the first page has no promotion, there is no result. As a function
 * outside the hook it keeps its identity, so React Query needn't select again on each render.
 */
function joinPages({ pages }: Pages) {
  const promotion = pages[0]?.aggregatedPromotion;
  return (
    promotion && {
      ...promotion,
      products: pages
        .flatMap(({ aggregatedPromotion }) => aggregatedPromotion?.products?.nodes ?? [])
        .filter(isNotNullish),
    }
  );
}
