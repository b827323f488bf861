import { endWithin } from '../helpers/endWithin';
import { loadEncryptionKey } from './encryptionKey';
import { ENCRYPTED_STORAGE_ID } from './encryptedStorageId';

/**
 * Only for a secure store that never answers. On a slow device the start alone keeps the answer waiting for seconds,
 * and a customer whose key comes too late stands before the sign-in screen.
 */
const LONGEST_WAIT = 15_000;

/**
 * Has to end before the rest of the app is loaded, since the stores restore themselves at that moment.
 * Never fails: without its key, the encrypted storage lasts for this run only.
 */
export const prepareStorage = () =>
  endWithin(LONGEST_WAIT, loadEncryptionKey(ENCRYPTED_STORAGE_ID));
