import { useCallback } from 'react';
import type { TypedDocumentString } from '@/api/schema/generated/graphql';
import type { Headers } from '@/app/server/graphQLClient';
import { useGraphQLClient } from '@/app/server/useGraphQLClient';

/** An operation with the types of its answer and its variables. */
export type OperationDocument<Data, Variables> = TypedDocumentString<Data, Variables>;

export type GetHeaders = () => Headers;

export type SendOperation = <Data, Variables>(
  document: OperationDocument<Data, Variables>,
  variables: object | undefined,
) => Promise<Data>;

/** Sends operations to the server. Each call is a request of its own, with its own transaction id. */
export function useSendOperation(getHeaders?: GetHeaders): SendOperation {
  const { graphQLClient, withDefaultHeaders } = useGraphQLClient();
  return useCallback(
    <Data, Variables>(
      document: OperationDocument<Data, Variables>,
      variables: object | undefined,
    ): Promise<Data> =>
      graphQLClient.request<Data, object>({
        document: document.toString(),
        variables: variables ?? {},
        requestHeaders: { ...withDefaultHeaders(), ...getHeaders?.() },
      }),
    [graphQLClient, withDefaultHeaders, getHeaders],
  );
}

/** The same for one operation. */
export function useRequest<Data, Variables>(
  document: OperationDocument<Data, Variables>,
  getHeaders?: GetHeaders,
) {
  const send = useSendOperation(getHeaders);
  return useCallback(
    (variables: object | undefined) => send(document, variables),
    [send, document],
  );
}
