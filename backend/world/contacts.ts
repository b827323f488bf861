/*
 * Answers where a customer can be reached, and which collection point would deliver there. One
 * address comes from the profile, the other is kept in `contacts`, and `contactOf` brings both
 * into one form. It passes postcode and country to `deliveryTo`, which works from towns, not
 * streets, so every address in a town gets the same answer.
 */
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
};

/** With whoever brings groceries there, if anybody does. */
export type ReachedContact = Contact & Partial<Delivery>;

export type Floor = 'FIRST_LEVEL' | 'GROUND_LEVEL';
export const NICKNAMES = ['yelto', 'alternative'] as const;
type Nickname = (typeof NICKNAMES)[number];

/** The second address, and what was chosen about the one of the profile. */
export const contacts = saved<{ alternative: Contact | null; primary: Nickname; floor: Floor }>(
  'contacts',
  () => ({
    alternative: null,
    primary: 'yelto',
    floor: 'GROUND_LEVEL',
  }),
);

/**
 * Null means that there is no such address: no alternative was saved, or the profile has no
 * postcode. Delivery is worked out anew at each call. When `deliveryTo` gives null, spreading it
 * adds nothing, so the address still comes back, without the two delivery fields.
 */
export function contactOf(sub: string, nickname: Nickname): ReachedContact | null {
  const { alternative, floor } = contacts.get(sub);
  if (nickname === 'alternative')
    return (
      alternative && { ...alternative, ...deliveryTo(alternative.zipCode, alternative.country) }
    );
  // The floor that goes with the profile's address is the one in `contacts`; the alternative
  // carries its own.
  const { address, phone } = profiles.get(sub);
  if (!address?.postalCode) return null;
  // The address lines have fixed places: house number, letter box, street. A missing part becomes
  // an empty string, so the others don't move up.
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
    ...deliveryTo(address.postalCode, address.countryCode),
  };
}

export function addressOf(sub: string, nickname: Nickname) {
  const contact = contactOf(sub, nickname);
  return (
    contact && { addressLines: contact.addressLines, zipCode: contact.zipCode, city: contact.city }
  );
}

type Delivery = { handoverPointId: string; serviceType: 'HomeDelivery' | 'HomeDeliveryDriver' };

/** In kilometres. Our own people stay near the point; beyond that somebody of the area comes. */
const OWN_REACH = 8;
const REACH = 20;

/** Of Belgium. */
const LAST_POSTCODE = 9992;

/** Orders are brought from the nearest point. Nobody goes to the ends of the country. */
export function deliveryTo(postalCode: string, country: string): Delivery | null {
  // Comes before any look at the country, so 59000 gives null everywhere. Text that isn't a number
  // becomes NaN, passes this test and is left to the search for a town.
  if (Number(postalCode) > LAST_POSTCODE) return null;
  const towns = CITIES.filter((city) => city.country === country);
  // An unlisted postcode borrows the first town of the country with the same two leading digits:
  // 9051 may be measured from a town with 9000.
  const town =
    towns.find(({ postcode }) => postcode === postalCode) ??
    towns.find(({ postcode }) => postcode.slice(0, 2) === postalCode.slice(0, 2));
  if (!town) return null;
  const [nearest] = points
    .filter(({ city }) => city.country === country)
    .map(({ branchId, city }) => ({ branchId, away: distanceBetween(town, city) }))
    .toSorted((one, other) => one.away - other.away);
  // Both limits are inclusive: 8 km is still `HomeDelivery`, 8.1 and 20 km are
  // `HomeDeliveryDriver`, 20.1 km gives null. A country without points gives null as well.
  if (!nearest || nearest.away > REACH) return null;
  return {
    handoverPointId: nearest.branchId,
    serviceType: nearest.away > OWN_REACH ? 'HomeDeliveryDriver' : 'HomeDelivery',
  };
}

/**
 * Stands below `deliveryTo`, which reads it only when called. A call while this module is still
 * loading would throw.
 */
const points = PLACES.filter(({ type }) => type === 'CollectionPoint');
