/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { graphql } from '.';
import agreedOperations from './agreedOperations.json';

const folder = join(__dirname, 'generated/documents');

/**
 * Takes the operation name without folder or extension. A name with no generated file makes
 * readFileSync throw, which fails the calling test.
 */
const getDocument = (operation: string): string =>
  JSON.parse(readFileSync(join(folder, `${operation}.json`), 'utf8'));

test('every agreed operation has its document', () => {
  const names = readdirSync(folder).map((file) => file.replace('.json', ''));
  // The check runs one way: an agreed name without a file fails, while extra generated documents
  // are accepted.
  expect(names).toEqual(expect.arrayContaining(agreedOperations));
});

test('an operation is sent exactly as the back end logs it', () => {
  // Leading and trailing whitespace is part of the match, so a change of indentation alone fails
  // here.
  expect(getDocument('cities')).toBe(
    '\n    query cities($search: String!) {\n  cities(search: $search) {\n    list {\n      postcode\n      name\n    }\n  }\n}\n    ',
  );
});

test.each([
  ['getShoppingList', ['ProductPromotion', 'ShoppingListSorted']],
  ['getDeviceCertificateEnrolment', ['DeviceInfo', 'DeviceEnrollment']],
  [
    'pektoActionsForYou',
    ['PektoBasicProduct', 'PektoCostActionPromo', 'PektoPromo', 'PektoPromotionsForYou'],
  ],
])('%s appends each fragment once, in the shared order', (operation, fragments) => {
  // With the m flag, ^ matches at each line start, so fragment definitions are found and spreads
  // such as ...DeviceInfo are not.
  const matches = getDocument(operation).matchAll(/^ *fragment (\w+) on/gm);
  expect(Array.from(matches, ([, fragment]) => fragment)).toEqual(fragments);
});

test('arguments are broken into lines past 80 characters', () => {
  expect(getDocument('sentPincodeForCertificateEnrolment')).toMatch(
    /^ {2}sentPincodeForCertificateEnrolment\(.*\)/m,
  );
  expect(getDocument('setInboxMessageAsRead')).toMatch(/^ {2}setInboxMessageAsRead\(\n {4}/m);
});

const writtenInFeature = graphql(`
  query getMFAStatus {
    mfaStatus
  }
`);

test('the text of an operation gives way to its document', () => {
  // toBe compares strings by value, so graphql has to return the stored text, not the template's
  // own.
  expect(writtenInFeature).toBe(getDocument('getMFAStatus'));
});
