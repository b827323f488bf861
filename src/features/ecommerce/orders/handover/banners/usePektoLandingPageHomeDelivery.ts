import type { PektoLandingPageHomeDeliveryQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotNullish } from '@/app/helpers/values';
import { pektoLandingPageHomeDeliveryDocument } from '../../operations';
import { PEKTO_LANDING_PAGE_KEYS } from '../queryKeys';

export type HomeDeliveryBanner = NonNullable<
  NonNullable<PektoLandingPageHomeDeliveryQuery['pektoLandingPageHomeDelivery']>[number]
>;

const selectBanners = (data: PektoLandingPageHomeDeliveryQuery): HomeDeliveryBanner[] | undefined =>
  data.pektoLandingPageHomeDelivery?.filter(isNotNullish);

/** What the editors say about home delivery, one banner for each situation. */
export function usePektoLandingPageHomeDelivery() {
  const { data, isLoading } = useCreateQuery({
    document: pektoLandingPageHomeDeliveryDocument,
    queryKey: PEKTO_LANDING_PAGE_KEYS.pektoLandingPageHomeDelivery,
    select: selectBanners,
  });
  return { data, isLoading };
}
