import type { Steps } from '@/platform/steps';
import { EncryptedStorage } from '@/app/storage/encryptedStorage';

/**
 * Browsers keep about five million characters for the whole app, and its own state needs room too. Encryption
 * makes the text longer by a third.
 */
const LARGEST_TEXT = 2_000_000;

export const CACHE_COPY = 'REACT_QUERY_OFFLINE_CACHE';

/** Encrypted: the server knows the customer's addresses and bank account. */
export const storage = {
  getItem: (key: string) => EncryptedStorage.getString(key),
  /** Throws when there is no room. */
  setItem(key: string, text: string): Steps {
    if (text.length > LARGEST_TEXT) throw new RangeError('The cache is too large to be kept');
    return EncryptedStorage.storeInstance.setInSteps(key, text);
  },
  removeItem: (key: string) => void EncryptedStorage.removeItem(key),
};

/** On a full device, for something that can't be asked for again. */
export const forgetCopy = () => storage.removeItem(CACHE_COPY);
