import { readSecret, removeSecret, writeSecret } from './secureStore';
import { silentPairs } from './silentPairs';
import { unlockedPairs } from './unlockedPairs';

export {
  askToUnlock,
  hasDeviceLock,
  signAfterUnlocking,
  type Signing,
  type Unlocking,
} from './unlockedPairs';

/** `unlocked`: each signature asks for face, finger or code first. `silent`: the pair signs without a word. */
export type KeyUse = 'silent' | 'unlocked';

const PAIRS = { silent: silentPairs, unlocked: unlockedPairs };

/** Public keys by the name of their pair: the key stores of phones may ask the customer before they tell one. */
const PUBLIC_KEYS = { silent: 'public-keys.silent', unlocked: 'public-keys.unlocked' };

const USES: KeyUse[] = ['silent', 'unlocked'];

/** The public key of a pair that the device holds, as one line of Base64 (SPKI). Never asks the customer. */
export async function findPublicKey(name: string): Promise<string | null> {
  for (const use of USES) {
    const publicKey = readSecret(name, PUBLIC_KEYS[use]);
    if (publicKey === null) continue;
    if (await PAIRS[use].canSign(name)) return publicKey;
    await deleteKeyPair(name);
  }
  return null;
}

/** Makes a pair whose private key never leaves the device, in place of an older one. Answers its public key. */
export async function createKeyPair(name: string, use: KeyUse = 'silent'): Promise<string> {
  await deleteKeyPair(name);
  const publicKey = await PAIRS[use].create(name);
  writeSecret(name, publicKey, PUBLIC_KEYS[use]);
  return publicKey;
}

/** Does nothing where there is no such pair. */
export async function deleteKeyPair(name: string): Promise<void> {
  for (const use of USES) {
    if (readSecret(name, PUBLIC_KEYS[use]) === null) continue;
    await PAIRS[use].delete(name);
    await removeSecret(name, PUBLIC_KEYS[use]);
  }
}

/** SHA256withRSA with a `silent` pair, as one line of Base64. */
export const signWithKey = (name: string, text: string): Promise<string> =>
  silentPairs.sign(name, text);
