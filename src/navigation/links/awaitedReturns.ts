import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { EncryptedStorage } from '@/app/storage/encryptedStorage';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';

/** Pages of others that lead back with a link, which says how it went there. */
export type OutsidePage = 'mfaSetup' | 'passwordChange' | 'bank';

const getKey = (page: OutsidePage) => `awaited-return-${page}`;

/**
 * Anybody can write such a link, so it counts only for the customer who went there from this device, and for an hour.
 * The way back may lead into another tab, or an app that starts anew.
 */
export function awaitReturn(page: OutsidePage): void {
  const { platformID } = useEncryptedStore.getState();
  if (platformID) EncryptedStorage.setString(getKey(page), `${platformID} ${Date.now()}`);
}

export function isReturnAwaited(page: OutsidePage): boolean {
  const { platformID } = useEncryptedStore.getState();
  const [customer, since] = EncryptedStorage.getString(getKey(page))?.split(' ') ?? [];
  return customer === platformID && Math.abs(Date.now() - Number(since)) < TIME_ONE_HOUR;
}

/** The customer has heard how it went. */
export const forgetReturn = (page: OutsidePage) => void EncryptedStorage.removeItem(getKey(page));
