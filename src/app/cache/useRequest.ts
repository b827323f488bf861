import { useCallback } from 'react';
import type { TypedDocumentString } from '@/api/schema/generated/graphql';
import type { Headers } from '@/app/server/graphQLClient';
import { useGraphQLClient } from '@/app/server/useGraphQLClient';

/** An operation with the types of its answer and its variables. */
export type OperationDocument<Data, Variables> = TypedDocumentString<Data, Variables>;

export type GetHeaders = () => Headers;

/** Sends an operation to the server. Each call is a request of its own, with its own transaction id. */
export function useRequest<Data, Variables>(
  document: OperationDocument<Data, Variables>,
  getHeaders?: GetHeaders,
) {
  const { graphQLClient, withDefaultHeaders } = useGraphQLClient();
  return useCallback(
    (variables: object | undefined) =>
      graphQLClient.request<Data, object>({
        document: document.toString(),
        variables: variables ?? {},
        requestHeaders: { ...withDefaultHeaders(), ...getHeaders?.() },
      }),
    [graphQLClient, withDefaultHeaders, document, getHeaders],
  );
}
