import { AppStorage } from './appStorage';
import { EncryptedStorage } from './encryptedStorage';
import type { StorageService } from './StorageService';

/** Through this the persisted stores read and write. */
const createStoreStorage = (storage: StorageService) => ({
  readNow: (name: string): string | null => storage.getString(name),
  setItem: (name: string, value: string) => storage.setString(name, value),
  removeItem: (name: string) => storage.removeItem(name),
  /** Calls back when another tab of the browser has changed the store's record. */
  onForeignChange: (name: string, callback: () => void) =>
    storage.storeInstance.addOnValueChangedListener((key, isByAnotherTab) => {
      if (key === name && isByAnotherTab) callback();
    }),
});

export type StoreStorage = ReturnType<typeof createStoreStorage>;

export const storeStorage = createStoreStorage(AppStorage);
export const encryptedStoreStorage = createStoreStorage(EncryptedStorage);
