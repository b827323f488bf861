import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { pektoProductDetailByTechnicalIdDocument } from '@/features/products';
import { PEKTO_PRODUCT_RETRIEVAL_KEYS } from './catalogueKeys';
import { useBasketCatalogue } from './useBasketCatalogue';

/**
 * For callers who know the article, not the web shop's own id of it. It is looked up in the catalogue of the basket unless
 * another is named.
 */
export function usePektoProductDetailByTechnicalId({
  technicalId,
  catalogId,
  enabled = true,
}: {
  technicalId: string;
  catalogId?: string;
  enabled?: boolean;
}) {
  const query = useCreateQuery({
    document: pektoProductDetailByTechnicalIdDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductDetailByTechnicalId,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      ...catalogue,
      ...(catalogId && { catalogId }),
      technicalId,
    })),
    enabled,
  });
  const { data } = query;
  const { isLoading, isError } = getAnswerState(query);
  return { productDetail: data?.pektoProductDetailByTechnicalId, isLoading, isError };
}
