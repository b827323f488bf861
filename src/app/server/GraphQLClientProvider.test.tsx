/*
 * Reads what arrives at a faked `fetch`, so language, country, token and address are checked at
 * the far end of the client. The first test sends one request, changes language, environment and
 * token, and sends another through the same hook, so its two halves depend on their order.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { getToken } from '@/platform/antiBot';
import { useStore } from '../store/useStore';
import { GraphQLClientProvider } from './GraphQLClientProvider';
import { useGraphQLClient } from './useGraphQLClient';

jest.mock('@/platform/antiBot');

const sent: { url: string; headers: Record<string, string> }[] = [];

beforeEach(() => {
  // Emptied in place, because the fake `fetch` keeps pushing to this one array.
  sent.length = 0;
  jest.mocked(getToken).mockResolvedValue('not a bot');
  globalThis.fetch = jest.fn(async (url, options) => {
    sent.push({ url: String(url), headers: { ...(options?.headers as Record<string, string>) } });
    return { ok: true, status: 200, text: async () => '{"data":{"a":1}}' } as Response;
  });
});

/**
 * An object, because the wrapper reads `shown` at each render: a value put here arrives with the
 * next `rerender()`.
 */
const languages = { shown: 'nl' };
const wrapper = ({ children }: { children: ReactNode }) => (
  <GraphQLClientProvider language={languages.shown}>{children}</GraphQLClientProvider>
);

test('every request carries who asks, in which language, from which country and app', async () => {
  const { result, rerender } = renderHook(useGraphQLClient, { wrapper });
  const request = () =>
    result.current.graphQLClient.request({
      document: 'query a { a }',
      variables: {},
      requestHeaders: result.current.withDefaultHeaders(),
    });

  await act(request);
  expect(sent[0]).toMatchObject({
    url: 'http://localhost:4000/graphql',
    headers: {
      accept: 'application/json',
      authorization: 'Bearer null',
      'accept-language': 'nl',
      'app-country': 'BE',
      'gql-client-name': 'yelto-mobile-app',
      'gql-client-version': expect.stringMatching(/^\d+\.\d+/),
      'X-D-Token': 'not a bot',
    },
  });

  languages.shown = 'fr';
  rerender();
  // Both stores change outside React. `act` lets the provider render again and run its layout
  // effects before the next lines look.
  act(() => {
    useStore.getState().setApiEnv('TEST');
    useEncryptedStore.setState({ accessToken: 'new', accessTokenChangeInProgress: true });
  });
  // Nothing in the test resets the flag. The provider's header effect does, through
  // `finalizeAccessTokenChange`, after the client got the new token.
  expect(useEncryptedStore.getState().accessTokenChangeInProgress).toBe(false);

  await act(request);
  // Outside Local, `/yelto` stands before `graphql`.
  expect(sent[1]).toMatchObject({
    url: 'http://localhost:4000/yelto/graphql',
    headers: { authorization: 'Bearer new', 'accept-language': 'fr' },
  });
  // `request` calls `withDefaultHeaders()` anew each time, which makes a new id.
  expect(sent[1]?.headers['x-transaction-id']).not.toBe(sent[0]?.headers['x-transaction-id']);
});

test('outside the provider there is no client', () => {
  // React logs an error thrown while rendering. Here it is expected, so the output stays quiet.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(useGraphQLClient)).toThrow(/GraphQLClientProvider/);
});
