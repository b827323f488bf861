import type { KeyValueStore } from '@/platform/keyValueStore';
import type { Change, Refusal } from './change';
import { fromStored } from './storedError';

export type ChangeStore = Pick<
  KeyValueStore,
  'getString' | 'set' | 'delete' | 'getAllKeys' | 'addOnValueChangedListener'
>;

export type News =
  | { type: 'made' | 'accepted' | 'undone'; change: Change }
  | ({ type: 'refused' } & Refusal);

/** For the other tabs, and for an app that is killed before its cache is written. */
const KEEP_ANSWERED = 30_000;

/**
 * The changes in the store, one entry each, as all tabs see them. Whoever writes an entry, every tab hears the same
 * news of it.
 */
export function createChangeLog(store: ChangeStore) {
  const changes = new Map<string, Change>();
  const listeners = new Set<(news: News) => void>();
  const tell = (news: News) => listeners.forEach((listener) => listener(news));

  const inOrder = () =>
    [...changes.values()].toSorted((one, other) => (one.id < other.id ? -1 : 1));
  const waiting = () => inOrder().filter(({ outcome }) => !outcome);

  /** Takes over what the storage says of an entry. */
  function compare(id: string): { type: News['type']; change: Change } | undefined {
    const before = changes.get(id);
    const now = parse(id, store.getString(id));
    if (!now) {
      changes.delete(id);
      return before && !before.outcome ? { type: 'undone', change: before } : undefined;
    }
    if (before?.outcome && !now.outcome) return undefined;
    changes.set(id, now);
    if (isOver(now) && !(before && isOver(before)))
      setTimeout(() => store.delete(id), KEEP_ANSWERED);
    if (!now.outcome) return before ? undefined : { type: 'made', change: now };
    if (before?.outcome || isDropped(now)) return undefined;
    return { type: now.outcome.verdict, change: now };
  }

  function read(ids: readonly string[]) {
    // All of them before the news: a refusal names the later changes that went with it.
    for (const news of ids.map(compare)) {
      if (news?.type === 'refused') tell({ type: news.type, ...describeRefusal(news.change) });
      else if (news) tell({ type: news.type, change: news.change });
    }
  }

  const describeRefusal = (change: Change): Refusal => ({
    change,
    error: change.outcome?.verdict === 'refused' && fromStored(change.outcome.error),
    dropped: inOrder().filter(
      ({ outcome }) => outcome?.verdict === 'refused' && outcome.because === change.id,
    ),
  });

  const subscription = store.addOnValueChangedListener((id) => read([id]));

  function write(change: Change) {
    store.set(change.id, JSON.stringify(change));
    // Not every storage tells of a change before it returns.
    read([change.id]);
  }

  return {
    /** What the server hasn't answered yet, in the order in which it was made. */
    waiting,
    getLastId: () => inOrder().at(-1)?.id ?? '',
    find: (id: string) => changes.get(id),
    write,
    remove(id: string) {
      store.delete(id);
      read([id]);
    },
    /** The refusals that the customer hasn't heard of. */
    findUntold: (): readonly Refusal[] =>
      inOrder()
        .filter(
          (change) =>
            change.outcome?.verdict === 'refused' && !isOver(change) && !isDropped(change),
        )
        .map(describeRefusal),
    noteTold(told: Change['told'], ...about: readonly Change[]) {
      for (const { id } of about) {
        const change = changes.get(id);
        if (change) write({ ...change, told });
      }
    },
    forgetAccepted() {
      for (const { id, outcome } of changes.values())
        if (outcome?.verdict === 'accepted') store.delete(id);
    },
    readAll() {
      read([...new Set([...changes.keys(), ...store.getAllKeys()].toSorted())]);
    },
    follow(listener: (news: News) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    close() {
      subscription.remove();
      listeners.clear();
    },
  };
}

/** Nobody has to do anything about it any more. */
const isOver = ({ outcome, told }: Change) => outcome?.verdict === 'accepted' || told === 'refused';

/** It went with another one, which is told of. */
const isDropped = ({ outcome }: Change) =>
  outcome?.verdict === 'refused' && outcome.because !== undefined;

/** An entry that can't be read any more is as good as gone. */
function parse(id: string, text: string | undefined): Change | undefined {
  try {
    const change: Change | undefined = text === undefined ? undefined : JSON.parse(text);
    return change?.id === id ? change : undefined;
  } catch {
    return undefined;
  }
}
