import { ENCRYPTED_STORAGE_ID } from './encryptedStorageId';
import { StorageService } from './StorageService';

/** The sign-in state, the installation's id and the cached answers of the server. */
export const EncryptedStorage = new StorageService(ENCRYPTED_STORAGE_ID, { encrypted: true });
