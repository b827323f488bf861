import { AppStorage } from './appStorage';
import { EncryptedStorage } from './encryptedStorage';
import type { StorageService } from './StorageService';

/** Through this the persisted stores read and write. */
const createStoreStorage = (storage: StorageService) => ({
  getItem: async (name: string): Promise<string | null> => storage.getString(name) || null,
  setItem: (name: string, value: string) => storage.setString(name, value),
  removeItem: (name: string) => storage.removeItem(name),
  /** Calls back when another tab of the browser or another part of the app has written the store's record. */
  onChange: (name: string, callback: () => void) =>
    storage.storeInstance.addOnValueChangedListener((key) => {
      if (key === name) callback();
    }),
});

export type StoreStorage = ReturnType<typeof createStoreStorage>;

export const storeStorage = createStoreStorage(AppStorage);
export const encryptedStoreStorage = createStoreStorage(EncryptedStorage);
