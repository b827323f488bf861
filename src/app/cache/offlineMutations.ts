import type { MutationFunction, QueryClient } from '@tanstack/react-query';

/** Mutations of one scope run one after the other: an item must not reach the server before its list. */
const IN_ORDER = { id: 'offline-mutations' };

/**
 * Lets a mutation that was made offline run after a restart of the app. What is restored is its key and
 * its argument; this says what to do with them.
 */
export const registerOfflineMutation = <Data, Variables>(
  client: QueryClient,
  mutationKey: readonly [string],
  mutationFn: MutationFunction<Data, Variables>,
): void =>
  client.setMutationDefaults(mutationKey, {
    mutationFn: mutationFn as MutationFunction<unknown, unknown>,
    scope: IN_ORDER,
  });
