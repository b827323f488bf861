import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { usePektoGetContactDetails } from './usePektoGetContactDetails';

const request = jest.fn();
const server = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };

test('who had no address isn’t told so while the answer after that is missing', async () => {
  onlineManager.setOnline(true);
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLClientContext.Provider value={server as never}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </GraphQLClientContext.Provider>
  );
  request.mockResolvedValueOnce({ pektoContactPerson: [] });
  const { result } = renderHook(usePektoGetContactDetails, { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.hasFailed).toBe(false);

  request.mockRejectedValueOnce(new Error('no answer'));
  await act(() => client.invalidateQueries());
  await waitFor(() => expect(result.current.hasFailed).toBe(true));

  request.mockResolvedValueOnce({ pektoContactPerson: [{ nickName: 'yelto' }] });
  await act(() => client.invalidateQueries());
  await waitFor(() => expect(result.current.contactDetails).toHaveLength(1));
  expect(result.current.hasFailed).toBe(false);
});
