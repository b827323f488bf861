import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isValidString } from '@/app/text/isString';
import { pektoProductDetailByTechnicalIdDocument } from '@/features/products';
import { PEKTO_PRODUCT_RETRIEVAL_KEYS } from './catalogueKeys';
import { useBasketCatalogue } from './useBasketCatalogue';

/** For callers who know the article, not the web shop's own id of it. */
export function usePektoProductDetailByTechnicalId({
  technicalId,
  enabled = true,
}: {
  technicalId: string;
  enabled?: boolean;
}) {
  const catalogue = useBasketCatalogue();
  const { data, isLoading, isError } = useCreateQuery({
    document: pektoProductDetailByTechnicalIdDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductDetailByTechnicalId,
    variables: { ...catalogue, technicalId },
    enabled: enabled && isValidString(catalogue.catalogId),
  });
  return { productDetail: data?.pektoProductDetailByTechnicalId, isLoading, isError };
}
