/*
 * Builds a customer's personal data from fixed tables keyed by the customer's state, and answers
 * questions about it. `profiles` gets `seedProfile` as the way to make a profile from a `sub`;
 * that joins the account's own name, language and phone to the birth data, second phone and home
 * of its state. `missingData` judges a profile it is handed, while `findCardOwner` goes from a
 * card number to an account and reads its address through `profiles`.
 */
import { now } from '../control/state.ts';
import { findCustomer, listCustomers, type Customer, type CustomerState } from './customers.ts';
import { type Home, HOMES } from './homes.ts';
import { saved } from './saved.ts';

export type Phone = {
  type: 'mobile' | 'fixed';
  countryCode: string;
  number: string;
  createdAt: string;
  updatedAt: string;
};

export type Address = {
  countryCode: string;
  postalCode: string | null;
  locationName: string | null;
  streetName: string | null;
  houseNumber: string | null;
  letterBoxName: string | null;
  deliveryPoint: string | null;
  additionalDeliveryPtInfo: string | null;
  additionalLocationInfo: string | null;
  region: string | null;
  isValidated: boolean;
  createdAt: string;
  updatedAt: string;
};

export type Profile = {
  firstName: string | null;
  lastName: string | null;
  dateOfBirth: string | null;
  genderCode: 'F' | 'M' | null;
  communicationLanguage: 'NL' | 'FR';
  phone: Phone[];
  isPrivacyUser: boolean;
  isRobinsonPost: boolean;
  isRobinsonMail: boolean;
  address: Address | null;
  pendingNameChange: { pendingFullName: string; createdAt: string; updatedAt: string } | null;
  createdAt: string;
  updatedAt: string;
};

/**
 * A state left out here gets neither birth date nor gender, so `missingData` reports `dateOfBirth`
 * for it.
 */
const BIRTH: Partial<Record<CustomerState, [date: string, gender: 'F' | 'M']>> = {
  complete: ['1988-04-17', 'F'],
  frenchNumber: ['1993-09-02', 'F'],
  blockedCode: ['1979-01-25', 'F'],
  expiredCode: ['1965-11-08', 'M'],
  unconfirmedEmail: ['2001-06-30', 'F'],
  secondFactor: ['1984-12-12', 'M'],
  france: ['1990-03-21', 'F'],
  new: ['1998-07-14', 'M'],
  manyLists: ['1981-05-09', 'F'],
  manyFavorites: ['1972-10-03', 'F'],
  twoNumbers: ['1995-02-19', 'M'],
};

/** Beside the one of the account. */
const SECOND_PHONE: Partial<Record<CustomerState, string>> = {
  expiredCode: '+3232345678',
  twoNumbers: '+32470120014',
};

/**
 * One fixed moment for all seeded dates, so a seeded profile doesn't depend on when it is made.
 */
const MEMBER_SINCE = '2023-02-11T09:30:00.000Z';

/**
 * The `sub` must belong to a customer, as the seed reads its state at once. The seed also needs
 * constants defined further down, so no profile may be asked for while this module is still
 * loading.
 */
export const profiles = saved<Profile>('profile', (sub) => seedProfile(findCustomer(sub)!));

/**
 * Empty names become null and absent phones are dropped. The account's phone goes before the
 * second one, because `missingData` looks at the first entry only.
 */
function seedProfile(customer: Customer): Profile {
  const home = HOMES[customer.state];
  const birth = BIRTH[customer.state];
  return {
    firstName: customer.firstName || null,
    lastName: customer.lastName || null,
    dateOfBirth: birth ? `${birth[0]}T00:00:00.000Z` : null,
    genderCode: birth?.[1] ?? null,
    communicationLanguage: customer.language === 'fr' ? 'FR' : 'NL',
    phone: [customer.phone, SECOND_PHONE[customer.state]].flatMap((phone) =>
      phone ? [readPhone(phone)] : [],
    ),
    isPrivacyUser: false,
    isRobinsonPost: ['expiredCode', 'secondFactor'].includes(customer.state),
    isRobinsonMail: ['france', 'secondFactor'].includes(customer.state),
    address: home ? makeAddress(home) : null,
    pendingNameChange: null,
    createdAt: MEMBER_SINCE,
    updatedAt: MEMBER_SINCE,
  };
}

const makeAddress = ([
  countryCode,
  postalCode,
  locationName,
  streetName,
  houseNumber,
]: Home): Address => ({
  countryCode,
  postalCode,
  locationName,
  streetName,
  houseNumber,
  letterBoxName: null,
  deliveryPoint: null,
  additionalDeliveryPtInfo: null,
  additionalLocationInfo: null,
  region: null,
  isValidated: true,
  createdAt: MEMBER_SINCE,
  updatedAt: MEMBER_SINCE,
});

/**
 * Cuts off the plus and the country code: "+32470120014" becomes 32 and "470120014", a mobile
 * number; "+3232345678" becomes 32 and "32345678", a fixed one.
 */
function readPhone(international: string): Phone {
  const countryCode = /^\+(32|33|352)/.exec(international)?.[1] ?? '32';
  return makePhone(countryCode, international.slice(countryCode.length + 1), MEMBER_SINCE);
}

/**
 * `at` is worked out at each call, from the clock of the control state; seeding passes its own
 * date instead.
 */
export const makePhone = (
  countryCode: string,
  number: string,
  at = now().toISOString(),
): Phone => ({
  type: isMobile(countryCode, number) ? 'mobile' : 'fixed',
  countryCode,
  number,
  createdAt: at,
  updatedAt: at,
});

/**
 * Patterns for the number after the country code, without a leading zero: "0470120014" would count
 * as fixed.
 */
const MOBILE: Record<string, RegExp> = { 32: /^4\d{8}$/, 33: /^[67]\d{8}$/, 352: /^6\d{8}$/ };
/**
 * A country without a pattern counts as mobile. `??` replaces only undefined, so a failed test
 * stays false.
 */
const isMobile = (countryCode: string, number: string) => MOBILE[countryCode]?.test(number) ?? true;

/** Names of what every customer has to give; what is missing holds them back at the door. An address can wait. */
export function missingData(profile: Profile): string[] {
  // The keys are the names that callers get back, in this order. An empty string is missing just
  // like null.
  const mandatory = {
    firstName: profile.firstName,
    lastName: profile.lastName,
    dateOfBirth: profile.dateOfBirth,
    phone: profile.phone[0],
  };
  return Object.entries(mandatory).flatMap(([name, value]) => (value ? [] : [name]));
}

/** Loyalty cards that were handed out in a store and belong to no account yet. */
const LOOSE_CARDS = [
  { cardNumber: '250077770001', postalCode: '2000', houseNumber: '7' },
  { cardNumber: '250077770002', postalCode: '5000', houseNumber: '21' },
];

/** Whose card it is, provided that the address fits: an account, nobody yet (null), or a wrong pair. */
export function findCardOwner(
  cardNumber: string,
  postalCode: string,
  houseNumber: string,
): Customer | null | 'mismatch' {
  // Without a known address nothing fits. A missing house number equals a blank one; otherwise
  // both parts must be equal after trimming, so "7 " fits "7" but "7a" doesn't.
  const fits = (known: { postalCode: string | null; houseNumber: string | null } | null) =>
    known?.postalCode === postalCode.trim() && (known.houseNumber ?? '') === houseNumber.trim();
  // Accounts go before loose cards. An unknown card and a wrong address give the same 'mismatch',
  // whereas "250077770001" with "2000" and "7" gives null. Callers must compare explicitly, since
  // 'mismatch' is truthy like a customer.
  const owner = listCustomers().find((customer) => customer.cardNumber === cardNumber);
  if (owner) return fits(profiles.get(owner.sub).address) ? owner : 'mismatch';
  return LOOSE_CARDS.some((card) => card.cardNumber === cardNumber && fits(card))
    ? null
    : 'mismatch';
}
