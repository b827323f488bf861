import { useCallback } from 'react';
import type { MutationDocument, TypedDocumentString } from '@/api/schema/generated/graphql';

import type { Headers } from '@/app/server/graphQLClient';
import { useGraphQLClient } from '@/app/server/useGraphQLClient';
import { getCustomer } from './changes/customer';
import { InDoubtError } from './doOnce';

/** An operation with the types of its answer and its variables. */
export type OperationDocument<Data, Variables> = TypedDocumentString<Data, Variables>;

export type { MutationDocument };

export type GetHeaders = () => Headers;

export type SendOperation = <Data, Variables>(
  document: OperationDocument<Data, Variables>,
  variables: object | undefined,
) => Promise<Data>;

/**
 * Sends operations for what a customer does now. When somebody else has signed in before the answer comes, it ends here:
 * what follows from it would be done in their name.
 */
export function useSendOperation(getHeaders?: GetHeaders): SendOperation {
  const send = useSendUnchecked(getHeaders);
  return useCallback(
    async (document, variables) => {
      const customer = getCustomer();
      const answer = send(document, variables);
      await answer.catch(() => undefined);
      if (getCustomer() !== customer) throw new InDoubtError(customer);
      return answer;
    },
    [send],
  );
}

/**
 * The way to the server, for callers that check themselves who is signed in by then. Each call is a request of its own,
 * with its own transaction id.
 */
export function useSendUnchecked(getHeaders?: GetHeaders): SendOperation {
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

/** Asks one thing. */
export const useRequest = <Data, Variables>(
  document: OperationDocument<Data, Variables> & { isMutation?: never },
  getHeaders?: GetHeaders,
) => useOperation(document, getHeaders);

/**
 * Does one thing that is neither a change nor a save, such as an order or a payment. Its caller sees to a lost answer,
 * with `doOnce`.
 */
export const useCommand = <Data, Variables>(
  document: MutationDocument<Data, Variables>,
  getHeaders?: GetHeaders,
) => useOperation(document, getHeaders);

function useOperation<Data, Variables>(
  document: OperationDocument<Data, Variables>,
  getHeaders?: GetHeaders,
) {
  const send = useSendOperation(getHeaders);
  return useCallback(
    (variables: object | undefined) => send(document, variables),
    [send, document],
  );
}
