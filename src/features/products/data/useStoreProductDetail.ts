import type { EnsignCountryCode, GetProductDetailQuery } from '@/api/schema';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isValidString } from '@/app/text/isString';
import { getProductDetailDocument } from '../operations';

type StoreProduct = {
  technicalArticleNumber?: string | null;
  ensignCountryCode: EnsignCountryCode;
  /** The customer's, of that brand. */
  store: { preferredStoreID?: string; isPlaceLoading: boolean };
  queryKey: (variables?: object) => QueryKeyFor<GetProductDetailQuery>;
  enabled: boolean;
};

/** A product with the price, stock and promotions of one store. */
export function useStoreProductDetail({
  technicalArticleNumber,
  ensignCountryCode,
  store: { preferredStoreID: placeId, isPlaceLoading },
  queryKey,
  enabled,
}: StoreProduct) {
  const isWanted = isValidString(technicalArticleNumber) && enabled;
  const { data, isLoading, isError, dataUpdatedAt, refetch } = useCreateQuery({
    document: getProductDetailDocument,
    queryKey,
    variables: {
      ensignCountryCodes: [ensignCountryCode],
      placeId,
      technicalArticleNumber: technicalArticleNumber ?? '',
    },
    // Without the store the answer would have no price, and come a second time with it.
    enabled: isWanted && !isPlaceLoading,
  });
  return {
    productDetail: data?.productDetail,
    isLoading: isLoading || (isWanted && isPlaceLoading),
    isError,
    dataUpdatedAt,
    refetch,
  };
}
