import { EncryptedStorage } from '@/app/storage/encryptedStorage';
import { createMemoryStore } from '@/platform/memoryStore';
import type { ChangeStore } from './changeLog';

/** Each customer has a shelf of their own in the encrypted storage. */
export function openChangeStore(customer: string, makeRoom: () => void): ChangeStore {
  const { storeInstance: store } = EncryptedStorage;
  const prefix = `changes/${customer}/`;
  /** What a full device doesn't take lasts until the app ends. */
  const overflow = createMemoryStore();

  function set(id: string, value: string) {
    try {
      store.set(prefix + id, value);
      overflow.delete(id);
      return true;
    } catch {
      return false;
    }
  }
  return {
    getString: (id) =>
      overflow.getString(id) ?? EncryptedStorage.getString(prefix + id) ?? undefined,
    set(id, value) {
      if (set(id, String(value))) return;
      makeRoom();
      if (!set(id, String(value))) overflow.set(id, value);
    },
    delete(id) {
      overflow.delete(id);
      void EncryptedStorage.removeItem(prefix + id);
    },
    getAllKeys: () => [
      ...overflow.getAllKeys(),
      ...store
        .getAllKeys()
        .flatMap((key) => (key.startsWith(prefix) ? [key.slice(prefix.length)] : [])),
    ],
    addOnValueChangedListener: (listener) =>
      store.addOnValueChangedListener((key, isByAnotherTab) => {
        if (key.startsWith(prefix)) listener(key.slice(prefix.length), isByAnotherTab);
      }),
  };
}
