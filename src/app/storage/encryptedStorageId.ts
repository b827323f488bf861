export const ENCRYPTED_STORAGE_ID = 'EncryptedStorage';
