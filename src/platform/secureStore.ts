import * as SecureStore from 'expo-secure-store';

/**
 * Secrets in the keychain or keystore. Reading and writing throw when the system refuses,
 * which is not the same as a secret that isn't there (null).
 */
export const readSecret = (name: string, service: string): string | null =>
  SecureStore.getItem(keyOf(name), options(service));

export const writeSecret = (name: string, secret: string, service: string): void =>
  SecureStore.setItem(keyOf(name), secret, options(service));

export const removeSecret = (name: string, service: string): Promise<void> =>
  SecureStore.deleteItemAsync(keyOf(name), options(service));

/** Browsers can't read secrets at once; phones can, so there is nothing to load here. */
export async function loadSecret(_name: string, _make: () => string): Promise<void> {}

/** Other characters aren't allowed. */
const keyOf = (name: string) => name.replaceAll(/[^\w.-]/g, '-');

/** Readable while the phone is locked, since a push message may start the app then. */
const options = (keychainService: string): SecureStore.SecureStoreOptions => ({
  keychainService,
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});
