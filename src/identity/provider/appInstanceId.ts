import { createLogger } from '@/app/logging/logger';
import { createUUID } from '@/app/helpers/createUUID';
import { EncryptedStorage } from '@/app/storage/encryptedStorage';

const KEY = 'app-instance-id';

export const b2cLogger = createLogger('🚪 Azure B2C', { verbose: false });

/** Names this installation to the identity provider and the measuring services, until a hard reset. */
export function getAppInstanceID(): string {
  const known = EncryptedStorage.getString(KEY);
  if (known) return known;
  const id = createUUID();
  EncryptedStorage.setString(KEY, id);
  b2cLogger.log('Generated new appInstanceID');
  return id;
}

/** Somebody without an account gets an identifier in the form of an e-mail address. */
export const getUnregisteredEmail = (appInstanceId: string, deviceId: string): string =>
  `${appInstanceId}@${deviceId}`;
