import type { EnsignCountryCode, GetProductDetailQuery } from '@/api/schema';
import { type Answer, whenKnown } from '@/app/cache/answer';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isValidString } from '@/app/text/isString';
import { getProductDetailDocument } from '../operations';

type StoreProduct = {
  technicalArticleNumber?: string | null;
  ensignCountryCode: EnsignCountryCode;
  /** The customer's, of that brand. */
  store: { preferredStoreID: Answer<string> };
  queryKey: (variables?: object) => QueryKeyFor<GetProductDetailQuery>;
  enabled: boolean;
};

/** A product with the price, stock and promotions of one store. */
export function useStoreProductDetail({
  technicalArticleNumber,
  ensignCountryCode,
  store,
  queryKey,
  enabled,
}: StoreProduct) {
  const { data, isLoading, isError, dataUpdatedAt, refetch } = useCreateQuery({
    document: getProductDetailDocument,
    queryKey,
    // Without the store the answer would have no price, and come a second time with it.
    variables: isValidString(technicalArticleNumber)
      ? whenKnown(store.preferredStoreID, (placeId) => ({
          ensignCountryCodes: [ensignCountryCode],
          placeId,
          technicalArticleNumber,
        }))
      : { is: 'none' },
    enabled,
  });
  return { productDetail: data?.productDetail, isLoading, isError, dataUpdatedAt, refetch };
}
