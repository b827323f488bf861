import { NavigationContext } from '@react-navigation/native';
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { B2CPolicy } from '../provider/policies';
import { INITIAL_AUTH_STATE } from './authState';
import { useInitiateStepUpAuth } from './stepUp';
import { useAuthLoadingState } from './useAuthLoadingState';
import { useEncryptedStore } from './useEncryptedStore';
import { useLoginEffect } from './useLoginEffect';
import { useRefreshSession } from './useRefreshSession';

beforeEach(() => {
  jest.useFakeTimers();
  useEncryptedStore.setState({
    ...INITIAL_AUTH_STATE,
    refresh: jest.fn(async () => null as never),
  });
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const signedIn = (lifetime: number) => ({
  policy: B2CPolicy.SignIn,
  unregistered: false,
  accessToken: 'access',
  refreshToken: 'refresh',
  accessTokenExpirationDate: new Date(Date.now() + lifetime).toISOString(),
});

const Cache = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
    <GraphQLClientProvider language="nl">{children}</GraphQLClientProvider>
  </QueryClientProvider>
);

describe('the session timer', () => {
  it('renews a token in its last minute, and rests when nobody is signed in', async () => {
    const { refresh } = useEncryptedStore.getState();
    useEncryptedStore.setState(signedIn(95_000));
    renderHook(useRefreshSession, { wrapper: Cache });
    await pass(30_000);
    expect(refresh).not.toHaveBeenCalled();
    await pass(10_000);
    expect(refresh).toHaveBeenCalledTimes(1);

    act(() => useEncryptedStore.setState(INITIAL_AUTH_STATE));
    await pass(60_000);
    expect(refresh).toHaveBeenCalledTimes(1);
  });
});

const startFlow = (duration: number, fails = false) => {
  const action = () =>
    new Promise<string>((resolve, reject) =>
      setTimeout(() => (fails ? reject(new Error('x')) : resolve('done')), duration),
    );
  const { result } = renderHook(() => useAuthLoadingState(action));
  const seen: unknown[] = [];
  act(() => {
    result.current.authAction(undefined).then(
      (value) => seen.push(value),
      () => seen.push('failed'),
    );
  });
  return { seen, isLoading: () => result.current.isLoading };
};

describe('the loading state', () => {
  it('never shows for a quick flow, whose result waits for half a second', async () => {
    const flow = startFlow(200);
    await pass(499);
    expect([flow.isLoading(), flow.seen]).toEqual([false, []]);
    await pass(1);
    expect([flow.isLoading(), flow.seen]).toEqual([false, ['done']]);
  });

  it.each([false, true])('shows for a slow flow until it ends (failing: %p)', async (fails) => {
    const flow = startFlow(2000, fails);
    await pass(1999);
    expect(flow.isLoading()).toBe(true);
    await pass(1);
    expect([flow.isLoading(), flow.seen]).toEqual([false, [fails ? 'failed' : 'done']]);
  });
});

it.each([
  [
    'a hint however late',
    async () => ({ tokenHint: 'it is Thomas' }),
    [{ id_token_hint: 'it is Thomas' }],
  ],
  ['none that could be had', () => Promise.reject(new Error('no connection')), [undefined]],
])(
  'the second factor is asked for with %s, and of nobody who has left',
  async (_, answer, asked) => {
    onlineManager.setOnline(false);
    const request = async () => {
      await new Promise((resolve) => setTimeout(resolve, 10_000));
      return answer();
    };
    const client = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };
    const stepUpAuth = jest.fn(async () => null);
    useEncryptedStore.setState({ stepUpAuth });
    const screen = { isFocused: () => true };
    const { result } = renderHook(useInitiateStepUpAuth, {
      wrapper: ({ children }) => (
        <NavigationContext value={screen as never}>
          <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
            <GraphQLClientContext value={client as never}>{children}</GraphQLClientContext>
          </QueryClientProvider>
        </NavigationContext>
      ),
    });
    void result.current();
    await pass(10_000);
    expect(stepUpAuth.mock.calls).toEqual([asked]);
    void result.current();
    screen.isFocused = () => false;
    await pass(10_000);
    expect(stepUpAuth).toHaveBeenCalledTimes(1);
    UNSAFE_QUERY_CLIENT_REF.clear();
  },
);

it('a sign-in is noticed once, and not by who comes later', async () => {
  const early = jest.fn();
  const late = jest.fn();
  renderHook(() => useLoginEffect(early));
  act(() => useEncryptedStore.setState({ ...signedIn(1000), accessTokenChangeInProgress: true }));
  expect(early).not.toHaveBeenCalled();
  act(() => useEncryptedStore.getState().finalizeAccessTokenChange());
  renderHook(() => useLoginEffect(late));
  act(() => useEncryptedStore.setState({ accessToken: 'another' }));
  expect([early.mock.calls.length, late.mock.calls.length]).toEqual([1, 0]);
});
