import type { Change, TryResult } from './change';
import { type ChangeStore, createChangeLog } from './changeLog';
import { createOrder, type FindKind, isHeld } from './order';
import { toStored } from './storedError';

type Options = {
  store: ChangeStore;
  findKind: FindKind;
  send(change: Change): Promise<TryResult>;
  /** Whether a try makes sense. `wake` tells that it does again. */
  canSend?(): boolean;
  /** One tab at a time. */
  exclusively?<Result>(action: () => Promise<Result>): Promise<Result>;
  /** So many requests. */
  atOnce?: number;
};

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 60_000;
/** After so many tries without an answer, order isn't worth waiting for any more. */
const PATIENCE = 3;

/** Keeps what the customer has done until the server has answered it. */
export function createOutbox({
  store,
  findKind,
  send,
  canSend = () => true,
  exclusively = (action) => action(),
  atOnce = 1,
}: Options) {
  const log = createChangeLog(store);
  const order = createOrder(findKind);

  let timer: ReturnType<typeof setTimeout> | undefined;
  let plannedFor = Infinity;
  /** After a round without an answer. */
  let pause = 0;
  let isRunning = false;
  const fruitless = new Map<string, number>();
  const isStuck = (id: string) => (fruitless.get(id) ?? 0) >= PATIENCE;
  const underway = new Set<string>();
  /** While a round runs: looks for more to send. */
  let goOn: (() => void) | undefined;
  let isClosed = false;
  const canGoOn = () => canSend() && !isClosed;

  function plan(wait: number) {
    const at = Date.now() + wait;
    if (at >= plannedFor || isClosed) return;
    clearTimeout(timer);
    plannedFor = at;
    timer = setTimeout(() => {
      plannedFor = Infinity;
      if (isRunning) goOn?.();
      else void run();
      planHeld();
    }, wait);
  }

  function planHeld() {
    const ends = log.waiting().flatMap((change) => (isHeld(change) ? [change.sendFrom!] : []));
    if (ends.length > 0) plan(Math.min(...ends) - Date.now());
  }

  async function run() {
    isRunning = true;
    await exclusively(sendAll);
    isRunning = false;
    if (canGoOn() && order.findNext(log.waiting(), () => false)) plan(pause);
  }

  /** One round: everything that is free to go, until all is answered or the server seems to be down. */
  async function sendAll() {
    log.readAll();
    const unanswered = new Set<string>();
    let failures = 0;

    async function sendOne(change: Change) {
      const answer = await send(change);
      if (answer.verdict === 'unanswered') {
        failures += 1;
        unanswered.add(change.id);
        fruitless.set(change.id, (fruitless.get(change.id) ?? 0) + 1);
        return;
      }
      fruitless.delete(change.id);
      failures = 0;
      if (answer.verdict === 'accepted')
        log.write({ ...change, outcome: { ...answer, at: Date.now() } });
      else refuse(change, answer.error);
    }

    await new Promise<void>((end) => {
      goOn = () => {
        // Two failures in a row: it's the server. One: only that change, and the others may pass.
        while (underway.size < atOnce && failures < 2 && canGoOn()) {
          const isBusy = (id: string) => underway.has(id) || unanswered.has(id);
          const next = order.findNext(log.waiting(), isBusy, isStuck);
          if (!next) break;
          underway.add(next.id);
          void sendOne(next).finally(() => {
            underway.delete(next.id);
            goOn!();
          });
        }
        if (underway.size === 0) end();
      };
      goOn();
    });
    goOn = undefined;
    pause = unanswered.size > 0 ? Math.min(pause * 2 || FIRST_PAUSE, LONGEST_PAUSE) : 0;
  }

  function refuse(change: Change, error: unknown) {
    for (const later of order.findDependent(log.waiting(), change))
      log.write({ ...later, outcome: { verdict: 'refused', because: change.id } });
    log.write({ ...change, outcome: { verdict: 'refused', error: toStored(error) } });
  }

  // Should the tab that sends be closed, this one goes on.
  const subscription = store.addOnValueChangedListener((_id, isByAnotherTab) => {
    if (isByAnotherTab && log.waiting().length > 0) plan(FIRST_PAUSE);
  });

  return {
    waiting: log.waiting,
    /** Also of what was answered during the last seconds. */
    isEmpty: () => log.getLastId() === '',
    /** A round is on its way: more answers come soon. */
    isSending: () => isRunning,
    follow: log.follow,
    forgetAccepted: log.forgetAccepted,
    findUntold: log.findUntold,
    noteTold: log.noteTold,

    make(kind: string, input: unknown, holdFor = 0) {
      const change: Change = {
        id: makeId(log.getLastId()),
        kind,
        input,
        ...(holdFor > 0 && { sendFrom: Date.now() + holdFor }),
      };
      log.write(change);
      for (const { id } of order.findReplaced(log.waiting(), change))
        if (!underway.has(id)) log.remove(id);
      plan(holdFor);
      return change.id;
    },

    /** Takes back a change that is still held, and tells whether it was. */
    undo(id: string) {
      const change = log.find(id);
      if (!change || change.outcome || !isHeld(change)) return false;
      log.remove(id);
      return true;
    },

    /** At the start, and when the network or the app is back. */
    wake() {
      log.readAll();
      pause = 0;
      if (log.waiting().length > 0) plan(0);
    },

    /** Another customer comes. What is kept stays. */
    close() {
      isClosed = true;
      clearTimeout(timer);
      subscription.remove();
      log.close();
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;

/** A clock that was set back must not put a change before the ones it builds on. */
function makeId(last: string): string {
  const place = Math.max(Date.now() * 1_000, Number(last.slice(0, 17)) + 1);
  return `${String(place).padStart(17, '0')}-${Math.random().toString(36).slice(2, 8)}`;
}
