import { isObjectAndIsNotEmpty } from '../helpers/values';
import { isValidString } from '../text/isString';
import { useLocalizedCountryNames } from './useLocalizedCountryNames';
import type { CountryName } from './countryNames';

type Optional = string | null | undefined;

export type Address = {
  streetName?: Optional;
  houseNumber?: Optional;
  letterBoxName?: Optional;
  postalCode?: Optional;
  locationName?: Optional;
  countryCode?: Optional;
};

/** Street, town and country, each on a line of its own when there is one. */
export function getFullAddress(
  address: Address | null | undefined,
  countryNames: CountryName[] = [],
): string | undefined {
  if (!address || !isObjectAndIsNotEmpty(address)) return undefined;
  const { streetName, houseNumber, letterBoxName, postalCode, locationName, countryCode } = address;
  const country = countryNames.find(({ value }) => value === countryCode)?.label ?? countryCode;
  return joinGiven('\n', [
    joinGiven(' ', [streetName, houseNumber, letterBoxName]),
    joinGiven(' ', [postalCode, locationName]),
    country,
  ]);
}

export const useFullAddress = (address: Address | null | undefined) =>
  getFullAddress(address, useLocalizedCountryNames());

const joinGiven = (separator: string, texts: Optional[]) =>
  texts.filter(isValidString).join(separator);
