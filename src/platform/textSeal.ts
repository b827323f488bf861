import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToUtf8, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';

export type TextSeal = {
  close(text: string, place: string): string;
  /** Throws when the text was not closed with this key for this place. */
  open(sealed: string, place: string): string;
};

/** Authenticated encryption of texts, at once: WebCrypto would make every read wait. */
export function createTextSeal(key: string): TextSeal {
  const cipher = (place: string) =>
    managedNonce(xchacha20poly1305)(utf8ToBytes(key), utf8ToBytes(place));
  return {
    close: (text, place) => toBase64(cipher(place).encrypt(utf8ToBytes(text))),
    open: (sealed, place) => bytesToUtf8(cipher(place).decrypt(fromBase64(sealed))),
  };
}

/** As many as fit into the arguments of one call. */
const BYTES_AT_ONCE = 8192;

function toBase64(bytes: Uint8Array): string {
  let text = '';
  for (let start = 0; start < bytes.length; start += BYTES_AT_ONCE) {
    text += String.fromCharCode(...bytes.subarray(start, start + BYTES_AT_ONCE));
  }
  return btoa(text);
}

function fromBase64(encoded: string): Uint8Array {
  const text = atob(encoded);
  const bytes = new Uint8Array(text.length);
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  return bytes;
}
