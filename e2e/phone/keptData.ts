import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { cryptography } from './keys.ts';

type Value = string | number | boolean;
type Listener = (key: string) => void;

/** What stays on the phone when the app ends: its stores, its secrets and its keys, in one file. */
export class KeptData {
  readonly secrets: Map<string, string>;
  readonly keyPairs: Map<string, string>;
  private readonly stores: Map<string, Map<string, Value>>;
  private readonly file: string;

  constructor(file: string) {
    this.file = file;
    const {
      secrets = [],
      keyPairs = [],
      stores = [],
    } = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
    this.secrets = new Map(secrets);
    this.keyPairs = new Map(keyPairs);
    this.stores = new Map(
      stores.map(([id, values]: [string, [string, Value][]]) => [id, new Map(values)]),
    );
  }

  save(): void {
    const stores = Array.from(this.stores, ([id, values]) => [id, [...values]]);
    const { secrets, keyPairs } = this;
    writeFileSync(
      this.file,
      JSON.stringify({ secrets: [...secrets], keyPairs: [...keyPairs], stores }),
    );
  }

  /** The native half of some libraries, which ask for its parts by name. */
  readonly createHybridObject = (name: string): object =>
    cryptography[name]?.() ??
    (name === 'MMKVFactory'
      ? {
          initializeMMKV() {},
          createMMKV: ({ id }: { id: string }) => this.openStore(id),
          deleteMMKV: (id: string) => this.stores.delete(id),
        }
      : { getBaseDirectory: () => '/files', getAppGroupDirectory: () => undefined });

  private openStore(id: string) {
    const values = this.stores.get(id) ?? new Map<string, Value>();
    this.stores.set(id, values);
    const listeners = new Set<Listener>();
    const tell = (key: string) => listeners.forEach((listener) => listener(key));
    const read = (type: string) => (key: string) =>
      typeof values.get(key) === type ? values.get(key) : undefined;
    return {
      getString: read('string'),
      getNumber: read('number'),
      getBoolean: read('boolean'),
      getAllKeys: () => [...values.keys()],
      set(key: string, value: Value) {
        values.set(key, value);
        tell(key);
      },
      remove(key: string) {
        const isThere = values.delete(key);
        if (isThere) tell(key);
        return isThere;
      },
      clearAll: () => values.clear(),
      checkContentChanged() {},
      trim() {},
      addOnValueChangedListener(listener: Listener) {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    };
  }
}
