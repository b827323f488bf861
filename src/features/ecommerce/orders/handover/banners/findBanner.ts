import { HomeDeliveryBannerTypes as Type, ServiceType } from '@/api/schema/enums';
import type { HomeDeliveryBanner } from './usePektoLandingPageHomeDelivery';

type Situation = {
  /** Groceries can be brought to the customer's own address. */
  isEligible: boolean;
  /** That of the chosen address, once there are times to choose from. */
  serviceType: ServiceType | null | undefined;
};

const getType = ({ isEligible, serviceType }: Situation): Type | undefined => {
  if (!isEligible) return Type.Noteligibleforhomedelivery;
  if (serviceType === ServiceType.HomeDelivery) return Type.Eligibleforhomedelivery;
  return serviceType === ServiceType.HomeDeliveryDriver
    ? Type.Eligibleforhomedeliverydrivers
    : undefined;
};

/** The banner that fits the customer's addresses. */
export function findBanner(
  banners: readonly HomeDeliveryBanner[] | undefined,
  situation: Situation,
): HomeDeliveryBanner | undefined {
  const type = getType(situation);
  return type && banners?.find(({ homedelivery }) => homedelivery === type);
}
