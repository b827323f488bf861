/*
 * Holds RSA pairs by name in an IndexedDB table and signs with them through Web Crypto. Public
 * keys aren't noted separately but exported from the stored pair. Unlocking succeeds without a
 * question, so `signAfterUnlocking` comes down to `signWithKey`.
 */
import { toBase64 } from './bytes';
import { answerOf, openDatabase } from './indexedTable.web';
import type { KeyUse, Signing, Unlocking } from './keyStore';

export type { KeyUse, Signing, Unlocking };

/** The browser keeps the pairs and signs with them, but gives no private key out. */
const DATABASE = 'key-store';
const TABLE = 'pairs';
const ALGORITHM = {
  name: 'RSASSA-PKCS1-v1_5',
  hash: 'SHA-256',
  modulusLength: 2048,
  publicExponent: new Uint8Array([1, 0, 1]),
};

export async function findPublicKey(name: string): Promise<string | null> {
  const pair = await findPair(name);
  return pair ? exportPublicKey(pair) : null;
}

export async function createKeyPair(name: string, _use?: KeyUse): Promise<string> {
  // `false` forbids exporting the private key only; a public key stays exportable, which
  // `exportPublicKey` relies on.
  const pair = await crypto.subtle.generateKey(ALGORITHM, false, ['sign', 'verify']);
  // The pair is finished before the transaction opens, since IndexedDB ends a transaction that is
  // left without requests. `put` replaces a pair of the same name.
  await inTable('readwrite', (table) => table.put(pair, name));
  return exportPublicKey(pair);
}

export const deleteKeyPair = (name: string): Promise<void> =>
  inTable('readwrite', (table) => table.delete(name));

export async function signWithKey(name: string, text: string): Promise<string> {
  const pair = await findPair(name);
  if (!pair) throw new Error(`There is no key "${name}"`);
  const bytes = new TextEncoder().encode(text);
  // The name alone is enough here: the key carries its hash since it was generated.
  return toBase64(new Uint8Array(await crypto.subtle.sign(ALGORITHM.name, pair.privateKey, bytes)));
}

/** A browser can't ask for the lock: who uses it has unlocked the device. */
export const hasDeviceLock = async (): Promise<boolean> => true;

export const askToUnlock = async (_promptMessage: string): Promise<Unlocking> => ({
  success: true,
});

export const signAfterUnlocking = async (
  name: string,
  text: string,
  _promptMessage: string,
): Promise<Signing> => ({ success: true, signature: await signWithKey(name, text) });

const findPair = (name: string): Promise<CryptoKeyPair | undefined> =>
  inTable('readonly', (table) => table.get(name));

/**
 * `ask` has to make its request at once, without awaiting anything first.
 */
async function inTable<Result>(
  mode: IDBTransactionMode,
  ask: (table: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const database = await openDatabase(DATABASE, TABLE);
  try {
    // With `await`, the database closes only after the answer or the failure has come.
    return await answerOf(ask(database.transaction(TABLE, mode).objectStore(TABLE)));
  } finally {
    database.close();
  }
}

const exportPublicKey = async ({ publicKey }: CryptoKeyPair) =>
  toBase64(new Uint8Array(await crypto.subtle.exportKey('spki', publicKey)));
