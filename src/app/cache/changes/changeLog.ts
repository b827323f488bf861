import type { KeyValueStore } from '@/platform/keyValueStore';
import type { Change, Outcome } from './change';
import { fromStored } from './storedError';

export type ChangeStore = Pick<
  KeyValueStore,
  'getString' | 'set' | 'delete' | 'getAllKeys' | 'addOnValueChangedListener'
>;

export type News =
  | { type: 'made' | 'accepted' | 'undone'; change: Change }
  /** With the later changes that made no sense without it. */
  | { type: 'refused'; change: Change; error: unknown; dropped: Change[] };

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
    tellOutcome(now, now.outcome);
  }

  function tellOutcome(change: Change, outcome: Outcome) {
    if (outcome.verdict === 'accepted') tell({ type: 'accepted', change });
    else if (!outcome.because) {
      const wentToo = ({ outcome: other }: Change) =>
        other?.verdict === 'refused' && other.because === change.id;
      tell({
        type: 'refused',
        change,
        error: fromStored(outcome.error),
        dropped: inOrder().filter(wentToo),
      });
    }
  }

  const subscription = store.addOnValueChangedListener(read);

  return {
    /** What the server hasn't answered yet, in the order in which it was made. */
    waiting,
    getLastId: () => inOrder().at(-1)?.id ?? '',
    find: (id: string) => changes.get(id),
    write(change: Change) {
      store.set(change.id, JSON.stringify(change));
      // Not every storage tells of a change before it returns.
      read(change.id);
    },
    remove(id: string) {
      store.delete(id);
      read(id);
    },
    forgetAccepted() {
      for (const { id, outcome } of changes.values())
        if (outcome?.verdict === 'accepted') store.delete(id);
    },
    readAll() {
      for (const id of new Set([...changes.keys(), ...store.getAllKeys()].toSorted())) read(id);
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

/** An entry that can't be read any more is as good as gone. */
function parse(text: string | undefined): Change | undefined {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}
