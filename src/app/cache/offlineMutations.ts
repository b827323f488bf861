import type { MutationFunction, MutationObserverOptions, QueryClient } from '@tanstack/react-query';
import { endWithin } from '../helpers/endWithin';
import type { QueryKeyOf } from './queryKeys';

/** Mutations of one scope run one after the other: an item must not reach the server before its list. */
const IN_ORDER = { id: 'offline-mutations' };

type Callbacks<Data, Variables> = Pick<
  MutationObserverOptions<Data, Error, Variables>,
  'onMutate' | 'onSuccess' | 'onError' | 'onSettled'
>;

/**
 * Lets a mutation that was made offline run after a restart of the app. What is restored is its key, its argument
 * and what its `onMutate` has answered; this says what to do with them.
 */
export const registerOfflineMutation = <Data, Variables>(
  client: QueryClient,
  mutationKey: QueryKeyOf,
  mutationFn: MutationFunction<Data, Variables>,
  callbacks: Callbacks<Data, Variables> = {},
): void =>
  client.setMutationDefaults(mutationKey, {
    ...(callbacks as Callbacks<unknown, unknown>),
    mutationFn: mutationFn as MutationFunction<unknown, unknown>,
    scope: IN_ORDER,
  });

const LONGEST_WAIT = 3_000;

/**
 * Sends what waits since the last run. All queries hold until this ends, so that they find the changes at the
 * server; a server that doesn't answer must not keep them for good.
 */
export const resumeOfflineMutations = (client: QueryClient) =>
  endWithin(LONGEST_WAIT, client.resumePausedMutations());
