import { isObject } from '@/app/helpers/values';
import { AppStorage } from '@/app/storage/appStorage';

/** Older versions kept a store for each area. Later ones win over earlier ones. */
const OLD_KEYS = [
  'environment',
  'storedAdobeMboxes',
  'APP_LANGUAGE_STORE',
  'debug-store',
  'ui-store',
  'COOKIE_CONSENTS',
  'DKM_STORE',
];

/** Takes the old stores over, once. The first unreadable one ends it, and all are removed in any case. */
export function migrateToSingleStore(store: { setState: (fields: object) => void }): void {
  try {
    if (!AppStorage.getString('COOKIE_CONSENTS')) return;
    for (const key of OLD_KEYS) {
      const text = AppStorage.getString(key);
      if (!text) continue;
      const { state } = JSON.parse(text);
      if (isObject(state)) store.setState(state);
    }
  } catch {
    // Readable ones before it stay taken over.
  } finally {
    for (const key of OLD_KEYS) void AppStorage.removeItem(key);
  }
}
