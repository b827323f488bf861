/*
 * Tests the verification of a mailed code with the real query client and store, while signing and
 * sending are mocks. Each test prepares their answers, runs `verify()` and looks at the callback,
 * the cached status, the current error or the validation error. Client and store are shared by the
 * tests, so `beforeEach` has to put status, errors and mocks back first.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { ClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { signAfterUnlocking } from '@/platform/keyStore';
import { PAYMENTS_KEYS } from '../data/queryKeys';
import { useSeamlessPayVerifyOTP } from './useSeamlessPayVerifyOTP';

/**
 * Plays the server. It is handed over in `beforeEach`, and its second argument holds the variables
 * of a request.
 */
const send = jest.fn();
// Jest lifts this call above the imports, so the hook gets the mock too. The whole module is
// replaced: nothing but `signAfterUnlocking` exists in it.
jest.mock('@/platform/keyStore', () => ({ signAfterUnlocking: jest.fn() }));

/**
 * Counts up before each test, giving 'customer 1', 'customer 2' and so on, so no two tests open
 * their changes under the same name.
 */
let customers = 0;
const sign = jest.mocked(signAfterUnlocking);
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const none = {
  canPay: false,
  canActivate: false,
  canPayWithOtherDeviceOnly: false,
  isSeamlessPayUser: false,
  isDeviceRegistered: false,
};
/**
 * Laid over `none` it turns three fields true; `canActivate` and `canPayWithOtherDeviceOnly` stay
 * false.
 */
const here = { canPay: true, isSeamlessPayUser: true, isDeviceRegistered: true };
const readStatus = () => client.getQueryData(PAYMENTS_KEYS.paymentStatus)!.paymentStatus!;
const currentError = () => useStore.getState().currentError;

/**
 * Mounts the hook anew and waits until `verifyOTP` has settled. A retry started afterwards isn't
 * covered by this wait, so a test has to await it itself.
 */
async function verify() {
  const onVerified = jest.fn();
  const texts = { promptMessage: 'Unlock', errorMessage: 'It failed' };
  const { result } = renderHook(() => useSeamlessPayVerifyOTP(texts), { wrapper });
  await act(() => result.current.verifyOTP('123456', onVerified));
  return { onVerified, result };
}

beforeEach(() => {
  jest.clearAllMocks();
  openChangesOf(`customer ${(customers += 1)}`);
  sendChangesWith(send);
  useStore.getState().clearErrors();
  sign.mockResolvedValue({ success: true, signature: 'signed' });
  // `mockReset` also drops one-time answers that were queued but not used, which `clearAllMocks`
  // leaves in place. Without it they could reach the next test.
  send.mockReset().mockResolvedValue({ verifySeamlessPayOTP: { result: true } });
  client.setQueryData(PAYMENTS_KEYS.paymentStatus, {
    paymentStatus: { canPay: true, progress: null, seamlessPay: none },
  });
});

// The account decides what a yes leads to: with `canPay` true the device can pay, with false it is
// only registered.
test.each([
  [true, { ...none, ...here }],
  [false, { ...none, isDeviceRegistered: true }],
])(
  'who has an account (%p) can pay at once; the code itself is never sent',
  async (canPay, shown) => {
    client.setQueryData(PAYMENTS_KEYS.paymentStatus, {
      paymentStatus: { canPay, progress: null, seamlessPay: none },
    });
    const { onVerified } = await verify();
    expect(onVerified).toHaveBeenCalledTimes(1);
    expect(readStatus().seamlessPay).toEqual(shown);
    expect(send.mock.calls[0][1]).toMatchObject({ signedOTP: 'signed' });
    // Searches all calls as one text, so the code would be found in whichever field it stood.
    expect(JSON.stringify(send.mock.calls)).not.toContain('123456');
  },
);

test('only a plain yes activates the device; the retry goes the whole way', async () => {
  // Only the first answer is a no. The retry gets the default from `beforeEach`, which is a yes.
  send.mockResolvedValueOnce({ verifySeamlessPayOTP: { result: false } });
  const { onVerified } = await verify();
  expect(onVerified).not.toHaveBeenCalled();
  expect(readStatus().seamlessPay).toEqual(none);
  expect(currentError()).toMatchObject({ message: 'It failed' });
  await act(async () => currentError()!.retryAction!());
  await waitFor(() => expect(onVerified).toHaveBeenCalledTimes(1));
  // One signature for each attempt: the retry signs the code again instead of sending the old
  // signature.
  expect(sign).toHaveBeenCalledTimes(2);
});

test('a lost answer is no failure: the server is asked whether it knows the device', async () => {
  // The first request fails without an answer. The next one gets a payment status, and its
  // `isDeviceRegistered: true` is what turns the failure into a success.
  send
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
    .mockResolvedValue({ paymentStatus: { seamlessPay: { ...none, isDeviceRegistered: true } } });
  const { onVerified } = await verify();
  expect(onVerified).toHaveBeenCalledTimes(1);
  expect(currentError()).toBeNull();
});

test('a wrong code is told beside the code, and a closed prompt not at all', async () => {
  // The type contains 'OTP-incorrect', which becomes 'InvalidCode' when the status is 400.
  const extensions = { status: 400, type: '/problem/bad-request/OTP-incorrect' };
  send.mockRejectedValueOnce(
    new ClientError({ status: 400, errors: [{ extensions }] }, { query: '' }),
  );
  const { result } = await verify();
  await waitFor(() => expect(result.current.validationError).toBe('InvalidCode'));
  // A prompt can end in two ways without a signature: with `success: false`, or with a thrown
  // error. Neither may leave a current error.
  sign.mockResolvedValueOnce({ success: false, error: null });
  await verify();
  sign.mockRejectedValueOnce(new Error('code: -128'));
  await verify();
  expect(currentError()).toBeNull();
});
