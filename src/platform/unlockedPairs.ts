import {
  authenticateWithOptions,
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics';
import { Platform } from 'react-native';

export type Unlocking = { success: true } | { success: false; error: unknown };

export type Signing = { success: true; signature: string } | { success: false; error: unknown };

/** Before Android 11 a pair can't ask for the code of the phone, only for a finger or a face. */
const hasOldLocks = Platform.OS === 'android' && Platform.Version < 30;

/** Pairs of the phone's own store, which ask the customer before they sign. */
export const unlockedPairs = {
  /** Android keeps a pair whose lock is gone, though it can never sign again. */
  async canSign(name: string): Promise<boolean> {
    const { exists, error } = await getKeyAttributes(name);
    if (error) throw new Error(error);
    return exists && hasDeviceLock();
  },

  async create(name: string): Promise<string> {
    const { publicKey } = await createKeys(name, 'rsa2048', undefined, !hasOldLocks);
    return Platform.OS === 'ios' ? SPKI_BEGINNING + publicKey : publicKey;
  },

  delete: async (name: string): Promise<void> => void (await deleteKeys(name)),
};

/** iPhones tell a public key without what kind it is: RSA of 2048 bits. */
const SPKI_BEGINNING = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

/** Whether the device has a lock, without which no `unlocked` pair can be made. */
export async function hasDeviceLock(): Promise<boolean> {
  const { available, isDeviceSecure } = await isSensorAvailable();
  return hasOldLocks ? available : isDeviceSecure;
}

/** Asks for face, finger or code, and no more. A customer who closes the question is no success; all else fails. */
export async function askToUnlock(promptMessage: string): Promise<Unlocking> {
  try {
    await authenticateWithOptions({
      title: promptMessage,
      subtitle: '',
      allowDeviceCredentials: true,
    });
    return { success: true };
  } catch (error) {
    if (isCancelled(codeOf(error))) return { success: false, error };
    throw error;
  }
}

/**
 * Signs with an `unlocked` pair, once the customer has answered the question. Phones tell in one of two ways that
 * they didn't: without success, or with an error that names the code -128.
 */
export async function signAfterUnlocking(
  name: string,
  text: string,
  promptMessage: string,
): Promise<Signing> {
  const { success, signature, error, errorCode } = await signWithOptions({
    keyAlias: name,
    data: text,
    promptTitle: promptMessage,
    promptSubtitle: '',
  });
  if (success && signature) return { success, signature };
  throw new Error(isCancelled(errorCode) ? CANCELLED : `${errorCode}: ${error}`);
}

const CANCELLED = 'The customer closed the question (-128)';

/** USER_CANCEL and SYSTEM_CANCEL on iPhones, USER_CANCELED and SYSTEM_CANCELED on Android. */
const isCancelled = (code: string | undefined) => /^(USER|SYSTEM)_CANCEL/.test(code ?? '');

const codeOf = (error: unknown) => (error as { code?: string } | null)?.code;
