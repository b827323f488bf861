/** @jest-environment node */
import { findAddressMistake } from './addresses.ts';
import { searchCities } from './cities.ts';

/**
 * A complete address that passes; the cases below each change only what they are about.
 */
const gent = {
  countryCode: 'BE',
  postalCode: '9000',
  locationName: 'Gent',
  streetName: 'Veldstraat',
  houseNumber: '3',
};
const lille = { ...gent, countryCode: 'FR', postalCode: '59000', locationName: 'Lille' };

// Case, a leading space and a missing accent do not make a street unknown, as the second case
// shows. In France a street can be ambiguous, which brings suggestions.
test.each([
  [gent, undefined],
  [{ ...gent, streetName: ' rue de l’eglise' }, undefined],
  [{ ...gent, postalCode: '5000', streetName: 'Rue de Fer' }, undefined],
  [{ ...gent, postalCode: '9185', streetName: 'Wijkstraat' }, undefined],
  [{ ...gent, countryCode: 'NL', postalCode: '1012 AB' }, undefined],
  [{ ...gent, postalCode: '0000' }, 'POSTALCODE_NOT_FOUND'],
  [{ ...gent, streetName: 'Nergensstraat' }, 'STREET_NOT_FOUND'],
  [{ ...gent, houseNumber: 'x' }, 'INVALID_HOUSENR'],
  [{ ...gent, streetName: '' }, 'MANDATORY_FIELDS_UNFILLED'],
  [{ ...lille, streetName: 'Rue Nationale' }, 'AMBIGUOUS_STREET'],
])('the address %j: %p', (address, type) => {
  // No mistake means no object, and so an undefined type.
  expect(findAddressMistake(address)?.type).toBe(type);
});

test('any address that is proposed for France is taken', () => {
  const entered = { ...lille, streetName: 'Rue du Château', deliveryPoint: 'Étage 2' };
  const proposed = findAddressMistake(entered)?.addressSuggestions as (typeof lille)[];
  expect(proposed).toHaveLength(4);
  expect(proposed[0]).toMatchObject({
    streetName: 'Avenue du Château',
    houseNumber: '3',
    deliveryPoint: 'Étage 2',
  });
  // Each proposal goes back through the same check, so choosing one cannot lead to another
  // question.
  expect(proposed.map(findAddressMistake)).toEqual([undefined, undefined, undefined, undefined]);
});

// A name is found in the spelling that was typed, whatever the language: "Brussel" stays Dutch in
// French. A postal code has no language, so there the reader's decides.
test.each([
  ['bruxelles', 'fr', 'Bruxelles'],
  ['Brussel', 'fr', 'Brussel'],
  ['1000', 'fr', 'Bruxelles'],
  ['1000', 'nl', 'Brussel'],
  ['liege', 'nl', 'Liège'],
  ['4000', 'en', 'Liège'],
] as const)('who looks for %s in %s finds %s', (search, language, name) => {
  expect(searchCities(search, language).map((city) => city.name)).toEqual([name]);
});
