/*
 * Checks that a refusal yields a reason only if both its status and its type fit.
 */
import { ClientError } from '@/app/server/clientError';
import { getValidationError } from './verificationError';

// The second row holds two known words, and 'OTP-expired' wins because it stands first in the list
// of reasons. The last row has a known word too, but its status 500 rules it out.
test.each([
  [400, '/problem/bad-request/OTP-incorrect', 'InvalidCode'],
  [400, 'OTP-expired, too-many-attempts', 'ExpiredCode'],
  [400, 'too-many-attempts', 'TooManyWrongAttempts'],
  [400, 'signature-invalid', undefined],
  [500, 'OTP-incorrect', undefined],
])('a refusal with %d “%s” is about the code: %p', (status, type, reason) => {
  const response = { status, errors: [{ extensions: { status, type } }] };
  expect(getValidationError(new ClientError(response, { query: '' }))).toBe(reason);
});

test('a dropped connection says nothing about the code', () => {
  expect(getValidationError(new TypeError('Failed to fetch'))).toBeUndefined();
});
