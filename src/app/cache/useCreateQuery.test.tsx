import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render as renderScreen, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { type MutationDocument, TypedDocumentString } from '@/api/schema/generated/graphql';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { type Answer, type Condition, toAnswer } from './answer';
import { setCustomer } from './changes/customer';
import { getNextPageParam } from './getNextPageParam';
import { UNSAFE_QUERY_CLIENT_REF } from './queryClient';
import { createQueryKey, LANGUAGE_AWARE_QUERY_KEY } from './queryKeys';
import { useCreateInfiniteQuery } from './useCreateInfiniteQuery';
import { useCreateMutation } from './useCreateMutation';
import { useCreateQuery } from './useCreateQuery';
import { useInvalidateLanguageAwareQueries } from './useInvalidateLanguageAwareQueries';
import { useRequest } from './useRequest';

type Variables = { id?: string; page?: number; size?: number };

const document = new TypedDocumentString<{ total: number }, Variables>('query getStores { total }');
const request = jest.fn();
let requests = 0;

const never = new Promise(() => {});

const server = {
  graphQLClient: { request },
  withDefaultHeaders: () => ({ 'x-transaction-id': String((requests += 1)) }),
};

const around = (client: QueryClient) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <GraphQLClientContext.Provider value={server as never}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </GraphQLClientContext.Provider>
  ),
});

const render = <Result,>(useHook: () => Result) =>
  renderHook(useHook, around(new QueryClient())).result;

beforeEach(() => {
  requests = 0;
  request.mockReset().mockResolvedValue({ total: 60 });
});

test('every fetch is a request of its own, and a language change fetches again', async () => {
  const result = render(() => ({
    query: useCreateQuery({
      document,
      variables: { id: 'a' },
      queryKey: (variables) => createQueryKey({ name: 'stores', languageAware: true, variables }),
      getHeaders: () => ({ extra: 'yes' }),
    }),
    invalidate: useInvalidateLanguageAwareQueries(),
  }));
  await waitFor(() => expect(result.current.query.data).toEqual({ total: 60 }));
  await result.current.invalidate();
  expect(request.mock.calls).toEqual(
    ['1', '2'].map((id) => [
      {
        document: 'query getStores { total }',
        variables: { id: 'a' },
        requestHeaders: { 'x-transaction-id': id, extra: 'yes' },
      },
    ]),
  );
});

test('an answer in the former language that is still on its way is not waited for', async () => {
  const answers: ((data: { total: number }) => void)[] = [];
  request.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const result = render(() => ({
    query: useCreateQuery({
      document,
      queryKey: createQueryKey({ name: 'stores', languageAware: true }),
    }),
    invalidate: useInvalidateLanguageAwareQueries(),
  }));
  await waitFor(() => expect(answers).toHaveLength(1));
  void result.current.invalidate();
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[0]!({ total: 1 });
  answers[1]!({ total: 2 });
  await waitFor(() => expect(result.current.query.data).toEqual({ total: 2 }));
});

test('the readers that a failure brings back don’t ask again, but whoever comes later does', async () => {
  onlineManager.setOnline(true);
  const failure = new Error('no');
  // A third one would wait for ever.
  request.mockRejectedValueOnce(failure).mockRejectedValueOnce(failure).mockReturnValue(never);
  const useStores = () => useCreateQuery({ document, queryKey: ['stores'] });
  const Reader = () => (useStores().isError ? 'failed' : null);
  const Screen = () => (useStores().isLoading ? null : <Reader />);
  const { unmount } = renderScreen(<Screen />, around(UNSAFE_QUERY_CLIENT_REF));
  await screen.findByText('failed');
  expect(request).toHaveBeenCalledTimes(1);

  unmount();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  renderScreen(<Screen />, around(UNSAFE_QUERY_CLIENT_REF));
  now.mockRestore();
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2));
});

const retry = jest.fn();

test.each<[Condition, object]>([
  [
    { is: 'some', value: false },
    { isLoading: false, isError: false, isPaused: false },
  ],
  [{ is: 'unknown' }, { isLoading: true, isError: false }],
  [
    { is: 'failed', retry },
    { isLoading: false, isError: true, isLoadingError: true },
  ],
  [
    { is: 'failed', retry, isPaused: true },
    { isLoading: false, isError: true, isPaused: true },
  ],
])('who may ask only if %j reads %j', async (enabled, state) => {
  const result = render(() => useCreateQuery({ document, queryKey: ['stores'], enabled }));
  expect(result.current).toMatchObject(state);
  expect(request).not.toHaveBeenCalled();
  if (enabled !== true && enabled && enabled.is === 'failed') {
    void result.current.refetch();
    expect(retry).toHaveBeenCalled();
  }
});

test('what has nothing yet and waits for the connection has failed, until it comes', async () => {
  onlineManager.setOnline(false);
  const result = render(() => useCreateQuery({ document, queryKey: ['stores'] }));
  expect(result.current).toMatchObject({ isLoading: false, isPending: false, isError: true });
  expect(toAnswer(result.current)).toMatchObject({ is: 'failed', isPaused: true });
  onlineManager.setOnline(true);
  await waitFor(() =>
    expect(result.current).toMatchObject({ isError: false, data: { total: 60 } }),
  );
});

const queryKey = (variables?: object) => createQueryKey({ name: 'stores', variables });

test.each<[Answer<Variables>, object, Variables[]]>([
  [{ is: 'unknown' }, { isLoading: true, isError: false }, []],
  [{ is: 'failed', retry }, { isLoading: false, isError: true, refetch: retry }, []],
  [{ is: 'none' }, { isLoading: false, isError: false }, []],
  [{ is: 'some', value: { id: 'a' } }, { data: { total: 60 } }, [{ id: 'a' }]],
])('who asks for %j reads %j', async (variables, state, sent) => {
  const client = new QueryClient();
  // The answer about nothing in particular is another one.
  client.setQueryData(queryKey(), { total: 1 });
  const { result } = renderHook(
    () => useCreateQuery({ document, queryKey, variables }),
    around(client),
  );
  await waitFor(() => expect(result.current).toMatchObject(state));
  expect(request.mock.calls.map(([asked]) => asked.variables)).toEqual(sent);
});

test('pages are asked for one after the other', async () => {
  const result = render(() =>
    useCreateInfiniteQuery({
      document,
      variables: { id: 'a' },
      queryKey: ['stores'],
      initialPageParam: undefined,
      getNextPageParam: ({ total }, pages) => getNextPageParam(total, 25, pages.length),
    }),
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await result.current.fetchNextPage();
  await result.current.fetchNextPage();
  expect(request.mock.calls.map(([{ variables }]) => variables)).toEqual([
    { id: 'a' },
    { id: 'a', page: 2, size: 25 },
    { id: 'a', page: 3, size: 25 },
  ]);
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
});

test('a mutation turns its argument into variables', async () => {
  const result = render(() =>
    useCreateMutation({
      document: Object.assign(document, { isMutation: true } as const),
      getVariables: (page: number) => ({ page }),
    }),
  );
  await result.current.mutateAsync(1);
  await result.current.mutateAsync(0);
  await result.current.mutateAsync(undefined as never);
  expect(request.mock.calls.map(([{ variables }]) => variables)).toEqual([
    { page: 1 },
    { page: 0 },
    {},
  ]);
});

test.each([
  [{ name: 'a' }, ['a']],
  [{ name: 'a', variables: {} }, ['a', {}]],
  [
    { name: 'a', languageAware: true, variables: { b: 1 } },
    ['a', LANGUAGE_AWARE_QUERY_KEY, { b: 1 }],
  ],
])('key of %j', (parts, key) => expect(createQueryKey(parts)).toEqual(key));

test.each([
  [100, 25, 4, undefined],
  [101, 25, 4, { page: 5, size: 25 }],
  [0, 25, 1, undefined],
  [100, 25, 0, undefined],
])('next page of %i results by %i after page %i', (total, size, page, next) =>
  expect(getNextPageParam(total, size, page)).toEqual(next),
);

test('a key takes nothing but what is kept under it', () => {
  const client = new QueryClient();
  const total = createQueryKey<{ total: number }>({ name: 'total' });
  client.setQueryData(total, { total: 1 });
  // @ts-expect-error A profile is no total.
  client.setQueryData(total, { firstName: 'Ann' });
  const wrong = createQueryKey<{ firstName: string }>({ name: 'profile' });
  // @ts-expect-error The operation's answer is no profile.
  const query = () => useCreateQuery({ document, queryKey: wrong });
  expect(query).toBeInstanceOf(Function);
});

test('an answer ends here when somebody else has signed in meanwhile', async () => {
  setCustomer('emma');
  const ask = render(() => useRequest(document));
  request.mockImplementation(async () => setCustomer('noah'));
  await expect(ask.current({})).rejects.toMatchObject({ name: 'InDoubtError', customer: 'emma' });
});

test('what changes something isn’t sent as a question', () => {
  const command = document as MutationDocument<{ total: number }, Variables>;
  // @ts-expect-error A lost answer would be nobody's business.
  const ask = () => useRequest(command);
  expect(ask).toBeInstanceOf(Function);
});
