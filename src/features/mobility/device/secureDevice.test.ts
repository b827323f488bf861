/*
 * Runs `useSecureDevice` with a mocked signature and a mocked enrolment, which leaves its own
 * handling of codes under test: which code is checked, when `onSecured` is called and when an
 * error text appears.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { useSecureDevice } from './useSecureDevice';

const mockEnrol = jest.fn();
jest.mock('./deviceSignature', () => ({
  getDeviceSignature: async () => ({ publicKey: 'key', encryptedDeviceId: 'signed' }),
}));
jest.mock('./useDeviceEnrolment', () => ({
  useDeviceEnrolment: () => ({ enrolDeviceWithCertificate: mockEnrol }),
}));

test('a code that was corrected while the wrong one was checked is checked too', async () => {
  mockEnrol.mockImplementation(async ({ twoFACode }) => twoFACode === '222222');
  const onSecured = jest.fn();
  const { result } = renderHook(() => useSecureDevice(onSecured));
  // The second call comes while the first check is running, so it only stores its code and gets
  // the same promise. Once '111111' is refused, the stored code differs from it, and the check
  // runs again with '222222'.
  act(() => {
    void result.current.onChangeOneTimeCode('111111');
    void result.current.onChangeOneTimeCode('222222');
  });
  await waitFor(() => expect(onSecured).toHaveBeenCalledTimes(1));
  expect(result.current.error).toBe('');
});

test.each([
  ['wrong when the server says so', false, true],
  ['not called wrong for want of an answer', undefined, false],
])('a code is %s', async (_case, answer, isWrong) => {
  mockEnrol.mockResolvedValue(answer);
  const { result } = renderHook(() => useSecureDevice(jest.fn()));
  await act(async () => void result.current.onChangeOneTimeCode('111111'));
  await waitFor(() => expect(mockEnrol).toHaveBeenCalled());
  expect(result.current.error !== '').toBe(isWrong);
});
