/*
 * Checks how long a refusal by the server holds while the customer edits the address, and which
 * suggestions in an error are worth proposing.
 */
import { ClientError } from '@/app/server/clientError';
import { getAddressSuggestions, isStillRefused } from './addressErrors';
import { getAddress, getAddressValues } from './addressFields';

const values = getAddressValues({
  postalCode: '9000',
  locationName: 'Gent',
  streetName: 'Nergensstraat',
  houseNumber: '3',
});

// Compared are the fields from the country down to the refused one, here countryCode, postalCode,
// locationName and streetName. The house number comes after the street, so '4' in place of '3'
// changes nothing, while another town does. Blanks vanish in getAddress before the comparison.
test.each([
  ['the same', 'BE', {}, true],
  ['blanks around it', 'BE', { streetName: ' Nergensstraat ' }, true],
  ['another house', 'BE', { houseNumber: '4' }, true],
  ['another street', 'BE', { streetName: 'Veldstraat' }, false],
  ['the same street in another town', 'BE', { locationName: 'Gentbrugge' }, false],
  ['the same in another country', 'NL', {}, false],
] as const)('a refused street: %s', (_name, country, change, expected) => {
  const refusal = {
    field: 'streetName',
    message: 'Unknown',
    address: getAddress('BE', values),
  } as const;
  expect(isStillRefused(refusal, getAddress(country, { ...values, ...change }))).toBe(expected);
});

test('only whole addresses are proposed, without what no address has', () => {
  const lille = { postalCode: '59000', locationName: 'Lille', streetName: 'Rue du Pont' };
  // Only the first entry may come through, and without countryName. A street that is null becomes
  // an empty text, which makes the address incomplete; a missing house number, as in lille,
  // doesn't.
  const extensions = {
    addressSuggestions: [{ ...lille, countryName: 'France' }, { ...lille, streetName: null }, null],
  };
  const error = new ClientError({ status: 400, errors: [{ extensions }] }, { query: '' });
  expect(getAddressSuggestions(error)).toEqual([getAddressValues(lille)]);
  expect(getAddressSuggestions(new Error('offline'))).toEqual([]);
});
