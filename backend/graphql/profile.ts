/*
 * Serves the customer's profile, loyalty card and e-mail address, and looks up cities and streets
 * for address forms. Mutations check their input before they write, and a refusal ends the
 * request, so refused input leaves the stored data as it was. Most resolvers ask for a registered
 * customer, while checking a card number and searching cities or streets work without one. Profile
 * answers go through `answerProfile`, which reads the stored record again after a change and adds
 * what is still missing.
 */
import { now } from '../control/state.ts';
import { issueTokenHint } from '../identity/tokens.ts';
import { isEmail } from '../identity/visit.ts';
import { keepDestinations } from '../world/baskets.ts';
import { begins, CITIES, findCity, searchCities, STREETS } from '../world/cities.ts';
import { findCustomerByEmail, saveCustomer, type Customer } from '../world/customers.ts';
import {
  findCardOwner,
  makePhone,
  missingData,
  profiles,
  type Address,
  type Profile,
} from '../world/profiles.ts';
import { findAddressMistake } from '../world/addresses.ts';
import { daysAgo } from '../world/localTime.ts';
import { emails, requestChange } from '../world/emails.ts';
import { registered, signedIn, type Context } from './context.ts';
import { badRequest, refuse, unprocessable } from './refusal.ts';

type PhoneInput = { countryCode: string; number: string };
type AddressInput = Partial<Address> & { countryCode: string };
type ProfileInput = Partial<Omit<Profile, 'phone' | 'address'>> & {
  phone?: PhoneInput[];
  address?: AddressInput;
  nameChangeMotivation?: string;
};

export const profileResolvers = {
  profile: (_: object, context: Context) => {
    const { sub } = registered(context);
    return answerProfile(sub);
  },
  updateProfile: ({ profile: input }: { profile: ProfileInput }, context: Context) => {
    const customer = registered(context);
    const phone = input.phone?.map(checkPhone);
    const address = input.address && checkAddress(input.address);
    // Has to come before the change below, while the profile still holds its former address.
    if (address) keepDestinations(customer.sub);
    profiles.change(customer.sub, (profile) => {
      // The names and the motivation are taken out because they follow their own route further
      // down. `others` still holds the raw phone and address, which the checked ones overwrite, as
      // `Object.assign` works from left to right.
      const { nameChangeMotivation, firstName, lastName, ...others } = input;
      const at = now().toISOString();
      // With the moment that the app gives, by which it knows its change again when the answer was lost.
      Object.assign(profile, withoutGaps(others), withoutGaps({ phone, address }));
      const isNamed = firstName !== undefined || lastName !== undefined;
      if (!isNamed) return;
      // A part that isn't sent is taken from the profile: sending only the last name 'Two' for
      // 'Ada One' gives 'Ada Two'.
      const name = {
        firstName: firstName ?? profile.firstName,
        lastName: lastName ?? profile.lastName,
      };
      // With a motivation the current name stays and the new one waits as a pending change.
      // Without one it takes effect at once.
      if (nameChangeMotivation) {
        // Trimming removes the space that is left when either part is missing.
        const pendingFullName = `${name.firstName ?? ''} ${name.lastName ?? ''}`.trim();
        profile.pendingNameChange = { pendingFullName, createdAt: at, updatedAt: at };
      } else {
        Object.assign(profile, name);
      }
    });
    return answerProfile(customer.sub);
  },
  onBoardingCardNumbersAndAddress: (
    {
      cardNumber,
      postalCode,
      houseNumber,
    }: { cardNumber: string; postalCode: string; houseNumber?: string },
    context: Context,
  ) => {
    const customer = registered(context);
    const owner = findCardOwner(cardNumber, postalCode, houseNumber ?? '');
    // `findCardOwner` tells a mismatch, an owner or no owner apart. A card passes when it has no
    // owner or already belongs to this customer, so repeating the request does no harm.
    if (owner === 'mismatch' || (owner && owner.sub !== customer.sub)) refuseCard();
    saveCustomer({ ...customer, cardNumber });
    return answerProfile(customer.sub);
  },
  validateCardNumber: ({
    cardNumber,
    postalCode,
    houseNumber,
  }: {
    cardNumber: string;
    postalCode: string;
    houseNumber?: string;
  }) => {
    if (!/^\d{12}$/.test(cardNumber)) badRequest('card-number', 'A card number has 12 digits.');
    const owner = findCardOwner(cardNumber, postalCode, houseNumber ?? '');
    // The `return` also narrows the type: below it, `owner` is a customer or null and no longer
    // 'mismatch'.
    if (owner === 'mismatch') return refuseCard();
    return { existingAccount: owner !== null, loginEmailHint: owner?.email ?? null };
  },
  qrCode: (_: object, context: Context) => answerCode(registered(context)),
  externalAnalyticsData: (_: object, context: Context) => ({
    customerIdentifier: signedIn(context).ecoid,
  }),
  mfaStatus: (_: object, context: Context) => registered(context).mfaEnabled,
  tokenHint: (_: object, context: Context) => issueTokenHint(registered(context)),

  email: (_: object, context: Context) => emails.get(registered(context).sub),
  requestEmailChange: ({ newEmail }: { newEmail: string }, context: Context) => {
    const { sub } = registered(context);
    if (!isEmail(newEmail)) {
      unprocessable('email', 'The address is not valid.');
    }
    if (findCustomerByEmail(newEmail)) badRequest('email-taken', 'The address is in use.');
    return emails.change(sub, (data) => (data.changeRequest = requestChange(newEmail)));
  },
  resendEmailVerification: (_: object, context: Context) => {
    // A change that is still pending goes before the address used to log in.
    const data = emails.get(registered(context).sub);
    return data.changeRequest ?? data.login;
  },

  /** For Belgian addresses, wherever the customer shops. */
  cities: ({ search }: { search: string }, { language }: Context) => ({
    list: searchCities(search, language),
  }),
  streets: ({ search, postcode }: { search: string; postcode: string }) => {
    // The postcode decides in which language the streets are searched. An unknown postcode falls
    // back to the Dutch ones.
    const speaks = CITIES.find((city) => city.postcode === postcode)?.speaks ?? 'nl';
    return { list: STREETS[speaks].filter((street) => begins(street, search)) };
  },
};

/**
 * The missing data is worked out at each reading and not stored, so it can't lag behind the
 * profile.
 */
function answerProfile(sub: string) {
  const profile = profiles.get(sub);
  return { ...profile, missingMandatoryData: missingData(profile) };
}

const refuseCard = (): never => badRequest('card', 'Reason = INVALID_COMBINATION');

/** The checkout reads the country's prefix, the card number and an eight-digit serial. */
function answerCode({ cardNumber, state }: Customer) {
  // Without a card number both the number and the address of the code are null. A blocked code
  // keeps its number and is only marked, while an expired one gets a date of one day ago.
  return {
    qrCodeNumber: cardNumber,
    qrCodeUrl: cardNumber && codeAddress(cardNumber),
    isBlocked: state === 'blockedCode',
    validUntil: state === 'expiredCode' ? daysAgo(1) : null,
    createdAt: '2023-02-11T09:30:00.000Z',
    updatedAt: '2023-02-11T09:30:00.000Z',
  };
}

/**
 * With a card number of 12 digits the code has 24: four for the prefix, twelve for the card and
 * eight for the serial.
 */
export const codeAddress = (cardNumber: string) =>
  `https://card.yelto.example/yelto/qr/9611${cardNumber}00000042`;

/**
 * Both parts must be digits only, so a plus sign is refused. The length is checked with the
 * leading zero still there; then one zero is removed, which turns '012345678' into '12345678'.
 */
function checkPhone({ countryCode, number }: PhoneInput) {
  if (!/^\d{1,3}$/.test(countryCode) || !/^\d{6,13}$/.test(number)) {
    refuse({ status: 422, type: 'INVALID_PHONE_NUMBER', detail: 'The phone number is not valid.' });
  }
  return makePhone(countryCode, number.replace(/^0/, ''));
}

function checkAddress(input: AddressInput): Address {
  const { countryCode, postalCode = null, locationName = null, streetName = null } = input;
  const mistake = findAddressMistake(input);
  // The mistake is spread last, so a status or detail of its own replaces the general one.
  if (mistake) refuse({ status: 400, detail: 'The address is not valid.', ...mistake });
  const at = now().toISOString();
  // The order matters: nulls for the fields that may be absent, then the input, then the values
  // that must win. The three repeated after the input turn an undefined into null. An unknown
  // combination of country and postal code doesn't refuse the address here, but leaves
  // `isValidated` false. Both dates are new with every change of address.
  return {
    letterBoxName: null,
    deliveryPoint: null,
    additionalDeliveryPtInfo: null,
    additionalLocationInfo: null,
    region: null,
    houseNumber: null,
    ...input,
    postalCode,
    locationName,
    streetName,
    isValidated: findCity(countryCode, postalCode ?? '') !== undefined,
    createdAt: at,
    updatedAt: at,
  };
}

/**
 * Drops undefined but keeps null, so a field can be emptied on purpose: `{ a: 1, b: undefined, c:
 * null }` becomes `{ a: 1, c: null }`. Without it, `Object.assign` would copy the undefined over a
 * stored value.
 */
const withoutGaps = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));
