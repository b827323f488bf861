import { allOf } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isValidString } from '@/app/text/isString';
import { pektoProductDetailByIdDocument } from '@/features/products';
import { PEKTO_PRODUCT_RETRIEVAL_KEYS } from './catalogueKeys';
import { useBasketCatalogue } from './useBasketCatalogue';
import { useHasCatalogue } from './useHasCatalogue';

/** A product of the web shop, in the catalogue of the basket unless another is named. */
export function usePektoProductDetail({
  productId,
  catalogId,
  enabled = true,
}: {
  productId: string;
  catalogId?: string | null;
  enabled?: boolean;
}) {
  const catalogue = useBasketCatalogue();
  const hasCatalogue = useHasCatalogue();
  const variables = { ...catalogue, productId, catalogId: catalogId ?? catalogue.catalogId };
  const query = useCreateQuery({
    document: pektoProductDetailByIdDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductDetail,
    variables,
    enabled: allOf(enabled, isValidString(catalogId) || hasCatalogue),
  });
  const { data } = query;
  const { isLoading, isError } = getAnswerState(query);
  return { productDetail: data?.pektoProductDetailById, isLoading, isError };
}
