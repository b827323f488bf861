/*
 * Checks the rules for personal data: when a new name counts as a major difference, which changes
 * are sent, and which birthdays are accepted.
 */
import { renderHook } from '@testing-library/react';
import { CommunicationLanguage, GenderCode, PhoneType } from '@/api/schema/enums';
import { findChanges, getPersonalDataValues, hasMajorDifference } from './personalData';
import { isOldEnough, usePersonalDataRules } from './usePersonalDataRules';

// The limit is three letters: 'abcxyz' swaps exactly three and passes, while 'wxyz-abcde' adds
// four and 'abcdefg' to 'abc' removes four. Hyphens and case don't count.
test.each([
  ['ab-cd', 'ab cd', false],
  ['abcdef', 'ABCDEFG', false],
  ['abcdef', 'abcxyz', false],
  ['abcde', 'wxyz-abcde', true],
  ['abcdefg', 'abc', true],
  [null, 'Noor', true],
])('%p becomes %p: somebody has to look at it: %p', (stored, entered, isMajor) => {
  expect(hasMajorDifference(stored, entered)).toBe(isMajor);
});

const phone = (type: PhoneType, number: string) => ({
  type,
  countryCode: '32',
  number,
  createdAt: null,
  updatedAt: null,
});

const stored = {
  firstName: 'Emma',
  lastName: 'Verlinden',
  dateOfBirth: '1988-04-17T00:00:00.000Z',
  genderCode: GenderCode.F,
  communicationLanguage: CommunicationLanguage.Nl,
  phone: [phone(PhoneType.Mobile, '470120001'), phone(PhoneType.Fixed, '32345678')],
};
/**
 * The stored Dutch wins over the app's 'fr', so these values hold no change until a case adds one.
 */
const entered = getPersonalDataValues(stored, 'fr');

test.each([
  ['nothing', {}, {}],
  ['a name, without the blanks around it', { lastName: 'Verlindens ' }, { lastName: 'Verlindens' }],
  ['the same day at another hour', { dateOfBirth: new Date(1988, 3, 17, 20) }, {}],
  [
    'a phone number',
    { phoneNumber: '0470/12.00.99' },
    { phone: { countryCode: '32', number: '0470120099' } },
  ],
])('is sent: %s', (_name, change, expected) => {
  expect(findChanges(stored, { ...entered, ...change })).toEqual(expected);
});

test('a new customer is written to in the language of the app', () => {
  const values = getPersonalDataValues({}, 'fr');
  expect(findChanges({}, values)).toMatchObject({ communicationLanguage: 'FR' });
});

// The day decides, not the hour: born at noon, the customer is 18 at 00:01.
test.each([
  [new Date(2026, 5, 14, 23, 59), false],
  [new Date(2026, 5, 15, 0, 1), true],
])('who is born on 15 June 2008 is 18 at %p: %p', (now, isAdult) => {
  expect(isOldEnough(new Date(2008, 5, 15, 12), now)).toBe(isAdult);
});

// The year 88 is given in milliseconds because new Date(88, 0) would mean 1988.
test.each([
  ['half a date', new Date(NaN), false],
  ['the year 88', new Date(-59_374_000_000_000), false],
  ['a day to come', new Date(2096, 0, 1), false],
  ['a birthday', new Date(1988, 3, 17, 12), true],
])('a date of birth can be %s', async (_name, dateOfBirth, isTaken) => {
  const { result: rules } = renderHook(() => usePersonalDataRules({ withPhone: false }));
  const answer = rules.current.validateAt('dateOfBirth', { dateOfBirth });
  // A refused date rejects the promise, which is turned into false here.
  expect(await answer.then(Boolean, () => false)).toBe(isTaken);
});
