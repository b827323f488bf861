import { fromBase64, toBase64 } from './bytes';
import { readSecret, removeSecret, writeSecret } from './secureStore';

/** The private keys, which the phone's own store keeps sealed. It has no pair of its own that signs without asking. */
const PRIVATE_KEYS = 'private-keys';

const ALGORITHM = {
  name: 'RSASSA-PKCS1-v1_5',
  hash: 'SHA-256',
  modulusLength: 2048,
  publicExponent: new Uint8Array([1, 0, 1]),
} as const;

/** Loaded by its first use: most starts of the app need no cryptography of this kind. */
const loadSubtle = async () => (await import('react-native-quick-crypto')).subtle;

/** Pairs that sign without asking the customer. */
export const silentPairs = {
  canSign: async (name: string) => readSecret(name, PRIVATE_KEYS) !== null,

  async create(name: string): Promise<string> {
    const subtle = await loadSubtle();
    const pair = await subtle.generateKey(ALGORITHM, true, ['sign', 'verify']);
    const { privateKey, publicKey } = pair as { privateKey: Key; publicKey: Key };
    writeSecret(name, encode(await subtle.exportKey('pkcs8', privateKey)), PRIVATE_KEYS);
    return encode(await subtle.exportKey('spki', publicKey));
  },

  delete: (name: string) => removeSecret(name, PRIVATE_KEYS),

  async sign(name: string, text: string): Promise<string> {
    const secret = readSecret(name, PRIVATE_KEYS);
    if (secret === null) throw new Error(`There is no key "${name}"`);
    const subtle = await loadSubtle();
    const key = await subtle.importKey('pkcs8', fromBase64(secret), ALGORITHM, false, ['sign']);
    return encode(await subtle.sign(ALGORITHM, key, new TextEncoder().encode(text)));
  },
};

type Subtle = Awaited<ReturnType<typeof loadSubtle>>;
type Key = Parameters<Subtle['exportKey']>[1];

const encode = (bytes: unknown) => toBase64(new Uint8Array(bytes as ArrayBuffer));
