import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToUtf8, concatBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { fromBase64, toBase64 } from './bytes';
import { atOnce, type Steps } from './steps';

export type TextSeal = {
  close(text: string, place: string): string;
  /** The same for a long text. */
  closeInSteps(text: string, place: string): Steps<string>;
  /** Throws when the text was not closed with this key for this place. */
  open(sealed: string, place: string): string;
};

/** So many bytes are closed within a few milliseconds, also on a phone. */
const PIECE = 64 * 1024;

/** Doesn't occur in Base64. */
const BETWEEN_PIECES = '.';

/** Authenticated encryption of texts, at once: WebCrypto would make every read wait. */
export function createTextSeal(key: string): TextSeal {
  const cipher = (place: string) =>
    managedNonce(xchacha20poly1305)(utf8ToBytes(key), utf8ToBytes(place));
  function* closeInSteps(text: string, place: string) {
    const bytes = utf8ToBytes(text);
    const count = Math.max(1, Math.ceil(bytes.length / PIECE));
    const pieces: string[] = [];
    for (let index = 0; index < count; index += 1) {
      yield;
      const piece = bytes.subarray(index * PIECE, (index + 1) * PIECE);
      pieces.push(toBase64(cipher(placeOf(index, count, place)).encrypt(piece)));
    }
    return pieces.join(BETWEEN_PIECES);
  }
  return {
    close: (text, place) => atOnce(closeInSteps(text, place)),
    closeInSteps,
    open(sealed, place) {
      const pieces = sealed
        .split(BETWEEN_PIECES)
        .map((piece, index, { length }) =>
          cipher(placeOf(index, length, place)).decrypt(fromBase64(piece)),
        );
      return bytesToUtf8(concatBytes(...pieces));
    },
  };
}

/** Pieces can't be left out, exchanged or taken from another place. */
const placeOf = (index: number, count: number, place: string) =>
  count === 1 ? place : `${place} ${index + 1}/${count}`;
