import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToUtf8, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { fromBase64, toBase64 } from './bytes';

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
