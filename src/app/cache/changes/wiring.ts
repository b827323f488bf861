import { onlineManager } from '@tanstack/react-query';
import { createMemoryStore } from '@/platform/memoryStore';
import { runExclusively } from '@/platform/exclusively';
import { UNSAFE_QUERY_CLIENT_REF as client } from '../queryClient';
import type { QueryKeyFor } from '../queryKeys';
import type { SendOperation } from '../useRequest';
import type { ChangeDefinition, Layer } from './definition';
import { openChangeStore } from './changeStore';
import { judge } from './judge';
import { createOutbox, type News, type Outbox, type Sendable } from './outbox';
import { createOverlay } from './overlay';
import { tellRefusal } from './tellRefusal';

type Kind = { definition: ChangeDefinition<never, unknown>; layers: Layer[]; sendable: Sendable };

const kinds = new Map<string, Kind>();
let request: SendOperation | undefined;
let customer = '';

const findKind = (name: string) => kinds.get(name)?.sendable;

/** Changes that fail at once without a connection. */
const hasty = createOutbox({ store: createMemoryStore(), findKind, isSideBySide: true });

const openKept = () =>
  createOutbox({
    store: openChangeStore(customer),
    findKind,
    canSend: () => request !== undefined && onlineManager.isOnline(),
    exclusively: (action) => runExclusively(`changes of ${customer}`, action),
  });
let kept = openKept();

const overlay = createOverlay({
  client,
  findLayers: (name) => kinds.get(name)?.layers ?? [],
  getWaiting: () => [...kept.waiting(), ...hasty.waiting()],
});

/** The server's part of what a query shows: the changes are kept in a place of their own. */
export const { answerOf } = overlay;

let fetchKinds: () => Promise<unknown> = async () => undefined;
let fetching: Promise<unknown> | undefined;

/** The start of the app says how to fetch all kinds that features have defined. */
export function provideChangeKinds(fetchAll: () => Promise<unknown>): void {
  fetchKinds = fetchAll;
}

/**
 * A change that waits since an earlier run, or comes from another tab, can be of a kind whose feature isn't loaded yet.
 * With any first change, so that a browser has the file when it starts without a network.
 */
function fetchKindsOnce() {
  fetching ??= fetchKinds().then(
    () => {
      overlay.showAgain(kept.waiting());
      kept.wake();
    },
    () => {
      fetching = undefined;
    },
  );
  return fetching;
}

/** Ends when everything that waits can be shown. */
export const findWaitingKinds = async (): Promise<void> => {
  if (kept.waiting().length > 0) await fetchKindsOnce();
};

type Settle = { resolve(reply: unknown): void; reject(error: unknown): void };
const awaited = new Map<string, Settle>();

function handleNews(news: News) {
  if (news.type === 'made') void fetchKindsOnce();
  if (news.type === 'accepted') {
    const { id, outcome } = news.change;
    awaited.get(id)?.resolve(outcome?.verdict === 'accepted' ? outcome.reply : undefined);
    awaited.delete(id);
  }
  if (news.type !== 'refused') return;
  for (const { id } of [news.change, ...news.dropped]) {
    awaited.get(id)?.reject(news.error);
    awaited.delete(id);
  }
  tellRefusal(news, (name) => kinds.get(name)?.definition);
}

function follow(outbox: Outbox) {
  overlay.follow(outbox);
  outbox.follow(handleNews);
}
follow(hasty);
follow(kept);
onlineManager.subscribe((isOnline) => {
  if (isOnline) kept.wake();
});

export function addKind(definition: ChangeDefinition<never, unknown>): Layer[] {
  const layers: Layer[] = [];
  const { name, needsConnection = false, isRemoval, isCreation, lastWins } = definition;
  const sendable: Sendable = {
    isCreation,
    lastWins,
    touches: (input) => definition.touches(input as never),
    async send(input) {
      if (!request || (needsConnection && !onlineManager.isOnline()))
        throw new TypeError('Network request failed');
      const reply = await definition.send(input as never, { request, getAnswer });
      definition.onAccepted?.(input as never, reply, client);
      return reply;
    },
    judge(error) {
      const verdict = definition.judge?.(error) ?? judge(error, isRemoval);
      return verdict === 'unanswered' && needsConnection ? 'refused' : verdict;
    },
  };
  kinds.set(name, { definition, layers, sendable });
  return layers;
}

export function makeChange(name: string, input: unknown, holdFor?: number) {
  const outbox = kinds.get(name)!.definition.needsConnection ? hasty : kept;
  const { id, undo } = outbox.make(name, input, holdFor);
  const answer = new Promise<unknown>((resolve, reject) => awaited.set(id, { resolve, reject }));
  // Most makers don't wait for it, and the customer is told of a refusal anyway.
  answer.catch(() => undefined);
  return { undo, answer };
}

function getAnswer<Data>(queryKey: QueryKeyFor<Data>): Data | undefined {
  const [query] = client.getQueryCache().findAll({ queryKey });
  return query && (answerOf(query.state.data) as Data | undefined);
}

/** From now on changes can be sent. */
export function sendChangesWith(send: SendOperation): void {
  request = send;
  kept.wake();
}

/** Each customer has a place of their own, which signing out leaves alone. */
export function openChangesOf(platformID: string | null): void {
  if (customer === (platformID ?? '')) return;
  customer = platformID ?? '';
  kept.close();
  overlay.forget();
  kept = openKept();
  follow(kept);
  kept.wake();
}
