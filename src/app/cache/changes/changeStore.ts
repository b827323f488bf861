import { EncryptedStorage } from '@/app/storage/encryptedStorage';
import type { KeyValueStore } from '@/platform/keyValueStore';

/** The customer's own shelf in the encrypted storage. */
export function openChangeStore(customer: string): KeyValueStore {
  const { storeInstance: store } = EncryptedStorage;
  const prefix = `changes/${customer}/`;
  const keys = () => store.getAllKeys().filter((key) => key.startsWith(prefix));
  return {
    getString: (id) => store.getString(prefix + id),
    getNumber: (id) => store.getNumber(prefix + id),
    getBoolean: (id) => store.getBoolean(prefix + id),
    set: (id, value) => store.set(prefix + id, value),
    delete: (id) => store.delete(prefix + id),
    getAllKeys: () => keys().map((key) => key.slice(prefix.length)),
    clearAll: () => keys().forEach((key) => store.delete(key)),
    addOnValueChangedListener: (listener) =>
      store.addOnValueChangedListener((key, isByAnotherTab) => {
        if (key.startsWith(prefix)) listener(key.slice(prefix.length), isByAnotherTab);
      }),
  };
}
