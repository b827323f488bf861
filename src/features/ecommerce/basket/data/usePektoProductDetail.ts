import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isValidString } from '@/app/text/isString';
import { pektoProductDetailByIdDocument } from '@/features/products';
import { PEKTO_PRODUCT_RETRIEVAL_KEYS } from './catalogueKeys';
import { useBasketCatalogue } from './useBasketCatalogue';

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
  const query = useCreateQuery({
    document: pektoProductDetailByIdDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductDetail,
    variables:
      isValidString(catalogId) && catalogue.is !== 'some'
        ? { productId, catalogId, serviceType: '' }
        : mapAnswer(catalogue, (known) => ({
            ...known,
            productId,
            catalogId: catalogId || known.catalogId,
          })),
    enabled,
  });
  const { data } = query;
  const { isLoading, isError } = getAnswerState(query);
  return { productDetail: data?.pektoProductDetailById, isLoading, isError };
}
