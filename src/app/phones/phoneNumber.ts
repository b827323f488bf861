import parse from 'libphonenumber-js/min';
import type { CountryCode, PhoneNumber } from 'libphonenumber-js/min';
import { PhoneType } from '@/api/schema/enums';
import { isValidString } from '../text/isString';

/** As the server keeps it: calling code without "+", and the number as the customer typed it. */
export type Phone = {
  countryCode?: string | null;
  number?: string | null;
  type?: PhoneType | null;
};

type Phones = readonly (Phone | null | undefined)[] | null | undefined;

export const parsePhoneNumber = (text: string, defaultCountry?: string): PhoneNumber | undefined =>
  parse(text, defaultCountry as CountryCode | undefined);

/** "+32 470 12 34 56" with its "tel:" link; both empty when the text can't be read. */
export function formatPhoneNumber(text: string): { number: string; URL: string } {
  const country = parsePhoneNumber(text)?.country ?? 'BE';
  const phone = parsePhoneNumber(text, country);
  return { number: phone?.formatInternational() ?? '', URL: phone?.getURI() ?? '' };
}

/** "+32 0470 12 34 56", the number as it was typed. What the server doesn't know stays away. */
export const getNumberFromPhone = ({ countryCode, number }: Phone) =>
  [countryCode && `+${countryCode}`, number].filter(isValidString).join(' ');

export function findPhoneNumbers(phones: Phones) {
  const findOfType = (type: PhoneType) =>
    phones?.find((phone) => phone?.type === type) ?? undefined;
  return { fixedPhone: findOfType(PhoneType.Fixed), mobilePhone: findOfType(PhoneType.Mobile) };
}

export function getPhoneNumbers(phones: Phones) {
  const { fixedPhone, mobilePhone } = findPhoneNumbers(phones);
  return {
    fixedPhoneNumber: fixedPhone && getNumberFromPhone(fixedPhone),
    mobilePhoneNumber: mobilePhone && getNumberFromPhone(mobilePhone),
  };
}

/** The number to show for a customer: the mobile one if there is one. */
export function getPhoneNumber(phones: Phones): string | undefined {
  const { fixedPhone, mobilePhone } = findPhoneNumbers(phones);
  const phone = mobilePhone ?? fixedPhone;
  return phone && formatPhoneNumber(getNumberFromPhone(phone)).number;
}
