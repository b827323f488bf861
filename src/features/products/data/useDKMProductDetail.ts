import { EnsignCountryCode } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { isValidString } from '@/app/text/isString';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { getProductDetailDocument } from '../operations';

/** A product as the customer's main-brand store sells it. */
export function useDKMProductDetail({
  technicalArticleNumber,
  enabled = true,
}: {
  technicalArticleNumber?: string | null;
  enabled?: boolean;
}) {
  const { preferredStoreID: placeId, isPlaceLoading } = useDKMPreferredStore();
  const isInMaintenance = useRemoteConfig(isDKMInMaintenanceMode);
  const isWanted = isValidString(technicalArticleNumber) && enabled && !isInMaintenance;
  const { data, isLoading, isError, dataUpdatedAt } = useCreateQuery({
    document: getProductDetailDocument,
    queryKey: DKM_KEYS.productDetail,
    variables: {
      ensignCountryCodes: [EnsignCountryCode.HarvelBelgium],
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
  };
}
