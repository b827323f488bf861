import { createChangeListeners } from './changeListeners';
import type { KeyValueStore, KeyValueStoreValue } from './keyValueStore';

/** Forgets everything when the app ends: for runs in which nothing may or can be written. */
export function createMemoryStore(): KeyValueStore {
  const values = new Map<string, KeyValueStoreValue>();
  const listeners = createChangeListeners();

  const remove = (key: string) => {
    if (values.delete(key)) listeners.tell(key);
  };

  const set = (key: string, value: KeyValueStoreValue) => {
    values.set(key, value);
    listeners.tell(key);
  };

  return {
    getString: (key) => onlyOf('string', values.get(key)),
    getNumber: (key) => onlyOf('number', values.get(key)),
    getBoolean: (key) => onlyOf('boolean', values.get(key)),
    set,
    *setInSteps(key, text) {
      yield;
      set(key, text);
    },
    delete: remove,
    getAllKeys: () => [...values.keys()],
    clearAll: () => [...values.keys()].forEach(remove),
    addOnValueChangedListener: listeners.add,
  };
}

type Kinds = { string: string; number: number; boolean: boolean };

const onlyOf = <K extends keyof Kinds>(kind: K, value: KeyValueStoreValue | undefined) =>
  typeof value === kind ? (value as Kinds[K]) : undefined;
