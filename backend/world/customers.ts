import { randomUUID } from 'node:crypto';
import { list, read, write } from '../database.ts';
import { isDeleted } from './deletions.ts';

/** What a seeded customer is there to show. */
export type CustomerState =
  /** Complete Belgian profile, confirmed e-mail, two terms documents still to accept. */
  | 'complete'
  /** As `complete`, with a French mobile number: is asked for the country first. */
  | 'frenchNumber'
  | 'missingData'
  /** Has two mobile numbers, of which one may stay. */
  | 'twoNumbers'
  /** Also waits for the confirmation of a new e-mail address. */
  | 'blockedCode'
  /** Can also be called at home. */
  | 'expiredCode'
  | 'unconfirmedEmail'
  /** Signs sensitive actions with a second factor. */
  | 'secondFactor'
  /** Lives and shops in France. */
  | 'france'
  /** As many shopping lists as anybody has, one of them full, and favourites in nine collections. */
  | 'manyLists'
  /** One more product can be liked, then no other. */
  | 'manyFavorites'
  /** Complete profile, but nothing saved, nothing bought. */
  | 'new'
  /** Has registered in the app, whose form asks for no more than a name. */
  | 'newcomer'
  /** Uses the app without an account. */
  | 'unregistered';

/** These customers have just arrived, or haven't seen the new versions yet. */
export const STATES_WITH_OPEN_TERMS: readonly CustomerState[] = [
  'complete',
  'frenchNumber',
  'new',
  'newcomer',
  'unregistered',
];

export type Customer = {
  /** Subject of the tokens. */
  sub: string;
  /** Identifier that analytics and crash reports carry. Null: used without an account. */
  ecoid: string | null;
  registered: boolean;
  state: CustomerState;
  email: string | null;
  password: string | null;
  firstName: string;
  lastName: string;
  name: string;
  language: 'nl' | 'fr';
  /** International form, such as "+32470123456". */
  phone: string | null;
  /** True when the account has a second factor set up. */
  mfaEnabled: boolean;
  /** Twelve digits of the loyalty card. */
  cardNumber: string | null;
};

/** For the local back end only: every seeded customer signs in with it. */
export const SEED_PASSWORD = 'Welkom-123';

const seed = (
  number: number,
  state: CustomerState,
  name: [firstName: string, lastName: string],
  language: 'nl' | 'fr',
  phone: string | null,
): Customer => {
  const [firstName, lastName] = name;
  const end = String(number).padStart(4, '0');
  return {
    sub: `5f0c7a10-3b1e-4d52-9a60-00000000${end}`,
    ecoid: `ECO-7300${end}`,
    registered: true,
    state,
    email: `${plain(firstName)}.${plain(lastName)}@example.com`,
    password: SEED_PASSWORD,
    firstName,
    lastName,
    name: `${firstName} ${lastName}`,
    language,
    phone,
    mfaEnabled: state === 'secondFactor',
    cardNumber: `25001234${end}`,
  };
};

const plain = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[^a-zA-Z]/g, '')
    .toLowerCase();

/** The first one is the customer that the start command proposes. */
export const SEED_CUSTOMERS: readonly Customer[] = [
  seed(5678, 'complete', ['Emma', 'Verlinden'], 'nl', '+32470120001'),
  seed(5102, 'frenchNumber', ['Camille', 'Delcourt'], 'fr', '+33612340002'),
  seed(5103, 'missingData', ['Jonas', 'Wauters'], 'nl', null),
  seed(5104, 'blockedCode', ['Noor', 'Claessens'], 'nl', '+32470120004'),
  seed(5105, 'expiredCode', ['Hugo', 'Lambrecht'], 'nl', '+32470120005'),
  seed(5106, 'unconfirmedEmail', ['Élise', 'Marchand'], 'fr', '+32470120006'),
  seed(5107, 'secondFactor', ['Thomas', 'Renard'], 'fr', '+32470120007'),
  seed(5108, 'france', ['Lucie', 'Fontaine'], 'fr', '+33612340008'),
  seed(5109, 'new', ['Milan', 'Goossens'], 'nl', '+32470120009'),
  seed(5110, 'manyLists', ['Sofie', 'Aerts'], 'nl', '+32470120011'),
  seed(5111, 'manyFavorites', ['Inès', 'Lemaire'], 'fr', '+32470120012'),
  seed(5112, 'twoNumbers', ['Bram', 'Hendrickx'], 'nl', '+32470120013'),
];

/** Whether somebody has shopped here for a while, and so begins with purchases, lists and favourites. */
export const hasHistory = (sub: string) =>
  SEED_CUSTOMERS.some((customer) => customer.sub === sub && customer.state !== 'new');

const KIND = 'customer';

export function listCustomers(): Customer[] {
  const known = new Map(SEED_CUSTOMERS.map((customer) => [customer.sub, customer]));
  for (const { id, record } of list<Customer>(KIND)) known.set(id, record);
  return [...known.values()].filter(({ sub }) => !isDeleted(sub));
}

export function findCustomer(sub: string): Customer | undefined {
  if (isDeleted(sub)) return undefined;
  return read<Customer>(KIND, sub) ?? SEED_CUSTOMERS.find((customer) => customer.sub === sub);
}

export function findCustomerByEmail(email: string): Customer | undefined {
  const wanted = email.trim().toLowerCase();
  return listCustomers().find((customer) => customer.email?.toLowerCase() === wanted);
}

export function saveCustomer(customer: Customer): Customer {
  return write(KIND, customer.sub, customer);
}

type NewCustomer = Partial<Customer> & Pick<Customer, 'registered'>;

/** Adds somebody who registers or tries the app; whatever is not given gets a plain value. */
export function addCustomer(given: NewCustomer): Customer {
  const sub = given.sub ?? randomUUID();
  const firstName = given.firstName ?? '';
  const lastName = given.lastName ?? '';
  return saveCustomer({
    ecoid: given.registered ? `ECO-${sub.slice(0, 8).toUpperCase()}` : null,
    state: given.registered ? 'newcomer' : 'unregistered',
    email: null,
    password: null,
    language: 'nl',
    phone: null,
    mfaEnabled: false,
    cardNumber: given.registered ? nextCardNumber() : null,
    ...given,
    sub,
    firstName,
    lastName,
    name: `${firstName} ${lastName}`.trim(),
  });
}

function nextCardNumber(): string {
  const highest = listCustomers().map((customer) => Number(customer.cardNumber ?? 0));
  return String(Math.max(250090000000, ...highest) + 1);
}
