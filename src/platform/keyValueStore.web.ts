import { createChangeListeners } from './changeListeners';
import type { KeyValueStore, KeyValueStoreValue } from './keyValueStore';
import { createMemoryStore } from './memoryStore';
import { createTextSeal, type TextSeal } from './textSeal';

/** Kept in the browser's local storage as "<id>/<key>". All tabs see the same values and hear of each other's changes. */
export function openKeyValueStore(id: string, encryptionKey?: string): KeyValueStore {
  const storage = findLocalStorage();
  if (!storage) return createMemoryStore();

  const prefix = `${id}/`;
  const seal = encryptionKey ? createTextSeal(encryptionKey) : OPEN_TEXT;
  const listeners = createChangeListeners();

  const read = (key: string): KeyValueStoreValue | undefined => {
    const text = storage.getItem(prefix + key);
    return text === null ? undefined : decode(seal.open(text, prefix + key));
  };
  const remove = (key: string) => {
    if (storage.getItem(prefix + key) === null) return;
    storage.removeItem(prefix + key);
    listeners.tell(key);
  };
  const getAllKeys = () =>
    Object.keys(storage)
      .filter((name) => name.startsWith(prefix))
      .map((name) => name.slice(prefix.length));

  window.addEventListener('storage', ({ key, storageArea }) => {
    if (storageArea === storage && key?.startsWith(prefix))
      listeners.tell(key.slice(prefix.length), true);
  });
  // A page that the browser kept asleep behind another site has heard of nothing meanwhile.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) getAllKeys().forEach((key) => listeners.tell(key, true));
  });

  return {
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getNumber(key) {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    set(key, value) {
      storage.setItem(prefix + key, seal.close(encode(value), prefix + key));
      listeners.tell(key);
    },
    *setInSteps(key, text) {
      const sealed = yield* seal.closeInSteps(encode(text), prefix + key);
      yield;
      storage.setItem(prefix + key, sealed);
      listeners.tell(key);
    },
    delete: remove,
    getAllKeys,
    clearAll: () => getAllKeys().forEach(remove),
    addOnValueChangedListener: listeners.add,
  };
}

export function deleteKeyValueStore(id: string): void {
  openKeyValueStore(id).clearAll();
}

/** Browsers that block site data throw on the mere mention of local storage. */
function findLocalStorage(): Storage | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

const OPEN_TEXT: TextSeal = {
  close: (text) => text,
  *closeInSteps(text) {
    yield;
    return text;
  },
  open: (text) => text,
};

/** Local storage holds texts only. A text stands as it is, unless it could be taken for another type. */
const encode = (value: KeyValueStoreValue): string =>
  typeof value === 'string'
    ? /^(text|number|boolean):/.test(value)
      ? `text:${value}`
      : value
    : `${typeof value}:${value}`;

function decode(text: string): KeyValueStoreValue {
  if (text.startsWith('text:')) return text.slice('text:'.length);
  if (text.startsWith('number:')) return Number(text.slice('number:'.length));
  if (text.startsWith('boolean:')) return text === 'boolean:true';
  return text;
}
