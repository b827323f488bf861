import { focusManager, onlineManager, type QueryKey } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { runExclusively } from '@/platform/exclusively';
import { createMemoryStore } from '@/platform/memoryStore';
import { joinTabs } from '@/platform/otherTabs';
import { forgetCopy } from '../cacheCopy';
import { InDoubtError } from '../doOnce';
import { UNSAFE_QUERY_CLIENT_REF as client } from '../queryClient';
import type { QueryKeyFor } from '../queryKeys';
import type { SendOperation } from '../useRequest';
import type { Change, TryResult } from './change';
import type { News } from './changeLog';
import { openChangeStore } from './changeStore';
import { getCustomer, setCustomer } from './customer';
import { fetchKinds, findDefinition, findLayers } from './kinds';
import { createOrder, isHeld } from './order';
import { createOutbox, type Outbox } from './outbox';
import { createOverlay } from './overlay';
import { canSend, provideRequest, sendChange } from './sendChange';
import { tellIfLate, tellRefusals } from './tellCustomer';

type Settle = { resolve(reply: unknown): void; reject(error: unknown): void };

/** Between two looks at what is still on its way. */
const PAUSE = 50;

/** Other tabs leave the one in which a change was made so much time to tell of its refusal. */
const MAKER_FIRST = 1_000;

/** So long a change waits for the other outbox. */
const LONGEST_TURN = 10_000;

/** What its makers wait for. */
const awaited = new Map<string, Settle>();
const acceptedHere = new Set<string>();
/** As they were thrown: what is stored of an error has lost its class. */
const thrown = new Map<string, unknown>();
/** Of `isSending`. */
const readers = new Set<() => void>();

/** Waits for the network, for as long as it takes. */
let kept = openKept();

/** For what has to happen now or not at all. */
let hasty = openHasty();

const { areTied, isAbout } = createOrder(findDefinition);

const overlay = createOverlay({
  client,
  findLayers,
  getWaiting: () => [...kept.waiting(), ...hasty.waiting()],
});

follow(kept);
follow(hasty);
onlineManager.subscribe((isOnline) => {
  if (isOnline) wake();
});
focusManager.subscribe((isFocused) => {
  if (isFocused) wake();
});

const outdate = (keys: readonly QueryKey[]) => {
  for (const queryKey of keys) void client.invalidateQueries({ queryKey });
};

/** They see what is kept, but not what couldn't wait: they ask anew for what it has changed. */
const outdateInOtherTabs = joinTabs('outdated answers', outdate);

/** The server's part of what a query shows. */
export const { answerOf } = overlay;

export function makeChange(name: string, input: unknown, holdFor?: number) {
  const outbox = isHasty({ kind: name }) ? hasty : kept;
  const id = outbox.make(name, input, holdFor);
  const answer = new Promise<unknown>((resolve, reject) => awaited.set(id, { resolve, reject }));
  // Most makers don't wait for it, and the customer is told of a refusal anyway.
  answer.catch(() => undefined);
  return { answer, undo: () => outbox.undo(id) };
}

const makeAgain = ({ kind, input }: Change) => void makeChange(kind, input);

/** Something that couldn't wait is on its way, of that name if there is one. Until it is answered, the server gives what was. */
export const isSending = (name?: string) =>
  hasty.waiting().some(({ kind }) => name === undefined || kind === name);

export function useIsSending(name?: string) {
  const read = () => isSending(name);
  return useSyncExternalStore(followSending, read, read);
}

function followSending(reader: () => void) {
  readers.add(reader);
  return () => void readers.delete(reader);
}

/** Waits until the server has answered all that couldn't wait, and tells whether it has taken everything. */
export async function isAllTaken(): Promise<boolean> {
  const outbox = hasty;
  let isTaken = true;
  const stop = outbox.follow(({ type }) => {
    if (type === 'refused') isTaken = false;
  });
  const isWaiting = () => outbox === hasty && isSending();
  while (isWaiting()) await new Promise((resolve) => setTimeout(resolve, PAUSE));
  stop();
  return isTaken && outbox === hasty;
}

/** Each customer has a place of their own, which signing out leaves alone. */
export function openChangesOf(platformID: string | null): void {
  if (getCustomer() === (platformID ?? '')) return;
  const former = getCustomer();
  setCustomer(platformID ?? '');
  kept.close();
  hasty.close();
  overlay.forget();
  // Their answers come to nobody any more, and who waits for one would hold up the next customer.
  for (const { reject } of awaited.values()) reject(new InDoubtError(former));
  awaited.clear();
  kept = openKept();
  hasty = openHasty();
  follow(kept);
  follow(hasty);
  wake();
}

/** The start of the app gives the way to the server. */
export function sendChangesWith(request: SendOperation): void {
  provideRequest(request);
  wake();
}

/** Ends when everything can be shown that an earlier run has left. */
export async function knowWaiting(): Promise<void> {
  if (kept.isEmpty() || !(await fetchKinds())) return;
  overlay.showAgain(kept.waiting());
  kept.wake();
  void tellUntold();
}

/** The copy of the cache has them now. Laid over it once more at the next start, they would count twice in sums. */
export const forgetAccepted = () => kept.forgetAccepted();

function wake() {
  kept.wake();
  void knowWaiting();
}

function openKept() {
  return createOutbox({
    store: openChangeStore(getCustomer(), forgetCopy),
    findKind: findDefinition,
    send,
    canSend,
    exclusively: (action) => runExclusively(`changes of ${getCustomer()}`, action),
  });
}

function openHasty() {
  return createOutbox({
    store: createMemoryStore(),
    findKind: findDefinition,
    send,
    atOnce: 6,
  });
}

async function send(change: Change) {
  const outbox = kept;
  const customer = getCustomer();
  const answer: TryResult = (await isItsTurn(change))
    ? await sendChange(change, customer, getAnswer)
    : {
        verdict: isHasty(change) ? 'refused' : 'unanswered',
        error: new TypeError('Network request failed'),
      };
  if (answer.verdict === 'accepted') acceptedHere.add(change.id);
  if (answer.verdict === 'refused') thrown.set(change.id, answer.error);
  // It names what was changed, which is nobody else's business.
  if (answer.verdict === 'unanswered' && outbox === kept)
    tellIfLate(change, answer.error, () => outbox.noteTold('late', change));
  return answer;
}

const isHasty = ({ kind }: Pick<Change, 'kind'>) => Boolean(findDefinition(kind)?.needsConnection);

/** Whether the server has answered what the other outbox has of the same, and was made before. */
async function isItsTurn(change: Change): Promise<boolean> {
  const other = isHasty(change) ? kept : hasty;
  const mustFollow = (earlier: Change) =>
    earlier.id < change.id && !isHeld(earlier) && areTied(earlier, change);
  const isFree = () => !canSend() || !other.waiting().some(mustFollow);
  if (!isFree()) other.wake();
  const last = Date.now() + LONGEST_TURN;
  while (!isFree()) {
    if (Date.now() > last) return false;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  return true;
}

/**
 * For answers that the server makes from what it has: ends when it has heard of all that was changed about this id, also
 * of what can be undone for some seconds. Without a connection it ends as well, or when nothing gets through any more.
 */
export async function untilSent(id: string): Promise<void> {
  const count = () =>
    canSend() ? kept.waiting().filter((change) => isAbout(change, id)).length : 0;
  let left = count();
  if (left > 0) kept.wake();
  for (let last = Date.now() + LONGEST_TURN; left > 0 && Date.now() < last;) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    const now = count();
    if (now < left) last = Date.now() + LONGEST_TURN;
    left = now;
  }
}

function getAnswer<Data>(queryKey: QueryKeyFor<Data>): Data | undefined {
  const [query] = client.getQueryCache().findAll({ queryKey });
  return query && (answerOf(query.state.data) as Data | undefined);
}

/** A change of an earlier run, or of another tab, can belong to a feature that isn't loaded here. */
function follow(outbox: Outbox) {
  readers.forEach((reader) => reader());
  outbox.follow((news) => {
    readers.forEach((reader) => reader());
    if (findDefinition(news.change.kind)) handleNews(news, outbox);
    else
      void fetchKinds().then((isKnown) => {
        if (isKnown && (outbox === kept || outbox === hasty)) handleNews(news, outbox);
      });
  });
}

function handleNews(news: News, outbox: Outbox) {
  overlay.handleNews(news);
  if (news.type === 'undone') awaited.delete(news.change.id);
  if (news.type === 'accepted') {
    const { id, kind, input, outcome } = news.change;
    const reply = outcome?.verdict === 'accepted' ? outcome.reply : undefined;
    awaited.get(id)?.resolve(reply);
    awaited.delete(id);
    const definition = findDefinition(kind);
    const outdated = definition?.outdates?.(input as never, reply) ?? [];
    outdate(outdated);
    if (outbox === hasty)
      outdateInOtherTabs([...findLayers(kind).map(({ findKey }) => findKey(input)), ...outdated]);
    if (acceptedHere.delete(id)) definition?.onAccepted?.(input as never, reply, client);
  }
  if (news.type !== 'refused') return;
  const isMadeHere = awaited.has(news.change.id);
  const error = thrown.get(news.change.id) ?? news.error;
  thrown.delete(news.change.id);
  for (const { id } of [news.change, ...news.dropped]) {
    awaited.get(id)?.reject(error);
    awaited.delete(id);
  }
  if (outbox === kept) {
    setTimeout(tellUntold, isMadeHere ? 0 : MAKER_FIRST);
    return;
  }
  outbox.noteTold('refused', news.change, ...news.dropped);
  void tellRefusals([{ ...news, error }], makeAgain);
}

let telling = Promise.resolve();

/** Whoever was offline for long hears of everything at once, but not later than this because of one slow request. */
const ALL_KNOWN_WITHIN = 10_000;

/** Each is told once over all tabs and runs, where the customer looks, and has its time on the screen. */
function tellUntold() {
  const outbox = kept;
  telling = telling.then(async () => {
    if (outbox.findUntold().length === 0 || !(await fetchKinds())) return;
    const last = Date.now() + ALL_KNOWN_WITHIN;
    while (outbox.isSending() && Date.now() < last)
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    await runExclusively(`telling ${getCustomer()}`, () => tellNext(outbox));
  });
  return telling;
}

async function tellNext(outbox: Outbox): Promise<void> {
  const refusals = outbox === kept && focusManager.isFocused() ? outbox.findUntold() : [];
  if (refusals.length === 0) return;
  let isSeen = false;
  await tellRefusals(refusals, makeAgain, () => {
    isSeen = true;
    for (const { change, dropped } of refusals) outbox.noteTold('refused', change, ...dropped);
  });
  // Otherwise something else took its place, or the customer looked away. It is told when they are back.
  if (isSeen) await tellNext(outbox);
}
