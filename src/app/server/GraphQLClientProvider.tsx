/*
 * Joins React state to a client that lives outside it. The hooks collect address, headers and the
 * stored reachability flag; the client is built from their first values, and later changes reach
 * that same object through its setters.
 */
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { useAuthActions } from '@/identity/session/authAccessors';
import { useAppStorageBoolean } from '../storage/useAppStorage';
import { customerSession } from './customerSession';
import { GraphQLClientAuthWrapper } from './GraphQLClientAuthWrapper';
import { useGqlRequestHeaders, withDefaultHeaders } from './requestHeaders';
import { useApiEndpoint } from './useApi';
import { GraphQLClientContext } from './useGraphQLClient';
import { useImperva } from './useImperva';

type Props = { language: string; children: ReactNode };

/**
 * Makes the one client of the app and tells it what changes: language, country, token, environment.
 * Layout effects, so that it knows before the screens below start their requests.
 */
export function GraphQLClientProvider({ language, children }: Props) {
  const endpoint = useApiEndpoint();
  const headers = useGqlRequestHeaders(language);
  const { finalizeAccessTokenChange } = useAuthActions();
  const [isImpervaReachable, setIsImpervaReachable] = useAppStorageBoolean(
    'IS_IMPERVA_REACHABLE',
    true,
  );
  const refreshImpervaToken = useImperva({ setIsImpervaReachable });

  // The initializer runs for the first render only, so `endpoint`, `headers` and the flag are just
  // starting values. As the context value stays the same object, a new token or language doesn't
  // make its consumers render again.
  const [value] = useState(() => ({
    graphQLClient: new GraphQLClientAuthWrapper({
      endpoint,
      headers,
      session: customerSession,
      refreshImpervaToken,
      isImpervaReachable,
    }),
    withDefaultHeaders,
  }));
  const { graphQLClient } = value;

  // The order matters: the change of token may only count as finished once the client sends the
  // new one. Runs on mount and after a change of language or country too.
  useLayoutEffect(() => {
    graphQLClient.setHeaders(headers);
    finalizeAccessTokenChange();
  }, [graphQLClient, headers, finalizeAccessTokenChange]);
  useLayoutEffect(() => graphQLClient.setEndpoint(endpoint), [graphQLClient, endpoint]);
  useLayoutEffect(
    () => graphQLClient.setIsImpervaReachable(isImpervaReachable),
    [graphQLClient, isImpervaReachable],
  );

  return <GraphQLClientContext value={value}>{children}</GraphQLClientContext>;
}
