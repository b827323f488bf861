import type { MutationFunction, QueryClient } from '@tanstack/react-query';
import { endWithin } from '../helpers/endWithin';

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

const LONGEST_WAIT = 3_000;

/**
 * Sends what waits since the last run. All queries hold until this ends, so that they find the changes at the
 * server; a server that doesn't answer must not keep them for good.
 */
export const resumeOfflineMutations = (client: QueryClient): Promise<void> =>
  endWithin(LONGEST_WAIT, client.resumePausedMutations());
