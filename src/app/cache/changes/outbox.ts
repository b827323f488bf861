import type { KeyValueStore } from '@/platform/keyValueStore';
import type { Change, Outcome, Verdict } from './change';

/** What the outbox has to know of a kind of change. */
export type Sendable = {
  send(input: unknown): Promise<unknown>;
  judge(error: unknown): Verdict;
  touches(input: unknown): readonly string[];
  isCreation?: boolean;
  lastWins?: boolean;
};

export type News =
  | { type: 'made' | 'accepted' | 'undone'; change: Change }
  | { type: 'refused'; change: Change; error: unknown; dropped: Change[] }
  | { type: 'all answered' };

type Options = {
  /** Its entries are the changes, one each. Other tabs may share it. */
  store: KeyValueStore;
  /** Nothing for a kind that isn't known yet: its changes stay in line. */
  findKind(name: string): Sendable | undefined;
  /** Whether a try makes sense. `wake` tells that it does again. */
  canSend?(): boolean;
  /** One tab at a time. */
  exclusively?<Result>(action: () => Promise<Result>): Promise<Result>;
  /** What isn't tied doesn't wait for one another. For changes that are always answered at once. */
  isSideBySide?: boolean;
};

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 60_000;

/** For the other tabs, and for an app that is killed before its cache is written. */
const KEEP_ANSWERED = 5_000;

/** A clock that was set back must not hold a change for longer than anybody asked. */
const LONGEST_HOLD = 60_000;

/** Keeps what the customer has done until the server has answered it. */
export function createOutbox({
  store,
  findKind,
  canSend = () => true,
  exclusively = (action) => action(),
  isSideBySide = false,
}: Options) {
  const changes = new Map<string, Change>();
  const listeners = new Set<(news: News) => void>();
  const tell = (news: News) => listeners.forEach((listener) => listener(news));

  const inOrder = () => [...changes.values()].sort((one, other) => (one.id < other.id ? -1 : 1));
  const waiting = () => inOrder().filter(({ outcome }) => !outcome);

  const readAll = () => {
    for (const id of new Set([...changes.keys(), ...store.getAllKeys()].sort())) read(id);
  };

  /** Compares an entry with what this tab knows of it, and tells the difference. */
  function read(id: string) {
    const before = changes.get(id);
    const now = parse(store.getString(id));
    if (!now) {
      changes.delete(id);
      if (before && !before.outcome) tell({ type: 'undone', change: before });
      return;
    }
    if (before && (before.outcome || !now.outcome)) return;
    changes.set(id, now);
    if (!now.outcome) {
      tell({ type: 'made', change: now });
      return;
    }
    setTimeout(() => store.delete(id), KEEP_ANSWERED);
    if (now.outcome.verdict === 'accepted') tell({ type: 'accepted', change: now });
    else if (!now.outcome.because) {
      const dropped = inOrder().filter(
        ({ outcome }) => outcome?.verdict === 'refused' && outcome.because === id,
      );
      tell({ type: 'refused', change: now, error: now.outcome.error, dropped });
    }
    if (waiting().length === 0) tell({ type: 'all answered' });
  }

  // Not every storage tells of a change before it returns.
  const write = (change: Change) => {
    store.set(change.id, JSON.stringify(change));
    read(change.id);
  };
  const forget = (id: string) => {
    store.delete(id);
    read(id);
  };
  const settle = (change: Change, outcome: Outcome) => write({ ...change, outcome });

  const subscription = store.addOnValueChangedListener((id, isByAnotherTab) => {
    read(id);
    // Should that tab be closed, this one goes on.
    if (isByAnotherTab && waiting().length > 0) plan(FIRST_PAUSE);
  });

  function make(kind: string, input: unknown, holdFor = 0) {
    const last = [...changes.keys()].reduce((one, other) => (one > other ? one : other), '');
    // A clock that was set back must not put a change before the ones it builds on.
    const place = Math.max(Date.now() * 1_000, Number(last.slice(0, 17)) + 1);
    const id = `${String(place).padStart(17, '0')}-${Math.random().toString(36).slice(2, 8)}`;
    const change: Change = { id, kind, input, ...(holdFor && { sendFrom: Date.now() + holdFor }) };
    write(change);
    if (findKind(kind)?.lastWins) forgetEarlier(change);
    plan(holdFor);
    return {
      id,
      /** Tells whether it came in time. */
      undo() {
        const now = changes.get(id);
        if (!now || now.outcome || !isHeld(now)) return false;
        forget(id);
        return true;
      },
    };
  }

  const isHeld = ({ sendFrom = 0 }: Change) => {
    const left = sendFrom - Date.now();
    return left > 0 && left <= LONGEST_HOLD;
  };

  const touched = ({ kind, input }: Change) => findKind(kind)?.touches(input) ?? [];

  /** One that is on its way already is answered as well, which does no harm. */
  function forgetEarlier({ id, kind, input }: Change) {
    const [subject] = findKind(kind)!.touches(input);
    for (const earlier of waiting()) {
      const isSame = earlier.kind === kind && touched(earlier)[0] === subject;
      if (isSame && earlier.id < id) forget(earlier.id);
    }
  }

  /** One is about something that the other touches, so their order matters. */
  const areTied = (one: Change, other: Change) =>
    touched(one).includes(touched(other)[0]!) || touched(other).includes(touched(one)[0]!);

  let timer: ReturnType<typeof setTimeout> | undefined;
  let plannedFor = Infinity;
  let pause = 0;
  let running: Promise<void> | undefined;
  let isClosed = false;

  function plan(wait: number) {
    const at = Date.now() + wait;
    if (at >= plannedFor || isClosed) return;
    clearTimeout(timer);
    plannedFor = at;
    timer = setTimeout(() => {
      plannedFor = Infinity;
      if (isSideBySide) sendReady();
      else void send();
    }, wait);
  }

  const underway = new Map<string, Change>();

  function sendReady() {
    const inLine = waiting();
    for (const change of inLine) {
      const isBlocked = [...inLine, ...underway.values()].some(
        (other) => other.id < change.id && areTied(change, other),
      );
      if (isClosed || isBlocked || underway.has(change.id)) continue;
      if (isHeld(change)) {
        plan(change.sendFrom! - Date.now());
        continue;
      }
      underway.set(change.id, change);
      void sendOne(change).finally(() => {
        underway.delete(change.id);
        sendReady();
      });
    }
  }

  const send = () =>
    (running ??= exclusively(sendAll).finally(() => {
      running = undefined;
      const left = waiting().filter(({ kind }) => findKind(kind));
      if (left.length === 0 || !canSend()) return;
      const held = left.filter(isHeld).map(({ sendFrom }) => sendFrom! - Date.now());
      plan(pause || Math.max(0, Math.min(...held)));
    }));

  async function sendAll() {
    readAll();
    /** Held for an undo, or not answered just now: what is tied to them has to wait as well. */
    const stuck: Change[] = [];
    let failures = 0;
    let place = '';
    // Two failures in a row: it's the server. One: only that change, and the others may pass.
    while (failures < 2 && canSend() && !isClosed) {
      const next = waiting().find(({ id }) => id > place);
      if (!next) break;
      place = next.id;
      const kind = findKind(next.kind);
      if (!kind || isHeld(next) || stuck.some((other) => areTied(next, other))) {
        stuck.push(next);
        continue;
      }
      if (await sendOne(next)) {
        failures = 0;
        continue;
      }
      failures += 1;
      stuck.push(next);
    }
    const isUnanswered = failures > 0;
    pause = isUnanswered ? Math.min(pause * 2 || FIRST_PAUSE, LONGEST_PAUSE) : 0;
  }

  /** Tells whether it was answered. */
  async function sendOne(change: Change): Promise<boolean> {
    const { send: ask, judge } = findKind(change.kind)!;
    const answer = await ask(change.input).then(
      (reply) => ({ verdict: 'accepted' as const, reply }),
      (error: unknown) => ({ verdict: judge(error), error }),
    );
    if (answer.verdict === 'unanswered') return false;
    if (answer.verdict === 'accepted')
      settle(change, { verdict: 'accepted', reply: 'reply' in answer ? answer.reply : undefined });
    else refuse(change, 'error' in answer ? answer.error : undefined);
    return true;
  }

  /** What depends on a refused creation makes no sense without it. */
  function refuse(change: Change, error: unknown) {
    const lost = new Set(findKind(change.kind)?.isCreation ? touched(change).slice(0, 1) : []);
    for (const later of waiting()) {
      if (later.id <= change.id || !touched(later).some((id) => lost.has(id))) continue;
      if (findKind(later.kind)?.isCreation) lost.add(touched(later)[0]!);
      settle(later, { verdict: 'refused', because: change.id });
    }
    settle(change, { verdict: 'refused', error: toRecord(error) });
  }

  return {
    make,
    /** What the server hasn't answered yet, in the order in which it was made. */
    waiting,
    /** What it has accepted during the last seconds, also in the run before. */
    accepted: () => inOrder().filter(({ outcome }) => outcome?.verdict === 'accepted'),
    /** At the start, and when the network or the app is back. */
    wake() {
      readAll();
      pause = 0;
      plannedFor = Infinity;
      if (waiting().length > 0) plan(0);
    },
    follow(listener: (news: News) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Another customer comes. What is kept stays. */
    close() {
      isClosed = true;
      clearTimeout(timer);
      subscription.remove();
      listeners.clear();
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;

/** An entry that can't be read any more is as good as gone. */
function parse(text: string | undefined): Change | undefined {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Errors lose their message when they are stored. */
const toRecord = (error: unknown) =>
  error instanceof Error ? { ...error, message: error.message } : error;
