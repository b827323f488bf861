import { isObject } from '../helpers/values';
import { EncryptedStorage } from './encryptedStorage';

const OLD_KEY = 'useAuthStore';

/** Older versions kept the sign-in state under a key of its own. */
export function migrateToSingleEncryptedStore<State extends object>(store: {
  setState: (fields: Partial<State>) => void;
}): void {
  const text = EncryptedStorage.getString(OLD_KEY);
  if (text) {
    try {
      const { auth } = JSON.parse(text).state;
      // Anything else would take the place of the whole state.
      if (isObject(auth)) store.setState(auth as Partial<State>);
    } catch {
      // Unreadable: the customer signs in again.
    }
  }
  void EncryptedStorage.removeItem(OLD_KEY);
}
