import { answerOf, openDatabase } from './indexedTable.web';

/**
 * Secrets in the browser: each one is encrypted with a WebCrypto key that the browser keeps in IndexedDB
 * and never gives out, so that nobody can read it from the stored data.
 */
type StoredSecret = { key: CryptoKey; nonce: Uint8Array<ArrayBuffer>; sealed: ArrayBuffer };

const DATABASE = 'secure-store';
const TABLE = 'secrets';

const loaded = new Map<string, string>();

export function readSecret(name: string, _service: string): string | null {
  const secret = loaded.get(name);
  if (secret === undefined) throw new Error(`The secret "${name}" is not loaded`);
  return secret;
}

export function writeSecret(name: string, _secret: string, _service: string): void {
  throw new Error(`The browser's secret "${name}" is made when it is loaded`);
}

export async function removeSecret(name: string, _service: string): Promise<void> {
  throw new Error(`The browser's secret "${name}" stays as long as its data`);
}

/** Loads a secret for `readSecret`, making it on the first visit. Tabs that start together get the same one. */
export async function loadSecret(name: string, make: () => string): Promise<void> {
  const database = await openDatabase(DATABASE, TABLE);
  try {
    const stored =
      (await findSecret(database, name)) ?? (await addSecret(database, name, await seal(make())));
    loaded.set(name, await unseal(stored));
  } finally {
    database.close();
  }
}

async function seal(secret: string): Promise<StoredSecret> {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const nonce = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(secret);
  return {
    key,
    nonce,
    sealed: await crypto.subtle.encrypt({ name: 'AES-GCM', iv: nonce }, key, text),
  };
}

async function unseal({ key, nonce, sealed }: StoredSecret): Promise<string> {
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: nonce }, key, sealed);
  return new TextDecoder().decode(text);
}

const findSecret = (database: IDBDatabase, name: string): Promise<StoredSecret | undefined> =>
  answerOf(database.transaction(TABLE).objectStore(TABLE).get(name));

/** Keeps the secret that is there already, should another tab have been faster. */
function addSecret(
  database: IDBDatabase,
  name: string,
  secret: StoredSecret,
): Promise<StoredSecret> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(TABLE, 'readwrite');
    const table = transaction.objectStore(TABLE);
    let winner = secret;
    const present = table.get(name);
    present.addEventListener('success', () => {
      if (present.result) winner = present.result;
      else table.add(secret, name);
    });
    transaction.addEventListener('complete', () => resolve(winner));
    transaction.addEventListener('abort', () => reject(transaction.error));
  });
}
