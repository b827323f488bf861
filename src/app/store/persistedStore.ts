import { createStore, type StoreApi, useStore } from 'zustand';
import { persist, type PersistStorage, type StorageValue } from 'zustand/middleware';
import { useShallow } from 'zustand/react/shallow';
import { isFunction } from '@/app/helpers/functions';
import { isObject } from '@/app/helpers/values';
import type { StoreStorage } from '@/app/storage/storeStorage';
import { Tracing } from '@/identity/tracing/tracing';
import type { SetState } from './slice';
import { isStoringStopped, rememberPersistedStore } from './stopStoring';

type Flags = {
  /** The stored state has been restored, or found missing or unreadable. */
  _hasHydrated: boolean;
  /** Set by the hard reset: from then on nothing of the store is kept. */
  _clearStorage: boolean;
};

type StoredState = Record<string, unknown>;

type Options<State> = {
  /** The key in the storage. */
  name: string;
  version?: number;
  storage: StoreStorage;
  /** Fields that are never stored. */
  transientFields?: readonly (keyof State)[];
  migrate?: (stored: StoredState, version: number) => StoredState;
  /**
   * Runs after every restore, also when nothing was stored, and again when another tab has changed the
   * state. By then all modules of the app are loaded.
   */
  onRestored?: (store: StoreApi<State & Flags>) => void;
};

export type PersistedStore<State> = StoreApi<State & Flags> &
  (<Selected>(select: (state: State & Flags) => Selected) => Selected);

/**
 * A store whose every change is written to the device at once. Used as a hook it draws its reader again only when
 * the selection changes, a record of several fields being compared field by field.
 */
export function createPersistedStore<State extends object>(
  createState: (set: SetState<State>, get: () => State) => State,
  options: Options<State>,
): PersistedStore<State> {
  const { name, version = 0, storage, migrate = (stored) => stored, onRestored } = options;
  const transientFields = new Set<PropertyKey>([
    '_hasHydrated',
    '_clearStorage',
    ...(options.transientFields ?? []),
  ]);
  const onlyStoredFields = (state: object) =>
    Object.fromEntries(
      Object.entries(state).filter(
        ([key, value]) => !transientFields.has(key) && !isFunction(value),
      ),
    );

  const store = createStore<State & Flags>()(
    persist(
      (set, get) => ({
        _hasHydrated: false,
        _clearStorage: isStoringStopped(),
        ...createState(set as SetState<State>, get),
      }),
      {
        name,
        version,
        storage: createRecordStorage(storage),
        partialize: ({ _clearStorage, ...state }) =>
          _clearStorage ? undefined : onlyStoredFields(state),
        migrate: (stored, storedVersion) => migrate((stored ?? {}) as StoredState, storedVersion),
        merge(stored, state): State & Flags {
          const initialState = store.getInitialState();
          return {
            ...state,
            ...onlyStoredFields(initialState),
            ...onlyUsableFields(stored as StoredState | undefined, initialState),
          };
        },
        onRehydrateStorage: () => (_state, error) => {
          if (error) void Tracing.traceException(error, { key: name });
          // The modules that are loading now can't be used yet.
          void Promise.resolve().then(finishRestore);
        },
        skipHydration: true,
      },
    ),
  );

  function finishRestore() {
    try {
      onRestored?.(store);
    } catch (error) {
      void Tracing.traceException(error, { key: name });
    }
    // Never left out, since the first screen waits for it.
    const { _hasHydrated } = store.getState();
    if (!_hasHydrated) store.setState({ _hasHydrated: true } as Partial<State & Flags>);
  }

  // At once: whoever creates the store by reading it gets what is stored.
  void store.persist.rehydrate();
  rememberPersistedStore(store as StoreApi<Flags>);
  storage.onForeignChange(name, () => void store.persist.rehydrate());

  const useSelection = <Selected>(select: (state: State & Flags) => Selected) =>
    useStore(store, useShallow(select));
  return Object.assign(useSelection, store);
}

const onlyUsableFields = (stored: StoredState | undefined, state: object) =>
  Object.fromEntries(
    Object.entries(stored ?? {}).filter(([key, value]) =>
      isUsable((state as Record<string, unknown>)[key], value),
    ),
  );

/** Actions always come from the app's code, and a value of another kind than the app's own would break its readers. */
function isUsable(own: unknown, stored: unknown): boolean {
  if (isFunction(own)) return false;
  if (own === null || own === undefined) return true;
  if (typeof own !== 'object') return stored === null || typeof stored === typeof own;
  return Array.isArray(own) ? Array.isArray(stored) : isObject(stored);
}

/** After a hard reset the record stands without its state. */
type StoredRecord = StorageValue<StoredState | undefined>;

function createRecordStorage(storage: StoreStorage): PersistStorage<StoredState | undefined> {
  return {
    getItem(name) {
      const text = storage.readNow(name);
      if (!text) return null;
      const record = parseRecord(text);
      if (!record) setAside(storage, name, text);
      return record;
    },
    setItem(name, { state, version }) {
      const text = JSON.stringify({ state, version });
      // Transient fields change often, and each write wakes the other tabs.
      if (storage.readNow(name) !== text) storage.setItem(name, text);
    },
    removeItem: storage.removeItem,
  };
}

function parseRecord(text: string): StoredRecord | null {
  try {
    const record: unknown = JSON.parse(text);
    if (!isObject(record) || !isObject(record.state ?? {})) return null;
    return record as StoredRecord;
  } catch {
    return null;
  }
}

/** The app starts afresh, and what it couldn't read stays on the device for those who look into it. */
function setAside(storage: StoreStorage, name: string, text: string) {
  storage.setItem(`${name}.unreadable`, text);
  void storage.removeItem(name);
  void Tracing.traceException(new Error('A stored state is unreadable'), { key: name });
}
