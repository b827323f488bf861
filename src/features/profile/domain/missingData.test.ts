/*
 * Checks that a choice is asked for when two phones have the same type, and not for one of each,
 * none or undefined.
 */
import { PhoneType } from '@/api/schema/enums';
import { isPreferredNumberNeeded } from './missingData';

const { Fixed, Mobile } = PhoneType;

test.each([
  [[Mobile, Fixed], false],
  [[Mobile, Mobile], true],
  [[Fixed, Fixed, Mobile], true],
  [[], false],
  [undefined, false],
])('phones %p: a choice is needed: %p', (types, isNeeded) => {
  expect(isPreferredNumberNeeded(types?.map((type) => ({ type })))).toBe(isNeeded);
});
