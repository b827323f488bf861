import type { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { getNumberFromPhone, type Phone } from '@/app/phones/phoneNumber';
import type { AmendedDetails } from '../checkoutParameters';

/** The same details as the server has them. */
export type PlacedDetails = {
  orderId: string;
  comment?: string | null;
  phoneNumber?: string | null;
  deliveryCarrierType?: PektoDeliveryCarrierType | null;
};

type Chosen = {
  comment: string;
  phone: Phone | undefined;
  carrierType: PektoDeliveryCarrierType | undefined;
};

/** "+32 0470 12 34 56", as an order has it */
export function readOrderPhone(text: string | null | undefined): Phone | undefined {
  const [, countryCode, number] = /^\+(\d+) (.+)$/.exec(text ?? '') ?? [];
  if (number) return { countryCode, number };
  return text ? { number: text } : undefined;
}

/** Only what is new: whatever is left out stays as it was at the server. */
export function getAmendedDetails(placed: PlacedDetails, chosen: Chosen): AmendedDetails {
  const { comment, phone, carrierType } = chosen;
  const isPhoneNew = phone && getNumberFromPhone(phone) !== placed.phoneNumber;
  const isCommentNew = comment !== (placed.comment ?? '');
  return {
    orderId: placed.orderId,
    carrierType:
      carrierType && carrierType !== placed.deliveryCarrierType
        ? { selectedCarrierType: carrierType }
        : undefined,
    homeDelivery: {
      comment: isCommentNew ? comment : undefined,
      selectedPhoneNumber: isPhoneNew ? phone : undefined,
    },
  };
}
