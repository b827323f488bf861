import type { TextKey } from '@/i18n/textKey';
import type { AddressField } from './addressFields';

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

export const findMistake = (type: string | undefined): Mistake | undefined =>
  type !== undefined && Object.hasOwn(MISTAKES, type) ? MISTAKES[type] : undefined;
