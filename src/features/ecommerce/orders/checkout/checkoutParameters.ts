import type { PektoDeliveryCarrierType } from '@/api/schema/enums';
import type { Phone } from '@/app/phones/phoneNumber';
import type { PektoDeliveryAddress, PektoHandoverPoint } from '@/features/ecommerce/basket';

/** What is changed about an order beside its products. What is left out stays as it was. */
export type AmendedDetails = {
  /** For no other one. */
  orderId: string;
  carrierType?: { selectedCarrierType?: PektoDeliveryCarrierType };
  homeDelivery?: { comment?: string; selectedPhoneNumber?: Phone };
};

export type PlacedOrder = {
  orderHandoverPoint: PektoHandoverPoint | null | undefined;
  orderDeliveryAddress?: PektoDeliveryAddress | null;
  orderId: string;
  /** As it is shown. */
  totalPrice: string;
  amendableUntil?: string | null;
  comment?: string;
  phoneNumber?: Phone | string;
  /** Not one of the profile's. */
  isAlternativePhoneNumber?: boolean;
  /** Said once on arrival. */
  toastMessage?: string;
  isErrorToast?: boolean;
};
