/*
 * Runs the phones' key store against a mocked biometrics library, with a map in place of the
 * secure store. The noted public key and the phone's answer about the pair can thus be made to
 * disagree. One-time mock answers override the good defaults for a single call, so a second call
 * shows what the first left behind.
 */
import * as phone from '@sbaiahmed1/react-native-biometrics';

jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  authenticateWithOptions: jest.fn(),
  createKeys: jest.fn(async () => ({ publicKey: 'public' })),
  deleteKeys: jest.fn(),
  getKeyAttributes: jest.fn(async () => ({ exists: true })),
  isSensorAvailable: jest.fn(async () => ({ isDeviceSecure: true })),
  signWithOptions: jest.fn(),
}));
const mockSecrets = new Map<string, string>();
jest.mock('./secureStore', () => ({
  readSecret: (name: string, service: string) => mockSecrets.get(service + name) ?? null,
  writeSecret: (name: string, secret: string, service: string) =>
    mockSecrets.set(service + name, secret),
  removeSecret: async (name: string, service: string) => mockSecrets.delete(service + name),
}));

// The phones' own, since tests otherwise get the browser's.
const { askToUnlock, createKeyPair, findPublicKey, signAfterUnlocking } =
  jest.requireActual<typeof import('./keyStore')>('./keyStore.ts');

// Replaces the pair of the previous test, so each one starts with `public` noted under
// `public-keys.unlocked` + `pay`.
beforeEach(() => createKeyPair('pay', 'unlocked'));

test('a pair is gone with the lock of the phone, and a new one takes the place of the old', async () => {
  await expect(findPublicKey('pay')).resolves.toBe('public');
  // Holds for one call only: the last lookup meets a secure device again, so its null has to come
  // from the deleted note.
  jest.mocked(phone.isSensorAvailable).mockResolvedValueOnce({
    available: false,
    isDeviceSecure: false,
  });
  await expect(findPublicKey('pay')).resolves.toBeNull();
  expect(phone.deleteKeys).toHaveBeenLastCalledWith('pay');
  // Also once there is a lock again.
  await expect(findPublicKey('pay')).resolves.toBeNull();
});

test('a store that can’t be asked says nothing about its pairs', async () => {
  // Taken as a plain "no", this answer would get the pair deleted, and the second lookup would
  // give null.
  jest.mocked(phone.getKeyAttributes).mockResolvedValueOnce({ exists: false, error: 'busy' });
  await expect(findPublicKey('pay')).rejects.toThrow('busy');
  await expect(findPublicKey('pay')).resolves.toBe('public');
});

test.each([
  ['USER_CANCEL', true],
  ['USER_CANCELED', true],
  ['SYSTEM_CANCELED', true],
  ['BIOMETRIC_LOCKOUT', false],
])('%s counts as closing the question: %p', async (errorCode, isClosed) => {
  jest.mocked(phone.signWithOptions).mockResolvedValueOnce({ success: false, errorCode });
  const message = await signAfterUnlocking('pay', 'text', 'Unlock').catch(String);
  expect(String(message).includes('-128')).toBe(isClosed);

  // Signing reports its code in a result, while this call rejects with it. Both have to sort the
  // codes alike.
  const refusal = Object.assign(new Error('refused'), { code: errorCode });
  jest.mocked(phone.authenticateWithOptions).mockRejectedValueOnce(refusal);
  const outcome = await askToUnlock('Unlock').catch(() => 'failed');
  expect(outcome).toEqual(isClosed ? { success: false, error: refusal } : 'failed');
});
