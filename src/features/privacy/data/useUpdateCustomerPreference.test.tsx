/*
 * Runs the hook for customer values inside real providers, with a hand-made server whose mutations
 * fail and whose queries answer. It checks what the caller is told, what is cached and that no
 * error is left for the user.
 */
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { useStore } from '@/app/store/useStore';
import { PREFERENCES_KEYS } from './preferencesKeys';
import { useUpdateCustomerPreference } from './useUpdateCustomerPreference';

const withStore = (value: string) => ({ customerPreferences: [{ code: 'STORE', value }] });

test('a store whose answer was lost stays chosen when the server has it', async () => {
  onlineManager.setOnline(true);
  const key = PREFERENCES_KEYS.customerPreferences;
  // Starts from the old store, so that finding the new one later can't be a leftover.
  client.setQueryData(key, withStore('old'));
  const request = async ({ document }: { document: string }) => {
    // Tells the two kinds of operation apart by the text of the document. The query then reports
    // the new store, as if only the reply had been lost.
    if (document.includes('mutation')) throw new TypeError('Network request failed');
    return withStore('new');
  };
  const server = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };
  const { result } = renderHook(() => useUpdateCustomerPreference(), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <GraphQLClientContext value={server as never}>{children}</GraphQLClientContext>
      </QueryClientProvider>
    ),
  });
  const onSuccess = jest.fn();
  result.current({ code: 'STORE', value: 'new', onSuccess });
  // The returned function gives no promise, so the callback is the sign that the change has gone
  // through.
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  expect(client.getQueryData(key)).toEqual(withStore('new'));
  expect(useStore.getState().currentError).toBeFalsy();
});
