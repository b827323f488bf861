import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { enrolDeviceWithCertificateDocument } from '../operations';
import { secureDevice } from './deviceSecurity';

const lost = new TypeError('Failed to fetch');
/**
 * Handed in as `securedBefore`: a device that still carries this date does not count as newly
 * secured.
 */
const OLD = '2026-01-01';

const securedOn = (enrolledDateTime: string) => ({
  deviceCertificateEnrolment: [
    {
      enrollmentStatus: 'twoFactorSecure',
      deviceApps: [{ deviceEnrollments: [{ enrolledDateTime }] }],
    },
  ],
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['secured since', securedOn('2026-02-02'), true],
  ['known with the key that it has lost', securedOn(OLD), lost],
  ['unknown', { deviceCertificateEnrolment: [] }, lost],
])('after a lost answer, a device that is %s', async (how, known, outcome) => {
  openChangesOf(how);
  const send = jest.fn(async (document: unknown) => {
    if (document === enrolDeviceWithCertificateDocument) throw lost;
    return known;
  });
  sendChangesWith(send as never);
  const certificate = { twoFACode: '123456', publicKey: 'key', encryptedDeviceUniqueId: 'id' };
  // The catch turns a rejection into a value, so one `toBe` covers both outcomes and no rejection
  // goes unhandled while the timers advance.
  const secured = secureDevice({ ...certificate, securedBefore: OLD }).catch((error) => error);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await secured).toBe(outcome);
  // A code counts once.
  const codes = send.mock.calls.filter(
    ([document]) => document === enrolDeviceWithCertificateDocument,
  );
  expect(codes).toHaveLength(1);
});
