/*
 * Checks when the request for a mandate may open the bank's page, and when the link screen may
 * start. The real useRequestMandate runs against a mocked server command, link opener and focus
 * state, while storage and the error store are real and therefore emptied before each test. Tests
 * steer it through mutable variables that the mocks read when called.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { AppStorage } from '@/app/storage/appStorage';
import { useStore } from '@/app/store/useStore';
import {
  BottomSheetActionsContext,
  BottomSheetStateContext,
} from '@/ui/sheets/bottomSheetContexts';
import { LinkAccountScreen } from './LinkAccountScreen';
import { useRequestMandate } from './useRequestMandate';

/**
 * The mock prefix is required: Jest hoists jest.mock calls above these declarations and lets their
 * factories refer only to outside variables named this way.
 */
const mockSend = jest.fn();
let mockIsFocused = true;
jest.mock('@/app/cache/useRequest', () => ({ useCommand: () => mockSend }));
jest.mock('@/app/links/openUrl', () => ({ openUrl: jest.fn(async () => true) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Read at each call, so a test can move the customer away after the hook has rendered.
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
const mockLinkAccount = jest.fn();
let mockPayer: { fullAddress?: string; phoneNumber?: string };
jest.mock('./useLinkAccountAction', () => ({ useLinkAccountAction: () => mockLinkAccount }));
jest.mock('./useLeaveOnceLinked', () => ({ useLeaveOnceLinked: () => false }));
jest.mock('../data/usePaymentProfile', () => ({ usePaymentProfile: () => mockPayer }));

const client = new QueryClient();
/**
 * One object shared by all renders. Changing it notifies nobody, so isOpen has to be set before
 * the hook renders.
 */
const sheet = { isOpen: false };
const onBottomSheetClosed = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <BottomSheetStateContext value={sheet}>
      <BottomSheetActionsContext value={{ onBottomSheetClosed } as never}>
        {children}
      </BottomSheetActionsContext>
    </BottomSheetStateContext>
  </QueryClientProvider>
);
/**
 * Holds escaped characters on purpose. Encoding it again would turn %2B into %252B, and the
 * address would no longer be the one that was signed.
 */
const eMandateUrl = 'https://bank.example/sign?hash=a%2Bb%3D';
/**
 * The hook takes the first value of the answer, whatever its field is called.
 */
const answer = { createPaymentMandateWithoutIban: { eMandateUrl, mandateId: 'm-1' } };

const request = async () => {
  const { result } = renderHook(() => useRequestMandate('LinkAccount', 'chosen'), { wrapper });
  await act(() => result.current.requestMandate());
  return result;
};

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused = true;
  sheet.isOpen = false;
  void AppStorage.removeItem('PAYMENT_MANDATE_ID');
  useStore.getState().clearErrors();
  // clearAllMocks forgets calls but keeps implementations, which openUrl needs. Here the reset
  // also drops a leftover one-time rejection before the default answer is set again.
  mockSend.mockReset().mockResolvedValue(answer);
});

test('the bank’s address is opened as it was signed, once the mandate is known for the way back', async () => {
  jest.mocked(openUrl).mockImplementationOnce(async () => {
    expect(AppStorage.getString('PAYMENT_MANDATE_ID')).toBe('m-1');
    return true;
  });
  const result = await request();
  expect(openUrl).toHaveBeenCalledWith(
    eMandateUrl,
    expect.objectContaining({ encodeURI: false, inSameTab: true }),
  );
  // A second mandate would take the place of the one that the customer is about to sign.
  await waitFor(() => expect(result.current.isRequesting).toBe(true));
});

test('who has left meanwhile isn’t sent to the bank, but who tries again from elsewhere is', async () => {
  mockIsFocused = false;
  await request();
  expect(openUrl).not.toHaveBeenCalled();
  // Rejects once only, so the retry below gets the normal answer.
  mockSend.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await request();
  // The focus is still elsewhere. The retry opens the bank all the same, because it replaces the
  // focus check with one that is always true.
  await act(async () => useStore.getState().currentError!.retryAction!());
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(AppStorage.getString('PAYMENT_MANDATE_ID')).toBe('m-1');
});

test.each([
  ['stays', true, 1],
  ['leaves', false, 0],
])('the bank waits for who is asked whether to leave, and %s', async (_case, stays, pages) => {
  sheet.isOpen = true;
  const { result } = renderHook(() => useRequestMandate('LinkAccount', 'chosen'), { wrapper });
  // Not awaited: the request stays pending until the callback given to onBottomSheetClosed is
  // called, which this test does by hand further down.
  await act(async () => void result.current.requestMandate());
  await waitFor(() => expect(onBottomSheetClosed).toHaveBeenCalled());
  expect(openUrl).not.toHaveBeenCalled();
  mockIsFocused = stays;
  // Closes the sheet. The focus was set just before, since the hook checks it only after this
  // wait.
  await act(async () => onBottomSheetClosed.mock.calls[0][0]());
  expect(openUrl).toHaveBeenCalledTimes(pages);
});

test('no mandate begins without a phone number', () => {
  mockPayer = { fullAddress: 'Road 1' };
  const { rerender } = render(<LinkAccountScreen />);
  const button = screen.getByTestId('requestPaymentFunctionButton');
  fireEvent.click(button);
  expect(mockLinkAccount).not.toHaveBeenCalled();
  // The mocked profile is read on each render, so a new object and a rerender are enough to supply
  // the number.
  mockPayer = { ...mockPayer, phoneNumber: '0470 00 00 00' };
  rerender(<LinkAccountScreen />);
  fireEvent.click(button);
  expect(mockLinkAccount).toHaveBeenCalledTimes(1);
});
