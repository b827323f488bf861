import type { QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { registerOfflineMutation } from './offlineMutations';
import type { QueryKeyOf } from './queryKeys';
import { type OperationDocument, useSendOperation } from './useRequest';

type OfflineOperation = {
  mutationKey: QueryKeyOf;
  document: OperationDocument<unknown, never>;
  /** When the mutation is called with something else than the operation's variables. */
  getVariables?: (argument: never) => object;
};

/** Lets mutations run after a restart of the app that only send what they were called with. */
export function useOfflineOperations(
  client: QueryClient,
  operations: readonly OfflineOperation[],
): void {
  const send = useSendOperation();
  useEffect(() => {
    for (const { mutationKey, document, getVariables } of operations) {
      registerOfflineMutation(client, mutationKey, (argument: never) =>
        send(document, getVariables ? getVariables(argument) : argument),
      );
    }
  }, [client, operations, send]);
}
