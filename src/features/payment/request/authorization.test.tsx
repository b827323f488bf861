import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { signAfterUnlocking } from '@/platform/keyStore';
import { BottomSheetActionsContext } from '@/ui/sheets/bottomSheetContexts';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { startDeadline } from './answerDeadline';
import { useSeamlessPayTransactionAuthorizeByUser } from './useSeamlessPayTransactionAuthorizeByUser';

const mockSend = jest.fn();
const mockRevoke = jest.fn();
const mockAlert = jest.fn();
const mockShowOtherDevice = jest.fn();
jest.mock('@/platform/keyStore', () => ({ signAfterUnlocking: jest.fn() }));
jest.mock('@/ui/alerts/useAlert', () => ({ useAlert: () => mockAlert }));
jest.mock('@/app/cache/useRequest', () => ({
  useCommand: () => mockSend,
  useRequest: () => mockSend,
}));
jest.mock('../activation/useSeamlessPayActivatedDeviceFoundAlert', () => ({
  useSeamlessPayActivatedDeviceFoundAlert: () => ({
    showActivatedDeviceFoundAlert: mockShowOtherDevice,
  }),
}));
jest.mock('../data/useRevokeSeamlessPayActivation', () => ({
  useRevokeSeamlessPayActivation: () => ({ mutate: mockRevoke }),
}));

const transaction = { requestId: 'a', amount: 12.5 } as never;
const sign = jest.mocked(signAfterUnlocking);
const closeBottomSheet = jest.fn();
const sheet = {
  closeBottomSheet,
  showBottomSheet: jest.fn(),
  onBottomSheetClosed: (callback: () => void) => callback(),
};
const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <BottomSheetActionsContext value={sheet}>{children}</BottomSheetActionsContext>
  </QueryClientProvider>
);
const app = () => useStore.getState();

function confirm() {
  const { result } = renderHook(useSeamlessPayTransactionAuthorizeByUser, { wrapper });
  return act(() => result.current.authorizeTransaction({ transaction, textToSign: 'text' }));
}

beforeEach(() => {
  jest.clearAllMocks();
  mockSend.mockResolvedValue({});
  sign.mockResolvedValue({ success: true, signature: 'signed' });
  app().resetPaymentRequestSlice();
  app().clearErrors();
  app().updateByNewTransactionPoll('pending', 'a');
  app().markCurrentStateAsDisplayed();
});

test('what the device has signed is sent', async () => {
  await confirm();
  const sent = { requestId: 'a', amount: 12.5, signature: 'signed' };
  expect(mockSend).toHaveBeenCalledWith(expect.objectContaining(sent));
  expect(app().currentTransaction?.status).toBe('PROCESSING_BY_HARVEL');
});

test('a payment that the back end didn’t carry out has failed, and can be confirmed again', async () => {
  mockSend.mockResolvedValueOnce({ authorizeSeamlessPayTransactionV2: { result: false } });
  await confirm();
  expect(app().currentTransaction?.status).toBe('PENDING_USER_AUTHORIZATION');
  await act(async () => app().currentError!.retryAction!());
  expect(mockSend).toHaveBeenCalledTimes(2);
  expect(app().currentTransaction?.status).toBe('PROCESSING_BY_HARVEL');
});

test('nothing is paid that the cashier cancels while the customer unlocks the phone', async () => {
  sign.mockImplementation(async () => {
    app().updateByNewTransactionPoll('cancelledByHarvelGroup', 'a');
    return { success: true, signature: 'signed' };
  });
  await confirm();
  expect(mockSend).not.toHaveBeenCalled();
});

test('nothing is paid once the time to answer is over: by then it may be paid in cash', async () => {
  startDeadline('a');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 91_000);
  await confirm();
  clock.mockRestore();
  expect(sign).toHaveBeenCalled();
  expect(mockSend).not.toHaveBeenCalled();
});

test('a payment whose answer is lost on its way hasn’t failed', async () => {
  mockSend.mockRejectedValue(new TypeError('Failed to fetch'));
  onlineManager.setOnline(true);
  await confirm();
  await act(async () => app().updateByNewTransactionPoll('processing', 'a'));
  expect(app().currentError).toBeNull();
  expect(client.isMutating()).toBe(0);
});

test('a lost answer is a failure only once the slowest till would have taken it', async () => {
  jest.useFakeTimers();
  mockSend.mockRejectedValue(new TypeError('Failed to fetch'));
  onlineManager.setOnline(true);
  await confirm();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(app().currentError).toBeNull();

  const poll = PAYMENTS_SEAMLESS_PAY_KEYS.seamlessPayActiveTransaction({ requestId: 'a' });
  client.setQueryData(poll, {});
  await act(() => jest.advanceTimersByTimeAsync(14_000));
  expect(app().currentError).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(app().currentError).not.toBeNull();
  jest.useRealTimers();
});

test('without a connection a confirmation fails, and pays nothing later', async () => {
  mockSend.mockRejectedValue(new TypeError('Failed to fetch'));
  onlineManager.setOnline(false);
  await confirm();
  const retry = app().currentError!.retryAction!;
  onlineManager.setOnline(true);

  app().updateByNewTransactionPoll('cancelledByHarvelGroup', 'a');
  await act(async () => retry());
  expect(mockSend).toHaveBeenCalledTimes(1);
});

test.each([
  ['ends mobile payment here', false],
  ['is right when another phone pays since, and says so', true],
])('a signature that the back end refuses %s', async (_, canPayWithOtherDeviceOnly) => {
  const extensions = { type: '/problem/bad-request/signature-invalid' };
  mockSend
    .mockRejectedValueOnce(
      new ClientError({ status: 400, errors: [{ extensions }] }, { query: '' }),
    )
    .mockResolvedValueOnce({ paymentStatus: { seamlessPay: { canPayWithOtherDeviceOnly } } });
  await confirm();
  expect(mockRevoke).toHaveBeenCalledTimes(canPayWithOtherDeviceOnly ? 0 : 1);
  expect(mockShowOtherDevice).toHaveBeenCalledTimes(canPayWithOtherDeviceOnly ? 1 : 0);
  expect(app().currentError).toBeNull();
});

test('a customer who closes the prompt can confirm again', async () => {
  sign.mockRejectedValue(new Error('code: -128, msg: User canceled the operation.'));
  await confirm();
  expect([closeBottomSheet, mockAlert, mockRevoke].map((call) => call.mock.calls.length)).toEqual([
    0, 0, 0,
  ]);
});

test('a device that fails to sign twice can pay no longer', async () => {
  sign.mockRejectedValue(new Error('The key is unusable'));
  await confirm();
  expect(mockRevoke).not.toHaveBeenCalled();
  const [{ buttons }] = mockAlert.mock.calls[0];
  await act(async () => buttons[0].onPress());
  expect(mockRevoke).toHaveBeenCalledWith('invalid configuration');
  expect(mockAlert).toHaveBeenCalledTimes(1);
});
