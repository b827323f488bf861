import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import type { Steps } from './steps';

export type KeyValueStoreValue = string | number | boolean;

export type ValueChangedListener = (key: string, isByAnotherTab?: boolean) => void;

/** Synchronous storage of small values by key. A value is read back with the getter of its own type. */
export type KeyValueStore = {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: KeyValueStoreValue): void;
  /** The same for a long text, which a browser takes a while to encrypt. Until the last step the old one stands. */
  setInSteps(key: string, text: string): Steps;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /** Tells the key of each value that is written or deleted, whoever did it. */
  addOnValueChangedListener(listener: ValueChangedListener): { remove(): void };
};

/** With an encryption key (32 characters) the values are unreadable on the device without it. */
export function openKeyValueStore(id: string, encryptionKey?: string): KeyValueStore {
  const store = createMMKV(
    encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id },
  );
  return {
    getString: (key) => store.getString(key),
    getNumber: (key) => store.getNumber(key),
    getBoolean: (key) => store.getBoolean(key),
    set: (key, value) => store.set(key, value),
    *setInSteps(key, text) {
      yield;
      store.set(key, text);
    },
    delete: (key) => void store.remove(key),
    getAllKeys: () => store.getAllKeys(),
    clearAll: () => store.clearAll(),
    addOnValueChangedListener: (listener) =>
      store.addOnValueChangedListener((key) => listener(key)),
  };
}

export const deleteKeyValueStore = (id: string): void => void deleteMMKV(id);
