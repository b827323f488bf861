/** @jest-environment node */
import { PhoneType } from '@/api/schema/enums';
import {
  getCountryCodeForPhoneCode,
  getDefaultPhoneCountryCode,
  phoneCodeOptions,
} from './phoneCountryCodes';
import { formatPhoneNumber, getPhoneNumber, getPhoneNumbers } from './phoneNumber';
import { isValidLandlinePhoneNumber, isValidMobilePhoneNumber } from './phoneValidation';

/**
 * Jest moves jest.mock above the imports and lets its factory use outside variables only when
 * their names begin with "mock". The region is read at each call, so a test can still set it
 * later.
 */
let mockRegion: string | undefined;
jest.mock('@/platform/deviceLocale', () => ({ getDeviceRegion: () => mockRegion }));

// A Belgian mobile number has nine digits from the 4 on; with one digit fewer, 470 12 34 5 passes
// as a landline. Numbers outside 32 and 33 are judged by length alone, 6 to 15 digits with the
// calling code, so they are valid as both kinds.
test.each([
  ['32 470 12 34 56', true, false],
  ['32 0470/12.34.56', true, false],
  ['32 470 12 34 5', false, true],
  ['32 2 123 45 67', false, true],
  ['32 02 123 45 67', false, true],
  ['32 370 12 34 56', false, false],
  ['33 6 12 34 56 78', true, false],
  ['33 07 12 34 56 78', true, false],
  ['33 1 23 45 67 89', false, true],
  ['33 5 12 34 56 78', false, true],
  ['31 6 123 456 78', true, true],
  ['352 621 123 456', true, true],
  ['352 62', false, false],
  ['3526211234567890', false, false],
  ['+32 470 12 34 56', false, false],
])('%p: mobile %p, landline %p', (text, isMobile, isLandline) => {
  expect(isValidMobilePhoneNumber(text)).toBe(isMobile);
  expect(isValidLandlinePhoneNumber(text)).toBe(isLandline);
});

// A text without a calling code is read as Belgian. The zero typed after +32 is dropped in both
// the shown number and the link.
test.each([
  ['+32 0470 12 34 56', '+32 470 12 34 56', 'tel:+32470123456'],
  ['02 123 45 67', '+32 2 123 45 67', 'tel:+3221234567'],
  ['+33 6 12 34 56 78', '+33 6 12 34 56 78', 'tel:+33612345678'],
  ['call me', '', ''],
])('%p is shown as %p', (text, number, URL) => {
  expect(formatPhoneNumber(text)).toEqual({ number, URL });
});

test('a customer is shown with the mobile number first', () => {
  const fixed = { countryCode: '32', number: '02 123 45 67', type: PhoneType.Fixed };
  const mobile = { countryCode: '32', number: '0470 12 34 56', type: PhoneType.Mobile };
  expect(getPhoneNumber([fixed, mobile])).toBe('+32 470 12 34 56');
  expect(getPhoneNumber([fixed])).toBe('+32 2 123 45 67');
  // Without its calling code the number is read as a Belgian one.
  expect(getPhoneNumber([{ ...mobile, countryCode: null }])).toBe('+32 470 12 34 56');
  expect(getPhoneNumber([])).toBeUndefined();
  // Here the number stays as it was typed, zero included. toEqual passes over the fixed number,
  // which is undefined.
  expect(getPhoneNumbers([mobile])).toEqual({ mobilePhoneNumber: '+32 0470 12 34 56' });
});

test('calling codes', () => {
  // Where countries share a code, the first in the table answers: CA before US, KZ before RU, CW
  // before AN.
  expect(['1', '7', '599', '44', '9999'].map(getCountryCodeForPhoneCode)).toEqual([
    'CA',
    'KZ',
    'CW',
    'GB',
    undefined,
  ]);
  // Shared codes count once, so this number changes with a new code, not with another country for
  // an existing one.
  expect(phoneCodeOptions).toHaveLength(215);
  expect(phoneCodeOptions.slice(0, 2).map(({ label }) => label)).toEqual(['+32', '+33']);
});

// LU is in the table; a region that isn't there, or no region at all, falls back to the Belgian
// code.
test.each([
  ['LU', '352'],
  ['AQ', '32'],
  [undefined, '32'],
])('a device in %p calls with %p', (region, code) => {
  mockRegion = region;
  expect(getDefaultPhoneCountryCode()).toBe(code);
});
