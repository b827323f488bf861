/*
 * Fetches a product by its article number for two brands in one request, without naming a store.
 */
import { EnsignCountryCode } from '@/api/schema/enums';
import { asAnswer, mapAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getProductDetailDocument } from '../operations';
import { PRODUCT_KEYS } from './queryKeys';

/** A product as the main and the organic brand know it, whatever a store asks for it. */
export function useProductDetail({
  technicalArticleNumber,
  enabled = true,
}: {
  technicalArticleNumber?: string | null;
  enabled?: boolean;
}) {
  // No `placeId` goes along, unlike in `useStoreProductDetail`, so the request stays the same when
  // the customer picks another store. The number passes through `asAnswer` because `mapAnswer`
  // works on an answer, not on a bare value.
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: getProductDetailDocument,
    queryKey: PRODUCT_KEYS.getProductDetail,
    variables: mapAnswer(asAnswer(technicalArticleNumber), (id) => ({
      ensignCountryCodes: [EnsignCountryCode.HarvelBelgium, EnsignCountryCode.TerraviBelgium],
      technicalArticleNumber: id,
    })),
    enabled,
  });
  return { productDetail: data?.productDetail, isLoading, isError, refetch };
}
