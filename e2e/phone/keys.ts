/*
 * Does RSA signing with Node's own crypto, once for each of two callers. The key store keeps
 * private keys as base64 text in a Map that the caller hands in, so whoever holds that Map can
 * carry keys from one run to the next. The cryptography table makes handle objects that pass raw
 * DER bytes in and out as ArrayBuffers. Both halves share the same key generation and sign with
 * SHA-256.
 */
import { Buffer } from 'node:buffer';
import {
  createPrivateKey,
  createPublicKey,
  generateKeyPairSync,
  type KeyObject,
  sign,
} from 'node:crypto';
import type { Platform } from './declarations.ts';

type Functions = Record<string, unknown>;

const makePair = () => generateKeyPairSync('rsa', { modulusLength: 2048 });

/**
 * The cast only satisfies the overloads of export; the real type still decides the encoding at run
 * time.
 */
const toText = (key: KeyObject, type: 'pkcs1' | 'pkcs8' | 'spki') =>
  key.export({ type: type as 'pkcs1', format: 'der' }).toString('base64');

const toKey = (text: string) =>
  createPrivateKey({ key: Buffer.from(text, 'base64'), type: 'pkcs8', format: 'der' });

/**
 * The phone's own key store, with a customer who always shows their face or finger. What it answers differs between
 * the systems, as do the functions that sign.
 */
export function createKeyStore(platform: Platform, pairs: Map<string, string>): Functions {
  const signWith = async (name: string, text: string) => {
    const pair = pairs.get(name);
    // An unknown name is answered with an error code, not thrown.
    return pair
      ? {
          success: true,
          signature: sign('sha256', Buffer.from(text), toKey(pair)).toString('base64'),
        }
      : { success: false, errorCode: 'KEY_NOT_FOUND', error: 'Key not found' };
  };
  return {
    isSensorAvailable: async () => ({ available: true, isDeviceSecure: true }),
    authenticateWithOptions: async () => ({ success: true }),
    createKeys: async (name: string) => {
      const { privateKey, publicKey } = makePair();
      // Only the private half is kept, and a second call with the same name replaces the first
      // key.
      pairs.set(name, toText(privateKey, 'pkcs8'));
      return { publicKey: toText(publicKey, platform === 'ios' ? 'pkcs1' : 'spki') };
    },
    deleteKeys: async (name: string) => ({ success: pairs.delete(name) }),
    getKeyAttributes: async (name: string) => ({ exists: pairs.has(name) }),
    [platform === 'ios' ? 'verifyKeySignatureWithEncoding' : 'verifyKeySignatureWithOptions']:
      signWith,
  };
}

/**
 * Copies first, because a Buffer can be a view into a larger shared block, and its buffer would
 * then hold foreign bytes too.
 */
const toArrayBuffer = (bytes: Uint8Array) => Uint8Array.from(bytes).buffer;

class KeyHandle {
  key!: KeyObject;

  init(type: number, bytes: ArrayBuffer): boolean {
    const key = Buffer.from(bytes);
    // Type 2 is read as a PKCS#8 private key; any other number is taken for a public key in SPKI
    // form.
    this.key =
      type === KEY_TYPES.private
        ? createPrivateKey({ key, type: 'pkcs8', format: 'der' })
        : createPublicKey({ key, type: 'spki', format: 'der' });
    return true;
  }
  getAsymmetricKeyType = () => this.key.asymmetricKeyType;
  /**
   * The inner name is the function of the module, not this field, so it doesn't call itself.
   */
  exportKey = () => exportKey(this.key);
}

const KEY_TYPES = { private: 2 };

const exportKey = (key: KeyObject) =>
  toArrayBuffer(
    key.type === 'private'
      ? key.export({ type: 'pkcs8', format: 'der' })
      : key.export({ type: 'spki', format: 'der' }),
  );

/** The native half of the library for cryptography: as much as signing with RSA needs. */
export const cryptography: Record<string, () => object> = {
  KeyObjectHandle: () => new KeyHandle(),
  RsaKeyPair() {
    // The pair exists from here on, so the setters below change nothing and the length stays 2048.
    const { privateKey, publicKey } = makePair();
    return {
      setModulusLength() {},
      setPublicExponent() {},
      setHashAlgorithm() {},
      async generateKeyPair() {},
      getPublicKey: () => exportKey(publicKey),
      getPrivateKey: () => exportKey(privateKey),
    };
  },
  SignHandle() {
    const parts: Uint8Array[] = [];
    return {
      init() {},
      // Copied, so that a buffer the caller fills again can't change what is signed.
      update: (part: ArrayBuffer) => void parts.push(Uint8Array.from(new Uint8Array(part))),
      sign: ({ key }: KeyHandle) => toArrayBuffer(sign('sha256', Buffer.concat(parts), key)),
    };
  },
};
