import { ENCRYPTED_STORAGE_ID } from './encryptedStorageId';
import { StorageService } from './StorageService';

/** The sign-in state and the installation's id. */
export const EncryptedStorage = new StorageService(ENCRYPTED_STORAGE_ID, { encrypted: true });
