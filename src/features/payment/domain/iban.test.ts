/*
 * Checks the reading, validation and grouping of Belgian account numbers.
 */
import { groupIban, isValidIbanNumber, readIban } from './iban';

// Changing the last digit from 4 to 5 moves the remainder from 1 to 28, so the check digits no
// longer fit.
test.each([
  ['68539007547034', true],
  ['BE68539007547034', true],
  ['be68 5390 0754 7034', true],
  ['123be68 5390 0754 7034', true],
  ['68539007547035', false],
  ['6853900754703', false],
  ['685390075470341', false],
  ['68A39007547034', false],
  ['', false],
])('%p after the fixed “BE” is an account: %p', (text, isAccount) => {
  expect(isValidIbanNumber(readIban(text))).toBe(isAccount);
});

test('an account of another country or no text at all is none of ours', () => {
  expect([isValidIbanNumber('NL91ABNA0417164300'), isValidIbanNumber(undefined)]).toEqual([
    false,
    false,
  ]);
});

// The second number has 12 digits instead of 14.
test('only a complete number is shown in groups', () => {
  expect([groupIban('68539007547034'), groupIban('685390075470')]).toEqual([
    '68 5390 0754 7034',
    '685390075470',
  ]);
});
