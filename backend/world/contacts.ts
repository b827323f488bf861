import { CITIES, distanceBetween } from './cities.ts';
import { PLACES } from './places.ts';
import { profiles } from './profiles.ts';
import { saved } from './saved.ts';

export type Contact = {
  addressId: string;
  addressLines: string[];
  zipCode: string;
  city: string;
  country: string;
  phone: string | null;
  floor: Floor;
  handoverPointId: string | null;
};

export type Floor = 'FIRST_LEVEL' | 'GROUND_LEVEL';
type Nickname = 'yelto' | 'alternative';

/** The second address, and what was chosen about the one of the profile. */
export const contacts = saved<{ alternative: Contact | null; primary: Nickname; floor: Floor }>(
  'contacts',
  () => ({
    alternative: null,
    primary: 'yelto',
    floor: 'GROUND_LEVEL',
  }),
);

export function contactOf(sub: string, nickname: Nickname): Contact | null {
  const { alternative, floor } = contacts.get(sub);
  if (nickname === 'alternative') return alternative;
  const { address, phone } = profiles.get(sub);
  if (!address?.postalCode) return null;
  return {
    addressId: 'address-yelto',
    addressLines: [
      address.houseNumber ?? '',
      address.letterBoxName ?? '',
      address.streetName ?? '',
    ],
    zipCode: address.postalCode,
    city: address.locationName ?? '',
    country: address.countryCode,
    phone: phone[0] ? `+${phone[0].countryCode} ${phone[0].number}` : null,
    floor,
    handoverPointId: pointFor(address.postalCode, address.countryCode)?.placeId ?? null,
  };
}

export function addressOf(sub: string, nickname: Nickname) {
  const contact = contactOf(sub, nickname);
  return (
    contact && { addressLines: contact.addressLines, zipCode: contact.zipCode, city: contact.city }
  );
}

/** Orders are brought from the nearest point within 40 km. */
export function pointFor(postalCode: string, country: string) {
  const town =
    CITIES.find((city) => city.country === country && city.postcode === postalCode) ??
    CITIES.find((city) => city.country === country && city.postcode[0] === postalCode[0]);
  if (!town) return null;
  const nearest = points
    .filter(({ city }) => city.country === country)
    .toSorted((one, other) => distanceBetween(town, one) - distanceBetween(town, other))[0];
  return nearest && distanceBetween(town, nearest) < 40 ? nearest : null;
}

const points = PLACES.filter(({ type }) => type === 'CollectionPoint');
