import { deleteKeyPair, findPublicKey, hasDeviceLock } from '@/platform/keyStore';
import { SIGNING_KEY } from '../domain/signingKey';

/** Whether this device can sign payments. The keys go with its lock: without one nobody is asked who they are. */
export async function checkBiometricKeysExist(): Promise<boolean> {
  if (await hasDeviceLock()) return (await findPublicKey(SIGNING_KEY)) !== null;
  await deleteKeyPair(SIGNING_KEY);
  return false;
}
