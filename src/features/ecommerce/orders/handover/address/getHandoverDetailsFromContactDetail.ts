import type { PektoContactPersonQuery } from '@/api/schema';
import { ContactNickName, ServiceType } from '@/api/schema/enums';
import { isValidString } from '@/app/text/isString';

/** One of the customer's addresses, and how groceries get there. */
export type ContactDetail = NonNullable<
  NonNullable<PektoContactPersonQuery['pektoContactPerson']>[number]
>;

/** As the server calls the address of the loyalty profile. The other one is "alternative". */
export const YELTO_ADDRESS = 'yelto';

/** What the choice of an address tells the server, and how it is written. */
export function getHandoverDetailsFromContactDetail(contact: ContactDetail | null | undefined) {
  const { addressLines, city, zipCode } = contact?.address ?? {};
  const [houseNumber, , street] = addressLines ?? [];
  const isYeltoAddress = contact?.nickName === YELTO_ADDRESS;
  const addressLine = [street, houseNumber].filter(isValidString).join(' ');
  return {
    addressLine,
    cityLine: [city, zipCode].filter(isValidString).join(' '),
    address: isValidString(street)
      ? `${addressLine}, ${[zipCode, city].filter(isValidString).join(' ')}`
      : undefined,
    isYeltoAddress,
    isEligibleForHomeDelivery: Boolean(contact?.serviceType),
    contactNickname: isYeltoAddress ? ContactNickName.Yelto : ContactNickName.Alternative,
    handoverPointId: contact?.defaultHandoverPointId ?? '',
    handoverPointName: addressLine,
    handoverPointService: contact?.serviceType ?? ServiceType.Collect,
    zipCode: zipCode ?? undefined,
  };
}
