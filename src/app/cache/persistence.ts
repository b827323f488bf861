import type {
  PersistedClient,
  Persister,
  PersistQueryClientOptions,
} from '@tanstack/react-query-persist-client';
import { shallow } from 'zustand/shallow';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { AppLifecycle, followAppState } from '@/app/device/appLifecycle';
import { atOnce, type Steps } from '@/platform/steps';
import { endWithin } from '../helpers/endWithin';
import { CACHE_COPY, forgetCopy, storage } from './cacheCopy';
import { answerOf, forgetAccepted, knowWaiting } from './changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF } from './queryClient';
import type { QueryMeta } from './queryMeta';

/** All queries wait until the cache is back. What the changes need can come later as well. */
const LONGEST_WAIT = 3_000;

/** So long news gathers before it is written. What the server has accepted meanwhile is kept by itself. */
const WRITE_EVERY = 10_000;

let isStopped = false;
let latest: PersistedClient | undefined;
/** Runs while the latest state is still to be written. */
let timer: ReturnType<typeof setTimeout> | undefined;
/** With a long list in it, writing takes several frames: the customer's presses come in between. */
let writing: Steps | undefined;

export const persister: Persister = {
  persistClient(client) {
    if (isStopped || (latest && holdTheSame(client, latest))) return;
    latest = client;
    timer ??= setTimeout(saveInPassing, WRITE_EVERY);
  },
  async restoreClient(): Promise<PersistedClient | undefined> {
    await endWithin(LONGEST_WAIT, knowWaiting());
    const text = storage.getItem(CACHE_COPY);
    return text ? outdateFuture(withoutExpired(JSON.parse(text))) : undefined;
  },
  removeClient() {
    latest = undefined;
    writing = undefined;
    forgetCopy();
  },
};

function* write(): Steps {
  const news = latest;
  let client = news;
  while (client) {
    try {
      const text = JSON.stringify(withoutPromises(client));
      yield;
      yield* storage.setItem(CACHE_COPY, text);
      // What has been accepted since then comes with the next copy.
      if (latest === news) forgetAccepted();
      return;
    } catch {
      client = withoutOldestQueries(client);
    }
  }
}

async function saveInPassing() {
  timer = undefined;
  const steps = write();
  writing = steps;
  const isOver = () => writing !== steps || steps.next().done;
  while (!isOver()) {
    // Unseen, the app holds nobody up, and a browser would let it go on once a second at most.
    if (AppLifecycle.currentState === 'active') await new Promise((go) => setTimeout(go));
  }
  if (writing === steps) writing = undefined;
}

function saveNow() {
  if (timer !== undefined) {
    clearTimeout(timer);
    timer = undefined;
    writing = write();
  }
  if (writing) atOnce(writing);
  writing = undefined;
}

// An app that is closed or loaded again doesn't have that long: it would lose what was done offline, and ask again
// for what the customer has just agreed to.
followAppState((state) => {
  if (state !== 'active') saveNow();
});

/** A secret answer that comes every second changes the cache, but nothing that is kept of it. */
function holdTheSame(one: PersistedClient, other: PersistedClient): boolean {
  const [states, otherStates] = [one, other].map(({ clientState: { queries, mutations } }) =>
    [...queries, ...mutations].map(({ state }) => state),
  ) as [object[], object[]];
  return (
    states.length === otherStates.length &&
    states.every((state, index) => shallow(state, otherStates[index]))
  );
}

export const persistOptions: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister,
  // Each answer has an age of its own.
  maxAge: Infinity,
  dehydrateOptions: {
    // What only this device knows is no answer.
    shouldDehydrateQuery: ({ meta, state: { data } }) =>
      !meta?.isSecret && !meta?.isPassing && (data === undefined || answerOf(data) !== undefined),
    // The changes are kept in a place of their own. Named here, they also lie over the cache before anything is asked.
    serializeData: answerOf,
    // A request that is on its way isn't written down. Its reader handles a failure, which needs no second report here.
    shouldRedactErrors: () => false,
    // What has to outlive the app is a change, and waits in a place of its own.
    shouldDehydrateMutation: () => false,
  },
};

/** Empties the cache and its copy on the device, which would outlive an app that is closed right away. */
export function clearCache(): void {
  UNSAFE_QUERY_CLIENT_REF.clear();
  void persister.removeClient();
}

/**
 * The same while screens stay open. They would go on showing what was said to somebody else, or about another country,
 * if the cache were only emptied, so they ask again.
 */
export function renewCache(): void {
  UNSAFE_QUERY_CLIENT_REF.getMutationCache().clear();
  UNSAFE_QUERY_CLIENT_REF.removeQueries({ type: 'inactive' });
  void UNSAFE_QUERY_CLIENT_REF.resetQueries();
  void persister.removeClient();
}

/** For the hard reset: empties the cache and writes nothing more in this run. */
export function stopPersisting(): void {
  isStopped = true;
  clearCache();
}

/**
 * A request that is still on its way can't be written down: its remains would make the next start throw
 * the whole cache away.
 */
const withoutPromises = (client: PersistedClient): PersistedClient => ({
  ...client,
  clientState: {
    ...client.clientState,
    queries: client.clientState.queries.map(({ promise: _promise, ...query }) => query),
  },
});

/** Of an app that nobody has opened for a while: most answers are worth little then, and name the customer. */
function withoutExpired(client: PersistedClient): PersistedClient {
  const age = Date.now() - client.timestamp;
  const queries = client.clientState.queries.filter(
    ({ meta }) => age <= ((meta as QueryMeta | undefined)?.keepFor ?? TIME_ONE_DAY),
  );
  return { ...client, clientState: { ...client.clientState, queries } };
}

/** The device's clock was ahead when they came: they would count as fresh until that day. */
function outdateFuture(client: PersistedClient): PersistedClient {
  const now = Date.now();
  for (const { state } of client.clientState.queries) {
    if (state.dataUpdatedAt > now) state.isInvalidated = true;
  }
  return client;
}

/** Makes room by a quarter of the queries at a time. */
function withoutOldestQueries(client: PersistedClient): PersistedClient | undefined {
  const { queries } = client.clientState;
  if (queries.length === 0) return undefined;
  const newestFirst = queries.toSorted(
    (first, second) => second.state.dataUpdatedAt - first.state.dataUpdatedAt,
  );
  return {
    ...client,
    clientState: {
      ...client.clientState,
      queries: newestFirst.slice(0, Math.floor(queries.length * 0.75)),
    },
  };
}
