/*
 * Runs the deletion for a registered customer, once with a lost answer and once with a refusal.
 * Alert, connection check and leaving are replaced, so that one call goes straight through to the
 * request.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { UNSAFE_QUERY_CLIENT_REF as queryClient } from '@/app/cache/queryClient';
import { setupI18n } from '@/app/language/setupI18n';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { useStore } from '@/app/store/useStore';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import type { AlertRequest } from '@/ui/alerts/useAlert';
import { useToastStore } from '@/ui/toasts/toastStore';
import { useDeleteAccount } from './useDeleteAccount';

jest.mock('@/app/internet/useOfflineToast', () => ({
  useOfflineToast: () => ({ performOnline: ({ onSuccess }: never) => (onSuccess as () => void)() }),
}));
jest.mock('@/navigation/useLeaveScreen', () => ({ useLeaveScreen: () => mockLeave }));
// Presses the destructive button as soon as the alert is asked for, which stands for a customer
// who confirms.
jest.mock('@/ui/alerts/useAlert', () => ({
  useAlert:
    () =>
    ({ buttons }: AlertRequest) =>
      buttons!.find(({ style }) => style === 'destructive')!.onPress!(),
}));
/**
 * Jest lifts the mocks above this line and lets them use names that begin with `mock`. The factory
 * reads it only when the hook is called, and by then it is set.
 */
const mockLeave = jest.fn();
const request = jest.fn();

async function deleteAccount() {
  await setupI18n();
  mockLeave.mockClear();
  // Makes the customer a registered one, so a success ends in leaving and a toast, not in a reset
  // and reload.
  useEncryptedStore.setState({ accessToken: 'a', refreshToken: 'r', unregistered: false });
  const client = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };
  const { result } = renderHook(useDeleteAccount, {
    wrapper: ({ children }) => (
      <GraphQLClientContext value={client as never}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </GraphQLClientContext>
    ),
  });
  await act(async () => result.current.handleDeleteAccount());
  // The handler returns before the mutation is over, so the helper waits for it here.
  await waitFor(() => expect(result.current.isDeleting).toBe(false));
}

test('a deletion whose answer was lost is told as accepted', async () => {
  // The first call fails without an answer; the second, which asks what has come of it, says that
  // the deletion is accepted.
  request
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
    .mockResolvedValueOnce({ accountDeleted: { isAccepted: true } });
  await deleteAccount();
  expect(mockLeave).toHaveBeenCalledTimes(1);
  expect(useToastStore.getState().toast.visible).toBe(true);
  expect(useStore.getState().currentError).toBeNull();
});

test('a refused deletion leaves the customer where they are, and says so', async () => {
  request.mockResolvedValueOnce({ accountDeleted: { isAccepted: false } });
  await deleteAccount();
  expect(mockLeave).not.toHaveBeenCalled();
  // The test above ends with no error in the store, so the one found here comes from the refusal.
  expect(useStore.getState().currentError).not.toBeNull();
});
