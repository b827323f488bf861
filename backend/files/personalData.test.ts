/** @jest-environment node */
import { changeControl, resetControl } from '../control/state.ts';
import { clearDatabase, read } from '../database.ts';
import type { Context } from '../graphql/context.ts';
import { personalDataResolvers } from '../graphql/personalData.ts';
import { makePdf } from '../pages/pdf.ts';
import {
  addCustomer,
  findCustomer,
  findCustomerByEmail,
  SEED_CUSTOMERS,
} from '../world/customers.ts';
import { listsOf } from '../world/lists.ts';
import { DAY } from '../world/localTime.ts';
import { profiles } from '../world/profiles.ts';
import { saved } from '../world/saved.ts';
import { describeAll } from './personalData.ts';

const [emma] = SEED_CUSTOMERS;
const deleteAccountOf = (customer: typeof emma) =>
  personalDataResolvers.accountDeleted({}, { customer } as Context);

beforeEach(() => {
  clearDatabase();
  resetControl();
});

test('whatever is kept of a customer stands in the overview, by name', () => {
  saved<object>('a-later-feature', () => ({ boughtLast: '24 roses', isOften: true }));
  const text = JSON.stringify(describeAll(emma!.sub, 'en'));
  for (const known of ['Lindelaan', 'emma.verlinden@example.com', 'Shopping lists', '24 roses'])
    expect(text).toContain(known);
  expect(text).not.toContain(emma!.password);
});

test('a document has as many pages as its text needs, whatever letters are in it', () => {
  const words = Array.from(
    { length: 200 },
    (_, index) => `line ${index} (π \\ œ ’ 🥐) ${'x'.repeat(90)}`,
  );
  const pdf = makePdf('€ 5', words).toString('latin1');
  const pages = pdf.match(/\/Type \/Page /g)!.length;
  expect(pages).toBeGreaterThan(10);
  expect(pdf).toContain(`/Count ${pages}`);
  expect(pdf).toContain('(\x80 5)');
  expect(pdf).toContain("(line 199 \\(? \\\\ \x9c ' ?\\))");
  // Readers find each object by its place.
  const [, start] = /startxref\n(\d+)/.exec(pdf)!;
  const places = pdf.slice(Number(start)).match(/\d{10}(?= 00000 n)/g)!;
  places.forEach((place, index) =>
    expect(pdf.slice(Number(place))).toMatch(new RegExp(`^${index + 1} 0 obj`)),
  );
});

test('an account is gone after some days, with its data, its card and its password', () => {
  profiles.change(emma!.sub, (profile) => (profile.firstName = 'Em'));
  expect(deleteAccountOf(emma)).toEqual({ isAccepted: true });
  expect(findCustomer(emma!.sub)).toBeDefined();
  changeControl({ clockOffset: 4 * DAY });
  expect(findCustomer(emma!.sub)).toBeUndefined();
  expect(findCustomerByEmail(emma!.email!)).toBeUndefined();
  expect(read('profile', emma!.sub)).toBeUndefined();
  expect(listsOf(emma!.sub)).toEqual([]);
});

test('who tries the app is without data at once, and can still sign out', () => {
  const guest = addCustomer({ registered: false });
  saved('newsletters', () => ({})).set(guest.sub, { weekly: true });
  expect(deleteAccountOf(guest)).toEqual({ isAccepted: true });
  expect(read('newsletters', guest.sub)).toBeUndefined();
  expect(findCustomer(guest.sub)).toBeDefined();
});
