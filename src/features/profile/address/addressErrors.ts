import type { AddressInput } from '@/api/schema';
import { isObject } from '@/app/helpers/values';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { isValidString } from '@/app/text/isString';
import type { TextKey } from '@/i18n/textKey';
import { type AddressField, type AddressValues, getAddressValues } from './addressFields';

type Mistake = { field: AddressField; message: TextKey };

const TEXTS = 'errors:Profile.ManageProfile.UserInfo.Address';

/** What the server refuses, where it is the fault of a single field. */
const MISTAKES: Readonly<Record<string, Mistake>> = {
  LOCATION_NOT_FOUND: { field: 'locationName', message: `${TEXTS}.LocationNotFound` },
  STREET_NOT_FOUND: { field: 'streetName', message: `${TEXTS}.StreetNotFound` },
  AMBIGUOUS_STREET: { field: 'streetName', message: `${TEXTS}.AmbiguousStreet` },
  POSTALCODE_NOT_FOUND: { field: 'postalCode', message: `${TEXTS}.PostalCodeNotFound` },
  INVALID_HOUSENR: { field: 'houseNumber', message: `${TEXTS}.InvalidHouseNr` },
  AMBIGUOUS_BUILDING: { field: 'houseNumber', message: `${TEXTS}.AmbiguousBuilding` },
};

/** The customer's to mend as well, but it can't be said in which field. */
const OTHER_MISTAKES: unknown[] = [
  'TO_BE_CONFIRMED',
  'AMBIGUOUS_LOCATION',
  'MISSING_HOUSENR_DELIVERYPOINT',
  'INVALID_ISOCOUNTRYCODE',
  'MANDATORY_FIELDS_UNFILLED',
  'INVALID_ADDRESS_STRUCTURE',
];

export function findMistake(error: unknown): Mistake | undefined {
  const type = getFirstErrorExtensions(error)?.type;
  return type !== undefined && Object.hasOwn(MISTAKES, type) ? MISTAKES[type] : undefined;
}

export const isCustomersMistake = (error: unknown) =>
  OTHER_MISTAKES.includes(getFirstErrorExtensions(error)?.type);

/** What the server takes the address for, as far as that is an address. */
export function getAddressSuggestions(error: unknown): AddressValues[] {
  const suggestions = getFirstErrorExtensions(error)?.addressSuggestions;
  if (!Array.isArray(suggestions)) return [];
  return suggestions
    .filter(isObject)
    .map((address) => getAddressValues(address))
    .filter((address) =>
      [address.postalCode, address.locationName, address.streetName].every(isValidString),
    );
}

/** What was refused in a field: right or wrong depends on the country and on the fields above it as well. */
export type Refusal = { field: AddressField; message: string; address: AddressInput };

export function isStillRefused({ field, address: refused }: Refusal, address: AddressInput) {
  const names = Object.keys(refused) as (keyof AddressInput)[];
  return names.slice(0, names.indexOf(field) + 1).every((name) => refused[name] === address[name]);
}
