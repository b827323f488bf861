/** @jest-environment node */
import { DUTCH_COUNTRY_NAMES, ENGLISH_COUNTRY_NAMES, FRENCH_COUNTRY_NAMES } from './countryNames';
import { getFullAddress } from './fullAddress';
import { getFullName, getInitials } from './personName';

const home = {
  streetName: 'Kerkstraat',
  houseNumber: '12',
  letterBoxName: 'B',
  postalCode: '1500',
  locationName: 'Halle',
  countryCode: 'BE',
};

test.each([
  [home, 'Kerkstraat 12 B\n1500 Halle\nBelgium'],
  [{ postalCode: '1000', countryCode: 'BE' }, '1000\nBelgium'],
  [{ ...home, letterBoxName: '', countryCode: 'EH' }, 'Kerkstraat 12\n1500 Halle\nEH'],
  [{ streetName: '', countryCode: null }, ''],
  [{}, undefined],
  [null, undefined],
])('the address %p', (address, text) => {
  expect(getFullAddress(address, ENGLISH_COUNTRY_NAMES)).toBe(text);
});

test('every list names the same countries, each once', () => {
  const codes = ENGLISH_COUNTRY_NAMES.map(({ value }) => value);
  expect(new Set(codes).size).toBe(239);
  for (const list of [FRENCH_COUNTRY_NAMES, DUTCH_COUNTRY_NAMES]) {
    expect(list.map(({ value }) => value).toSorted()).toEqual(codes.toSorted());
  }
  expect(FRENCH_COUNTRY_NAMES.at(-1)?.label).toBe('Île de Man');
});

test.each([
  [{ firstName: 'Jan', lastName: 'de Smet' }, 'Jan de Smet', 'Jd'],
  [{ firstName: null, lastName: 'Peeters' }, 'Peeters', 'P'],
  [undefined, '', ''],
])('the person %p', (person, name, initials) => {
  expect([getFullName(person), getInitials(person)]).toEqual([name, initials]);
});
