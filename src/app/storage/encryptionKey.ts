import { loadSecret, readSecret, writeSecret } from '@/platform/secureStore';
import { applicationId } from 'expo-application';
import { createUUID } from '../helpers/createUUID';

const SERVICE = applicationId ?? 'yelto';

/** Where the secure store keeps the key of a storage instance. */
const createLegacyEncryptionKey = (instanceID: string) => obfuscateString(`storage.${instanceID}`);

/** Hexadecimal digits: any secure store accepts them in a name. */
const obfuscateString = (text: string) =>
  Array.from(text, (character) => character.codePointAt(0)!.toString(16)).join('');

/** Null when there is none yet; throws when the secure store can't be read. */
export const readEncryptionKey = (instanceID: string): string | null =>
  readSecret(createLegacyEncryptionKey(instanceID), SERVICE) || null;

export function makeEncryptionKey(instanceID: string): string {
  const key = createUUID();
  writeSecret(createLegacyEncryptionKey(instanceID), key, SERVICE);
  return key;
}

/** For platforms that can't read the secure store at once. */
export const loadEncryptionKey = (instanceID: string): Promise<void> =>
  loadSecret(createLegacyEncryptionKey(instanceID), createUUID);
