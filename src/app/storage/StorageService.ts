import { Tracing } from '@/identity/tracing/tracing';
import {
  deleteKeyValueStore,
  type KeyValueStore,
  type KeyValueStoreValue,
  openKeyValueStore,
} from '@/platform/keyValueStore';
import { createMemoryStore } from '@/platform/memoryStore';
import { makeEncryptionKey, readEncryptionKey } from './encryptionKey';

/** One storage of the device. Its failures are reported and never reach the caller, `clearStorage` aside. */
export class StorageService {
  readonly instanceID: string;
  readonly encrypted: boolean;
  readonly storeInstance: KeyValueStore;

  constructor(instanceID: string, { encrypted = false }: { encrypted?: boolean } = {}) {
    this.instanceID = instanceID;
    this.encrypted = encrypted;
    this.storeInstance = encrypted ? openEncryptedStore(instanceID) : openKeyValueStore(instanceID);
  }

  getString(key: string): string | null {
    return this.attempt(key, () => this.storeInstance.getString(key)) ?? null;
  }

  setString(key: string, value: KeyValueStoreValue): void {
    this.attempt(key, () => this.storeInstance.set(key, value));
  }

  setArray(key: string, value: unknown): void {
    this.attempt(key, () => this.storeInstance.set(key, JSON.stringify(value)));
  }

  removeItem(key: string): Promise<void> {
    this.attempt(key, () => this.storeInstance.delete(key));
    return Promise.resolve();
  }

  clearStorage(): void {
    this.storeInstance.clearAll();
  }

  /** Everything that is stored, each value as JSON text. */
  getAll(): { key: string; value: string; encrypted: boolean }[] {
    const { storeInstance: store, encrypted } = this;
    return store.getAllKeys().map((key) => {
      const value = this.attempt(key, () => readAnyType(store, key));
      return { key, value: JSON.stringify(value ?? null), encrypted };
    });
  }

  private attempt<T>(key: string, action: () => T): T | undefined {
    try {
      return action();
    } catch (error) {
      void Tracing.traceException(error, { key });
      return undefined;
    }
  }
}

/** Phones keep no types: read as texts, numbers and `false` are empty ones there. */
function readAnyType(store: KeyValueStore, key: string): KeyValueStoreValue | undefined {
  const text = store.getString(key);
  return text || (store.getNumber(key) ?? store.getBoolean(key) ?? text);
}

/**
 * When the secure store fails, the old key may still be there: nothing is overwritten, and this run
 * keeps its secrets in memory.
 */
function openEncryptedStore(instanceID: string): KeyValueStore {
  try {
    const key = readEncryptionKey(instanceID) ?? replaceEncryptionKey(instanceID);
    return openKeyValueStore(instanceID, key.replaceAll('-', ''));
  } catch (error) {
    void Tracing.traceException(error, { key: instanceID });
    return createMemoryStore();
  }
}

/** What was written with a lost key can't be read any more and would spoil the storage. */
function replaceEncryptionKey(instanceID: string): string {
  deleteKeyValueStore(instanceID);
  return makeEncryptionKey(instanceID);
}
