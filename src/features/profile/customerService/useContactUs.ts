import { formatPhoneNumber } from '@/app/phones/phoneNumber';
import { useContactDetailsShops } from './useContactDetailsShops';

/** How to reach the customer service of one brand. */
export function useContactUs({ storeType }: { storeType: string }) {
  const shops = useContactDetailsShops();
  const details = {
    yelto: shops.contactDetailsYelto,
    harvel: shops.contactDetailsDkm,
    qzt: shops.contactDetailsQzt,
    pekto: shops.contactDetailsPekto,
  }[storeType];
  return {
    /** A link that calls. */
    phoneNumber: details?.phoneNumber
      ? formatPhoneNumber(`+${details.phoneNumber}`).URL || undefined
      : undefined,
  };
}
