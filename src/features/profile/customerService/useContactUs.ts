/*
 * Turns the contact details of one brand into what a screen can show: a subtitle without tags, a
 * link for calling and the opening hours with today marked. It takes the brand's part from
 * useContactDetailsShops and passes on that hook's loading state and refetch. Without details,
 * openingHours is an empty list.
 */
import { useToday } from '@/app/dates/useToday';
import { formatPhoneNumber } from '@/app/phones/phoneNumber';
import { getOpeningHours } from './openingHours';
import { useContactDetailsShops } from './useContactDetailsShops';

/** How to reach the customer service of one brand. Nothing of it is there until it has been fetched. */
export function useContactUs({ storeType }: { storeType: string }) {
  const shops = useContactDetailsShops();
  const today = useToday();
  // 'harvel' reads the details that are kept under Dkm. A store type without an entry here gives
  // undefined, just like details that haven't arrived.
  const details = {
    yelto: shops.contactDetailsYelto,
    harvel: shops.contactDetailsDkm,
    qzt: shops.contactDetailsQzt,
    pekto: shops.contactDetailsPekto,
  }[storeType];
  return {
    isLoading: shops.isLoading,
    isLoadingError: shops.isLoadingError,
    refetch: shops.refetch,
    title: details?.title,
    subtitle: details?.subTitle?.replace(/<[^>]+>/g, ''),
    faqUrl: details?.linkFaq,
    labelFaq: details?.labelFaq,
    /** A link that calls. */
    phoneNumber: details?.phoneNumber
      ? formatPhoneNumber(`+${details.phoneNumber}`).URL || undefined
      : undefined,
    labelPhoneNumber: details?.labelPhoneNumber,
    email: details?.linkEmail,
    labelEmail: details?.labelEmail,
    openingHours: details ? getOpeningHours(details, today) : [],
    companyDetails: details?.enterpriseData,
  };
}
