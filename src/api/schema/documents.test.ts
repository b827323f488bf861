/** @jest-environment node */
import * as schema from '.';
import { graphql } from '.';

const documents: Record<string, unknown> = { ...schema };

const exported = (ending: string) => Object.keys(documents).filter((name) => name.endsWith(ending));

test('every operation and fragment has its document', () => {
  expect(exported('Document')).toHaveLength(261);
  expect(exported('FragmentDoc')).toHaveLength(32);
});

test('an operation is sent exactly as the back end logs it', () => {
  expect(schema.CitiesDocument.toString()).toBe(
    '\n    query cities($search: String!) {\n  cities(search: $search) {\n    list {\n      postcode\n      name\n    }\n  }\n}\n    ',
  );
});

test.each([
  ['GetShoppingListDocument', ['ProductPromotion', 'ShoppingListSorted']],
  ['GetDeviceCertificateEnrolmentDocument', ['DeviceInfo', 'DeviceEnrollment']],
  [
    'PektoPromotionsForYouFragmentDoc',
    ['PektoPromotionsForYou', 'PektoBasicProduct', 'PektoCostActionPromo', 'PektoPromo'],
  ],
] as const)('%s appends each fragment once, in the shared order', (name, fragments) => {
  const text = String(documents[name]);
  expect([...text.matchAll(/^ *fragment (\w+) on/gm)].map(([, fragment]) => fragment)).toEqual(
    fragments,
  );
});

test('arguments are broken into lines past 80 characters', () => {
  expect(schema.SentPincodeForCertificateEnrolmentDocument.toString()).toMatch(
    /^ {2}sentPincodeForCertificateEnrolment\(.*\)/m,
  );
  expect(schema.SetInboxMessageAsReadDocument.toString()).toMatch(
    /^ {2}setInboxMessageAsRead\(\n {4}/m,
  );
});

const writtenInFeature = graphql(`
  query getMFAStatus {
    mfaStatus
  }
`);

test('the text of an operation gives way to its document', () => {
  expect(writtenInFeature).toBe(schema.GetMfaStatusDocument);
});
