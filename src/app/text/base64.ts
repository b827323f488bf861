import { fromBase64, toBase64 } from '@/platform/bytes';

/** Base64 of texts in any language, by way of their UTF-8 bytes. */
export const base64 = {
  encode: (text: string) => toBase64(new TextEncoder().encode(text)),
  decode: (encoded: string) => new TextDecoder().decode(fromBase64(encoded)),
};
